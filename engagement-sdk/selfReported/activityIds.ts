/** The habits that a member can report by hand, by their activity codes. */
export enum ActivityId {
  NUTRITION = 'NUTRITION',
  SLEEP = 'SLEEP',
  STEPS = 'MNTLY_ACT',
}
