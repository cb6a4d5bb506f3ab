/** A store build has no mock mode. */
export function getEngagementMock(): unknown {
  throw new Error('There are no mock answers');
}
