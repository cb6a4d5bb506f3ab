export enum GrievancesAppealsType {
  APPEAL = 'Appeal',
  GRIEVANCE = 'Grievance',
  PHARMACY = 'Pharmacy',
}

export enum GrievanceFor {
  MYSELF = 'MYSELF',
  SOMEONE_ELSE = 'SOMEONE_ELSE',
}

export enum GrievancesAppealsContactType {
  EMAIL = 'Email',
  PHONE = 'Phone',
}

export enum AuthorizationField {
  AUTHORIZATION = 'AUTHORIZATION',
  PRESCRIPTION = 'PRESCRIPTION',
}
