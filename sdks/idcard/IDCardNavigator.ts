/*
 * Defines two screen stacks for ID cards: one with the landing page and the ways to download,
 * e-mail, fax or mail a card, and one with the offline screen alone. Both take their titles from
 * the ID card context, so they have to be rendered inside its provider.
 */
import { createFeatureStack, trackedBackButton } from '@core/navigation';

import { ID_CARDS_TAGS, type IDCardParamList, Screen } from './contract';
import { type IDCardContextValue, useIDCardContextOnly } from './IDCardContext';
import { EmailIdCard } from './screens/EmailIdCard/EmailIdCard';
import { FaxIdCard } from './screens/FaxIdCard/FaxIdCard';
import { IDCardCold } from './screens/IDCardCold/IDCardCold';
import { IDCardDownloadConfirmation } from './screens/IDCardDownloadConfirmation/IDCardDownloadConfirmation';
import { IDCardLanding } from './screens/IDCardLanding/IDCardLanding';
import { MailIdCard } from './screens/MailIdCard/MailIdCard';

export const IDCardNavigator = createFeatureStack<IDCardContextValue, IDCardParamList>(useIDCardContextOnly, {
  [Screen.LANDING_NAV]: { getComponent: () => IDCardLanding, title: ({ content }) => content.idCard.title },
  [Screen.DOWNLOAD]: {
    // A function rather than the component itself, so the screen is looked up only when it is
    // called.
    getComponent: () => IDCardDownloadConfirmation,
    title: ({ content }) => content.downloadIdCard.title,
  },
  [Screen.EMAIL]: { getComponent: () => EmailIdCard, title: ({ content }) => content.emailIdCard.title },
  [Screen.FAX]: { getComponent: () => FaxIdCard, title: ({ content }) => content.faxIdCard.title },
  [Screen.MAIL]: { getComponent: () => MailIdCard, title: ({ content }) => content.mailIdCard.title },
});

export const IDCardColdNavigator = createFeatureStack<IDCardContextValue>(useIDCardContextOnly, {
  [Screen.OFFLINE]: {
    getComponent: () => IDCardCold,
    // The only screen here with its own options: its back button needs the theme and a tag for the
    // cold state.
    options: ({ theme }) => trackedBackButton(theme, ID_CARDS_TAGS.ACTIONS.COLD_STATE.BACK_ARROW),
    title: ({ content }) => content.coldIdCard.title,
  },
});
