export {
  ActionPlanActivityStatus,
  ActionPlanCategory,
  ActionPlanId,
  ActionPlanStatus,
  ActionPlanStepStatus,
  ActivityType,
  InterestCode,
  InterestType,
} from './actionPlans';
export {
  dentalHealthNewsAuthors,
  dentalHealthNewsContentTypes,
  HealthNewsAuthor,
  hideActionsForCategoryId,
  isHealthwise,
  TopicCategory,
  TopicPseudoCategory,
} from './healthNews';
export { ProgramID, SsoSubType, SsoType, VendorCode } from './programs';
export { QuestionnaireCompletionStatus, QuestionnaireID, questionnaireName, RETAKE_CODES } from './questionnaires';
export { ActivityTrackingIntervalType, BadgeID, BadgeLevel, BadgeStatus, MetricCategory, MetricType } from './tracking';
