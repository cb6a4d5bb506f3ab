/*
 * Lists the editors' documents, each as a function that makes a DocumentService for a given scope.
 * A row names the document's id and then its marks, the fields by which an answer is recognised.
 * One mark is enough, and a row without marks accepts whatever arrives.
 */
import type { ServiceScope } from '../core/types';
import type { QuestionnaireConfigTable } from '../questionnaires/config/types';
import { DocumentService } from './DocumentService';
import type { PostAssessmentCmsContent } from './types/news';
import type { SelfReportingCmsContent } from './types/plans';
import type { CancerCmsContent, PhgCmsContent, ProgramsCmsContent, StudentPvoCmsContent } from './types/programs';
import type { RewardsCmsContent } from './types/rewards';

/**
 * Takes the scope off the constructor's parameters, so a row gives only the rest and its marks are
 * checked against the document's own fields.
 */
type Tail<List extends unknown[]> = List extends [unknown, ...infer Rest] ? Rest : never;

/**
 * The details are fixed when the table is built, the scope comes later.
 */
const documentOf =
  <Document>(...details: Tail<ConstructorParameters<typeof DocumentService<Document>>>) =>
  (scope: ServiceScope) =>
    new DocumentService<Document>(scope, ...details);

export const documentServices = {
  cancerContentService: documentOf<CancerCmsContent>('CANCER_RN_V1', 'cancerMenu'),
  phgContentService: documentOf<PhgCmsContent>('PHG_RN_V1', 'ageRanges'),
  postAssessment: documentOf<PostAssessmentCmsContent>('TAVRIN_POST_ASSESSMENT_HRA_V1'),
  programsContentService: documentOf<ProgramsCmsContent>('ENGAGE_PROGRAMS_V1', 'programs'),
  /** Its caller names the document. */
  questionnaireContentService: documentOf<QuestionnaireConfigTable>(),
  rewardsContentService: documentOf<RewardsCmsContent>(
    'ENGAGE_REWARDS_V1',
    'collectRewardsDollars',
    'collectRewardsPoints',
    'howToEarnRewardsPoints',
    'myRewards',
  ),
  selfReportingContentService: documentOf<SelfReportingCmsContent>('ENGAGE_SELF_REPORTING_V1', 'activities'),
  studentPvoService: documentOf<StudentPvoCmsContent>('STUDENT_PVO_MODAL', 'default'),
};
