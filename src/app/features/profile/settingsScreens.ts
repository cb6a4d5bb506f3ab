/*
 * Builds two stacks of one screen each, for managing the account and for the app language, and
 * lists them as feature screens. The outer name is the one registered with the app; the inner one
 * belongs to the stack.
 */
import { AppUrl } from '@core/models';
import { createFeatureStack } from '@core/navigation';

import { ScreenNames } from '../../navigation/ScreenNames';
import { type HostStackContext, useHostStackContext } from '../../navigation/useHostStackContext';
import type { FeatureScreen } from '../types';
import { AppLanguageWrapper } from './AppLanguageWrapper';
import { ManageAccountWrapper } from './ManageAccountWrapper';

const ManageAccountNavigator = createFeatureStack<HostStackContext>(useHostStackContext, {
  [ScreenNames.MANAGE_ACCOUNT]: {
    getComponent: () => ManageAccountWrapper,
    // A function of the host context, so the title comes from the content in use and is not fixed
    // when the module loads.
    title: ({ content }) => content.menuConfig.menuItems.manageMyAccount,
  },
});

const AppLanguageNavigator = createFeatureStack<HostStackContext>(useHostStackContext, {
  [ScreenNames.HOT_STATE_LANGUAGE]: {
    getComponent: () => AppLanguageWrapper,
    title: ({ content }) => content.menuConfig.menuItems.appLanguage,
  },
});

/**
 * The inner names in each navConfig must be the keys given to createFeatureStack above, or the URL
 * would lead to a screen the stack does not have.
 */
export const settingsScreens: FeatureScreen[] = [
  {
    name: ScreenNames.MANAGE_ACCOUNT_NAV,
    navConfig: { screens: { [ScreenNames.MANAGE_ACCOUNT]: AppUrl.MANAGE_ACCOUNT } },
    getComponent: () => ManageAccountNavigator,
  },
  {
    name: ScreenNames.HOT_STATE_LANGUAGE_NAV,
    navConfig: { screens: { [ScreenNames.HOT_STATE_LANGUAGE]: AppUrl.APP_LANGUAGE } },
    getComponent: () => AppLanguageNavigator,
  },
];
