/**
 * Holds what a banner says and the moment until which it may be shown, fixed when the message is
 * created, not when it is drawn.
 */
interface MessageOptions {
  accessibilityLabel?: string;
  body?: string;
  durationMS?: number;
  showUntilTime?: number;
  title?: string;
}

export class BannerAlertMessage {
  static readonly defaultDurationMS = 3000;

  readonly accessibilityLabel?: string;
  readonly body?: string;
  /** In milliseconds since the epoch. */
  readonly showUntilTime: number;
  readonly title?: string;

  /**
   * An explicit `showUntilTime` wins over `durationMS`; without either, the message lasts 3,000 ms
   * from its creation.
   */
  constructor({
    accessibilityLabel,
    body,
    durationMS = BannerAlertMessage.defaultDurationMS,
    showUntilTime = Date.now() + durationMS,
    title,
  }: MessageOptions) {
    this.accessibilityLabel = accessibilityLabel;
    this.body = body;
    this.showUntilTime = showUntilTime;
    this.title = title;
  }
}
