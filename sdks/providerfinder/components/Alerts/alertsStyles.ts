export const alertsStyles = () => ({
  alertContentContainer: { paddingRight: 0 },
  contentMarginReset: { marginBottom: 0 },
  link: { marginBottom: 0 },
  linklabel: { marginTop: 0 },
});
