export enum ProviderTypeCode {
  BEHAVIORAL_HEALTH = 'B',
  CALIFORNIA_OTHER_SERVICE_PROVIDER = 'CA-OSP',
  DENTAL = 'D',
  DOCTOR_PROFESSIONAL = 'P',
  HEARING = 'A',
  HOSPITAL = 'H',
  LABORATORY = 'L',
  MEDICAL_EQUIPMENT = 'M',
  MEDICAL_GROUP = 'G',
  OTHER_MEDICAL = 'O',
  PHARMACY = 'R',
  RETAIL_CLINIC = 'C',
  TRANSPORTATION = 'T',
  URGENT_CARE = 'U',
  VISION = 'V',
}

export enum ProviderCategoryCode {
  INDIVIDUAL_PROVIDER = 'INDIVIDUAL_PROVIDER',
}

export enum CareType {
  MEDICAL = 'MEDICAL',
}

export enum NetworkStatusCodes {
  NOT_INNTWK_ASOF = 'NOT_INNTWK_ASOF',
  TP_ASOF = 'TP_ASOF',
  TP_INNETWORK = 'TP_INNETWORK',
  TP_OUTNETWORK = 'TP_OUTNETWORK',
  TP_UNTIL = 'TP_UNTIL',
}

export enum ProviderFlag {
  DIRECTORY_PROVIDER = 'DIRECTORY_PROVIDER',
  EVENING_HOURS = 'EVENINGHOURS',
  HOME_HEALTH_CARE = 'HOMEHEALTH_CARE',
  IHSP = 'IHSP',
  MDCFLG = 'ACCEPTS_MEDICAID',
  NIMDCFLG = 'NOINFO_ACCEPTS_MEDICAID',
  ONLINE_PROVIDER = 'ONLINE_PROVIDER',
  ONLINE_SCHEDULING = 'ONLINE_SCHEDULING',
  PRIME_GROUP = 'PRIMEGROUP',
  REGIONAL_PROVIDER = 'REGIONAL_PROVIDER',
  REMOTE_PROVIDER = 'REMOTE_PROVIDER',
  SSO = 'SSO',
  TELEHEALTH_PROVIDER = 'TELEHEALTH',
  VIRTUAL_PROVIDER = 'VIRTUAL_PROVIDER',
  WA_TESHAL_NTWK_PROVIDER = 'WA_TESHAL_NTWK_PROVIDER',
  WEEKEND_HOURS = 'WEEKENDHOURS',
}

export enum AcceptMedicaidType {
  MDCFLG = 'MDCFLG',
  NMDCFLG = 'NMDCFLG',
}

export enum ProviderAcceditationStatus {
  ACCREDITED = 'tp_accredited',
  NOT_ACCREDITED = 'tp_notaccredited',
}

export enum ProviderAvatarImageName {
  DEFAULT = 'DEFAULT',
  FEMALE = 'FEMALE',
  MALE = 'MALE',
}

export enum OfficeVisitCostProviderCategory {
  PCP = 'P',
  Specialist = 'S',
}

export enum OfficeVisitCostScenario {
  DOLLAR = 'Dollar',
  PERCENTAGE = 'Percentage',
}

export enum CostLevel {
  ONE = '$',
  TWO = '$$',
  THREE = '$$$',
  FOUR = '$$$$',
}

/** A provider from this source has its details read from the pharmacy directory. Back ends know it by either name. */
export enum PFSourceSystem {
  CVS = 'CVS',
  HALVEX = 'HALVEX',
}

export enum AffiliationsSort {
  Distance = 'distance',
  AtoZ = 'atoz',
  ZtoA = 'ztoa',
}
