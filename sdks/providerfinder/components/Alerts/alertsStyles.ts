import type { Theme } from '@core/host';

export const alertsStyles = ({ scale }: Theme) => ({
  alertContainer: { marginBottom: 14 * scale },
  alertContentContainer: { paddingRight: 0 },
  contentMarginReset: { marginBottom: 0 },
  // The link's text stands beside the icon, in the middle of a target as high as a finger.
  link: { marginBottom: -10 * scale, marginTop: -10 * scale },
  linklabel: { marginTop: 0 },
});
