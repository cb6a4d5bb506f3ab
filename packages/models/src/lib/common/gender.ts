/**
 * Lists genders with capitalised values, so 'female' does not match.
 */
export enum Gender {
  Female = 'Female',
  Male = 'Male',
  Other = 'Other',
}
