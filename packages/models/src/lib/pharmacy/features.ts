/**
 * Lists the feature names from which the pharmacy's data schema is built.
 */
export enum Feature {
  MAINTENANCE = 'pharmacy.maintenance',
  PHARMACY_SUMMARY_HEADER_TITLE = 'pharmacy.pharmacy_summary_header_title',
}
