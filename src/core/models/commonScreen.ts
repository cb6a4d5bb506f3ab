export enum CommonScreen {
  /** The name under which a feature's stack registers the screen that shows its keyed content pages. */
  CONTENT_RENDERER = 'CONTENT_RENDERER',
}
