export enum ServiceCode {
  DENTAL = 'DTLEXM',
  FLU = 'FLUSHT',
  WELLNESS = 'WELEXM',
}

export enum ServiceStatusCode {
  DONE = 'D',
  MARK_AS_DONE = 'M',
  PENDING = 'P',
}

export enum NextServiceStatus {
  DUE = 'DUE',
  UPCOMING = 'UPCOMING',
}
