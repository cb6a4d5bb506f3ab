export const SWITCHER_MESSAGE_POPUP = {
  ACTION: {
    ACCOUNT_SWITCH_PROMPT_ACCESS_NEW_PLAN_BUTTON:
      'Dashboard - Your Medicaid Plan Has Ended Modal - Access New Plan Button',
    ACCOUNT_SWITCH_PROMPT_STAY_HERE_BUTTON: 'Dashboard - Your Medicaid Plan Has Ended Modal - Stay Here Button',
  },
  STATES: { ACCOUNT_SWITCH_PROMPT: 'tavrin | dashboard | your medicaid plan has ended modal' },
} as const;
