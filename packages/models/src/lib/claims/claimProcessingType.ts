/**
 * Names the two ways of processing, by AI or manually.
 */
export enum ClaimProcessingType {
  AI = 'AI',
  Manual = 'Manual',
}
