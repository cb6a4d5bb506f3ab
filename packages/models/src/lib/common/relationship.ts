/** To the subscriber. */
export enum Relationship {
  Child = 'child',
  Dependent = 'dependent',
  /**
   * Multi-word values join with underscores and must match exactly when PatientRelationshipSchema
   * parses them.
   */
  DomesticPartner = 'domestic_partner',
  ExSpouse = 'ex_spouse',
  OtherRelative = 'other_relative',
  Self = 'self',
  Spouse = 'spouse',
  Unknown = 'unknown',
}
