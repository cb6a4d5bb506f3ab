/** How a plan document is identified for download. */
export enum DownloadIdType {
  DOCUMENT_TYPE = 'documentType',
  FILE_NET = 'fileNet',
  URI = 'uri',
  UUID = 'uuid',
}

export enum PlanType {
  ANY = 'ANY',
}

export enum DocumentType {
  EMPLOYEE_RESOURCE = 'EMPLOYEE_RESOURCE',
}

export enum AuthorizationDocumentDecisionStatus {
  APPROVED = 'Approved',
  CANCELLED = 'Cancelled',
  DENIED = 'Denied',
  INFORMATIONAL = 'Informational',
  PENDING = 'Pending',
}

export enum VideoType {
  WELCOME_STAR_SOURCE_SYSTEM_AFFORDABLE_CARE_ACT = 'WELCOME_STAR_SOURCE_SYSTEM_AFFORDABLE_CARE_ACT',
}
