export enum CardType {
  DIGITAL = 'DIGITAL',
  TRANSIENT = 'TRANSIENT',
}

/** Whether a joint administrative arrangement suppresses the card. */
export enum JAASuppressIndicator {
  NO = 'N',
  YES = 'Y',
}

export enum VendorCode {
  JAAFLAG = '1002',
}

/** Which members of a contract receive cards. */
export enum LevelOfIdCards {
  ALL_MEMBERS = 'AL',
  SUBSCRIBER_AND_SPOUSE = 'SS',
  SUBSCRIBER_ONLY = 'S5',
  SUB_AND_FIRST_DEP = 'S1',
  SUB_AND_FIRST_TWO_DEP = 'S2',
  SUB_ONLY_DEPONRQ = 'S0',
  SUB_SPOUSE_STUDENT = 'S3',
  SUB_SPOUSE_STUDENT_HCH = 'S4',
}
