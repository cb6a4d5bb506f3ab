/** How the kit reports to the host's analytics: as attributes of web elements, too, or as events alone. */
export enum AnalyticsIntegrationType {
  ATTRIBUTES = 'attributes',
  EVENTS = 'events',
}
