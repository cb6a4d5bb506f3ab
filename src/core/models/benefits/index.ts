export {
  BenefitCode,
  BenefitType,
  CostShareContentType,
  CostShareCoverageCode,
  CostShareType,
  CostShareValues,
  inNetworkCodes,
  NetworkType,
  outOfNetworkCodes,
  PlanStatus,
} from './costShares';
export { CoverageStatus } from '../coverage';
export {
  CoverageTypeCode,
  PaymentStatus,
  PlanIndicator,
  ReinstateStatus,
  SelfConfirmationStatus,
  ServiceTypeCode,
  VisibilityRules,
} from './coverage';
export { AuthorizationDocumentDecisionStatus, DocumentType, DownloadIdType, PlanType, VideoType } from './documents';
export { BenefitQueryTypes, BenefitsCategoryName, BenefitsNlpCategoryKey, FilterGroupId } from './search';
export {
  ButtonType,
  CarveOutIndicatorType,
  CarveoutType,
  DentalTools,
  FertilityServices,
  LinkType,
  SSOTypes,
  VendorName,
  VisionServiceType,
} from './vendors';
