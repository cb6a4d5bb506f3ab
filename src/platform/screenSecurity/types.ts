export interface ScreenSecurity {
  /** While set, there are no screenshots and the recent-apps preview is blank. */
  setSecureFlag(isSecure: boolean): Promise<void>;
}
