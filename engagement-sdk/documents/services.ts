import type { ServiceScope } from '../core/types';
import { DocumentService } from './DocumentService';

const documentOf =
  <Document>(contentId?: string) =>
  (scope: ServiceScope) =>
    new DocumentService<Document>(scope, contentId);

export const documentServices = {
  cancerContentService: documentOf<unknown>('CANCER_RN_V1'),
  phgContentService: documentOf<unknown>('PHG_RN_V1'),
  postAssessment: documentOf<unknown>('TAVRIN_POST_ASSESSMENT_HRA_V1'),
  programsContentService: documentOf<unknown>('ENGAGE_PROGRAMS_V1'),
  /** Its caller names the document. */
  questionnaireContentService: documentOf<unknown>(),
  rewardsContentService: documentOf<unknown>('ENGAGE_REWARDS_V1'),
  selfReportingContentService: documentOf<unknown>('ENGAGE_SELF_REPORTING_V1'),
  studentPvoService: documentOf<unknown>('STUDENT_PVO_MODAL'),
};
