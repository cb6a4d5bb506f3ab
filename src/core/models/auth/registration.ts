export enum IdentityVerificationMethods {
  EMAIL_ADDRESS = 'EMAIL_ADDRESS',
  EMPLOYEE_ID = 'EMPLOYEE_ID',
  MEMBER_ID = 'MEMBER_ID',
  PHONE = 'PHONE',
  STUDENT_ID = 'STUDENT_ID',
}

export enum IdentityVerificationStatus {
  FAILED = 'FAILED',
  MISMATCH = 'MISMATCH',
  UNVERIFIED = 'UNVERIFIED',
  VERIFIED = 'VERIFIED',
}
