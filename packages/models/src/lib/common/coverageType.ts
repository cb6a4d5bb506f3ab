/**
 * Lists the kinds of coverage, with values in upper case.
 */
export enum CoverageType {
  Dental = 'DENTAL',
  Medical = 'MEDICAL',
  Pharmacy = 'PHARMACY',
  Vision = 'VISION',
}
