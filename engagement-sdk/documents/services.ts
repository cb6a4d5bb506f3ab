import type { ServiceScope } from '../core/types';
import type { QuestionnaireConfigTable } from '../questionnaires/config/types';
import { DocumentService } from './DocumentService';
import type { PostAssessmentCmsContent } from './types/news';
import type { SelfReportingCmsContent } from './types/plans';
import type { CancerCmsContent, PhgCmsContent, ProgramsCmsContent, StudentPvoCmsContent } from './types/programs';
import type { RewardsCmsContent } from './types/rewards';

const documentOf =
  <Document>(contentId?: string) =>
  (scope: ServiceScope) =>
    new DocumentService<Document>(scope, contentId);

export const documentServices = {
  cancerContentService: documentOf<CancerCmsContent>('CANCER_RN_V1'),
  phgContentService: documentOf<PhgCmsContent>('PHG_RN_V1'),
  postAssessment: documentOf<PostAssessmentCmsContent>('TAVRIN_POST_ASSESSMENT_HRA_V1'),
  programsContentService: documentOf<ProgramsCmsContent>('ENGAGE_PROGRAMS_V1'),
  /** Its caller names the document. */
  questionnaireContentService: documentOf<QuestionnaireConfigTable>(),
  rewardsContentService: documentOf<RewardsCmsContent>('ENGAGE_REWARDS_V1'),
  selfReportingContentService: documentOf<SelfReportingCmsContent>('ENGAGE_SELF_REPORTING_V1'),
  studentPvoService: documentOf<StudentPvoCmsContent>('STUDENT_PVO_MODAL'),
};
