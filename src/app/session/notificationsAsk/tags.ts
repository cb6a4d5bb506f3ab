/**
 * Action names that useNotificationsAsk reports to metrics when the popup appears or one of its
 * buttons is pressed.
 */
export const PRE_ASK = {
  MAYBE_LATER_BUTTON: 'Push Notifications - Stay Up to Date Modal - Maybe Later Button',
  OKAY_BUTTON: 'Push Notifications - Stay Up to Date Modal - Ok Button',
  SHOWN: 'Push - Pre-Ask Shown',
} as const;
