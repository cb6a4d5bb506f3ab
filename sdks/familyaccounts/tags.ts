/**
 * Holds the analytics tags of family accounts in two groups: ACTIONS for what a member presses,
 * STATES for what is on view. The two are written differently, actions as titles joined by hyphens
 * and states as lower-case paths joined by bars. With "as const" each tag keeps its literal type
 * and cannot be reassigned in typed code.
 */
export const FAMILY_ACCOUNTS_ANALYTICS = {
  ACTIONS: {
    ADD_FAMILY_MEMBER_MODAL_ADD_BUTTON: 'Family Accounts - Add Family Member - Add Button',
    ADD_FAMILY_MEMBER_MODAL_FAMILY_MEMBER_INFO_ICON: 'Family Accounts - Add Family Member - Family Member Info Icon',
    ADD_FAMILY_MEMBER_MODAL_MEMBER_ID_INFO_ICON: 'Family Accounts - Add Family Member - Member ID Info Icon',
    GO_TO_FAMILY_AND_CAREGIVER_ACCOUNTS_LINK: 'Family Accounts - Go to Family and Caregiver Accounts Link',
    INVITATION_APPROVE_BUTTON: 'Family Accounts - Invitation - Approve Button',
    INVITATION_DECLINE_BUTTON: 'Family Accounts - Invitation - Decline Button',
    INVITATION_REMIND_ME_LATER_LINK: 'Family Accounts - Invitation - Remind Me Later Link',
    SELECT_DEPENDENT_FAMILY_MEMBER_MODAL_CLOSE_ICON: 'Family Accounts - Select Family Member - Close Icon',
    SELECT_DEPENDENT_FAMILY_MEMBER_MODAL_CONTACT_MEMBER_SERVICES_LINK:
      'Family Accounts - Select Family Member - Contact Member Services Link',
  },
  STATES: {
    HOUSEHOLD: 'tavrin | family accounts | household',
    INVITATION: 'tavrin | family accounts | invitation',
  },
} as const;
