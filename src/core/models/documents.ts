export enum NotificationCategory {
  BILLING = 'Billing',
  COMMERCIAL_OPERATIONAL_LETTERS = 'CommercialOperationalLetters',
  DENIED_CLAIMS = 'DENIED_CLAIMS',
  GENERAL = 'General',
  GRIEVANCE_APPEAL = 'GRIEVANCE_APPEAL',
}

export enum LetterType {
  ADDITIONAL_INSURANCE_POLICIES = 'Additional Insurance Policies',
  ALL = 'All',
  APPEAL = 'APPEAL',
  BIRTHDAY = 'Birthday',
  CLAIMS = 'Commercial Operational Letters',
  DENIED_CLAIMS = 'IDN',
  GRIEVANCE = 'GRIEVANCE',
  PLAN_NETWORK_CHANGES = 'Plan Network Changes',
  PLAN_STATUS_UPDATES = 'Plan Status Updates',
}

/** Types of the Tolva line's notices of action. */
export enum NoticeType {
  APPEAL_APPROVAL = 'AppealApproval',
  APPEAL_DENIAL = 'AppealDenial',
  APPEAL_NOTICE = 'AppealNotice',
  APPEAL_RECEIVED = 'AppealReceived',
  COMPLAINT_RECEIVED = 'ComplaintReceived',
  COMPLAINT_RESOLUTION = 'ComplaintResolution',
  INFORMATION_REQUESTED = 'InfoRequest',
  OTHER = 'Other',
  SERVICE_APPROVAL = 'ServiceApproval',
  SERVICE_CHANGE = 'ServiceChange',
  SERVICE_DENIAL = 'ServiceDenial',
}

export enum Repository {
  ONDEMAND = 'OnDemand',
  VESSIM = 'Vessim',
}
