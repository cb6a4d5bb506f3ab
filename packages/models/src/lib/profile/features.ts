/**
 * Names the profile feature flags, each starting with `profile.`.
 */
export enum Feature {
  MAINTENANCE = 'profile.maintenance',
  PROFILE_SUMMARY_HEADER_TITLE = 'profile.profile_summary_header_title',
}
