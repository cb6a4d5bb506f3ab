/**
 * Request paths, the second built on the first; `{mbrUid}` stays literal as a placeholder.
 */
export const ENGAGE = '/member/secure/api/tcp/engage';
export const MEMBER = `${ENGAGE}/member/{mbrUid}`;
