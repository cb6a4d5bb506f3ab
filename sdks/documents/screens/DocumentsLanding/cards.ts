import { Documents, Icon } from '@core/models';

import { DocumentsFeatures as Flag, Screen } from '../../contract';

const { NotificationCategory: Category } = Documents;

export interface LandingCard {
  screen: Exclude<Screen, Screen.DOCUMENTS_LANDING_SCREEN>;
  icon: Icon;
  /** Any one of them shows the card. */
  flags: Flag[];
  /** The category whose unread letters the card counts. */
  unread?: Documents.NotificationCategory;
}

export const documentCards: LandingCard[] = [
  { screen: Screen.PLAN_DOCUMENTS, icon: Icon.TRUST, flags: [Flag.PLAN_DOCUMENTS, Flag.PLAN_DOCUMENTS_STATIC] },
  {
    screen: Screen.GENERAL_NOTIFICATIONS,
    icon: Icon.MESSAGE,
    flags: [Flag.GENERAL_NOTIFICATIONS],
    unread: Category.GENERAL,
  },
  {
    screen: Screen.BILLING_NOTIFICATIONS,
    icon: Icon.BANK_CARDS,
    flags: [Flag.BILLING_LETTERS],
    unread: Category.BILLING,
  },
  {
    screen: Screen.CLAIMS_NOTIFICATIONS,
    icon: Icon.PAID_BILL,
    flags: [Flag.CLAIMS_NOTIFICATIONS, Flag.DENIED_CLAIMS_NOTIFICATIONS],
  },
  {
    screen: Screen.GRIEVANCE_APPEAL_DOCUMENTS,
    icon: Icon.HONESTY,
    flags: [Flag.GRIEVANCE_APPEALS_DOCUMENTS],
    unread: Category.GRIEVANCE_APPEAL,
  },
  {
    screen: Screen.NOTICES_OF_ACTION,
    icon: Icon.URGENT_MESSAGE,
    flags: [Flag.NOTICES_OF_ACTION, Flag.NOTICES_OF_ACTION_WEBVIEW],
  },
  { screen: Screen.TAX_DOCUMENTS, icon: Icon.WALLET, flags: [Flag.TAX_DOCUMENTS] },
  { screen: Screen.AUTHORIZATIONS, icon: Icon.CHECKED, flags: [Flag.DOCUMENT_HUB_AUTHORIZATION] },
];

export const formCards: LandingCard[] = [{ screen: Screen.FORMS, icon: Icon.EDIT, flags: [Flag.FORMS_STATIC] }];
