/*
 * Styles for the live chat heading and link, spaced by the theme's scale.
 */
import type { Theme } from '@core/host';

export const reroRaroLiveChatStyles = ({ scale }: Theme) => ({
  link: { container: { marginBottom: 0 } },
  text: { marginTop: 10 * scale },
});
