/** The system's permission to follow a member across other companies' apps and sites. Only iOS asks for it. */
export interface TrackingPermission {
  /** False where the system has no such alert, and once the member has answered it. */
  canAsk(): Promise<boolean>;
  /** Shows the system's alert. `undetermined` when the system did not show it after all. */
  request(): Promise<'granted' | 'denied' | 'undetermined'>;
}
