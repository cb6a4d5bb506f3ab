/** The look of a raised card. */
export const shadowStyles = (colors: { shadow: string }) => ({
  borderRadius: 10,
  shadowColor: colors.shadow,
  shadowOpacity: 0.5,
  shadowRadius: 10,
  shadowOffset: { height: 2, width: 0 },
  elevation: 3,
});
