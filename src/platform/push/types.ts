export interface PushNotification {
  data: Record<string, unknown>;
  /** True when the member tapped it. */
  userInteraction: boolean;
}

export interface PushHandlers {
  onToken(token: string): void;
  onNotification(notification: PushNotification): void;
  onRegistrationError?(error: unknown): void;
}

export interface Push {
  /** Android only: a channel of high importance, with sound and vibration. True when it exists afterwards. */
  createChannel(channel: { id: string; name: string }): Promise<boolean>;
  /** Call once. Registers for a token and replays the notification that launched the app; shows no prompt. */
  configure(handlers: PushHandlers): void;
  /** The notification that launched the app. */
  getInitialNotification(): Promise<PushNotification | undefined>;
  setBadgeCount(count: number): Promise<void>;
}
