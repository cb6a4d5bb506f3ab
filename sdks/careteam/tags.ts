/**
 * Keeps the analytics tags of the care team screens: `ACTIONS` for presses, `STATES` for a screen
 * that gains focus. This helper puts the shared prefix before a button's name, so 'Call Button'
 * becomes 'My Care Team - Provider Detail - Call Button'.
 */
const detail = (button: string) => `My Care Team - Provider Detail - ${button}`;

export const CARE_TEAM_TAGS = {
  ACTIONS: {
    ADD_PROVIDER_BUTTON: detail('Change/Add Provider Button'),
    CALL_BUTTON: detail('Call Button'),
    EMAIL_BUTTON: detail('Email Button'),
    GET_DIRECTION_BUTTON: detail('Get Directions Button'),
    SEARCH_PCP_BUTTON: 'My Care Team - Search for PCP Button',
    SEND_MESSAGE_BUTTON: detail('Send Message Button'),
    VIEW_CARE_COMANAGING_COORDINATOR_LINK: 'My Care Team - View Co-Managing Care Coordinator Link',
    VIEW_CARE_COORDINATOR_LINK: 'My Care Team - View Care Coordinator Link',
    VIEW_PRIMARY_CARE_PHYSICIAN_LINK: 'My Care Team - View Primary Care Physician Link',
  },
  STATES: {
    CARE_TEAM_LANDING: 'tavrin | my care team',
    CARE_TEAM_PROVIDER_DETAIL: 'tavrin | my care team | provider detail',
  },
};
