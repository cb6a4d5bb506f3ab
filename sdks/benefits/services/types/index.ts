export type * from './costShares';
export {
  type BenefitCoverage,
  type BenefitCoverageType,
  type CoverageMember,
  type CoveragePeriod,
  type CoveragePeriods,
  type CoverageVendor,
  type EmployeeAssistanceProgramInfo,
  EnrollmentGroup,
  EnrollmentType,
  HARVEX_SRCSYSTEM_ID,
  type PcpDetails,
  type SelectedUser,
} from './coverage';
export type * from './coveredServices';
export type * from './documents';
export {
  ApiResponseType,
  BenefitType,
  type EssentialExtraBenefit,
  type EssentialExtraBenefits,
  type EssentialExtrasRequest,
  type EssentialExtraVendor,
  type InsertEssentialExtrasRequest,
  MedicareBenefitType,
  type NationsBenefitsBalance,
  ResponseCode,
  selfConfirmationBenefits,
  type SelfConfirmationDetails,
} from './essentialExtras';
export type * from './nlpSearch';
export {
  BenefitValueType,
  type NssBenefit,
  type NssBenefitRow,
  type NssDataDetail,
  type NssGroupRow,
  type NssNetworkCell,
  type NssNetworkRow,
  type NssSection,
  type NssSectionRow,
} from './nss';
export type * from './onboarding';
export type * from './planProgress';
export type * from './summary';
export type * from './vision';
