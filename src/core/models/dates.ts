export enum Day {
  SUNDAY = 0,
  MONDAY = 1,
  TUESDAY = 2,
  WEDNESDAY = 3,
  THURSDAY = 4,
  FRIDAY = 5,
  SATURDAY = 6,
}

/** Patterns of `formatDate`. Their tokens are not Luxon's. */
export enum DateFormat {
  DDD_MMM_DO_YYYY = 'ddd, MMM Do YYYY',
  DDD_MMM_DO_YYYY_H_MM_A = 'ddd, MMM Do YYYY h:mm a',
  DD_MM_YYYY = 'DD/MM/YYYY',
  H_MM_A = 'h:mm a',
  MMMM_DD_YYYY = 'MMMM DD, YYYY',
  MMMM_YYYY = 'MMMM YYYY',
  MM_DD_YY = 'MM/DD/YY',
  MM_DD_YYYY = 'MM/DD/YYYY',
  YYYY_MM_DD = 'YYYY-MM-DD',
}

export enum LuxonDateFormat {
  A = 'a',
  CCCC = 'cccc',
  CCCC_DD_T = 'cccc DD h:mm',
  DDD = 'DDD',
  DD_MM_Y = 'dd/MM/y',
  EEEE_MMMM_DD_Y = 'EEEE MMMM dd, y',
  EEEE_MMMM_DD_Y_H_MM_A = 'EEEE MMMM dd, y h:mm a',
  HH_MM = 'HH:mm',
  HH_MM_SS = 'HH:mm:ss',
  H_A = 'h a',
  H_A_Z = 'h a Z',
  H_MM_A = 'h:mm a',
  H_MM_A_Z = 'h:mm a Z',
  MMM = 'MMM.',
  MMMM = 'MMMM',
  MMMM_DD_Y = 'MMMM dd, y',
  MMMM_Y = 'MMMM y',
  MMM_Y = 'MMM. y',
  MM_DD_Y = 'MM/dd/y',
  MM_DD_YY = 'MM/dd/yy',
  MM_DD_YYYY = 'MM/dd/yyyy',
  MM_DD_YYYY_H_MM_A = 'MM/dd/yyyy h:mm a',
  M_D_Y = 'M/d/y',
  M_D_YY = 'M/d/yy',
  YYYYLLDD_T_HHMMSS = "yyyyLLdd'T'HHmmss",
  YYYY_MM_DD = 'yyyy-MM-dd',
  Y_MM_DD = 'y-MM-dd',
}

export enum FilterByDateOption {
  LAST_12_MONTHS = 'Last 12 months',
  LAST_24_MONTHS = 'Last 24 months',
  LAST_30_DAYS = 'Last 30 days',
  LAST_3_MONTHS = 'Last 3 months',
  LAST_6_MONTHS = 'Last 6 months',
}
