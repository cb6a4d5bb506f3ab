export enum CareGapStatus {
  ACKNOWLEDGED = 'Acknowledged',
  ARCHIVED = 'Archived',
  BOOKMARKED = 'Bookmarked',
  OPEN = 'Open',
}

export enum ClinicalRulesEngineCareGapStatus {
  HARD_CLOSED = 'HardClosed',
}
