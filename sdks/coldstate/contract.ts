/*
 * Names what the screens before login share: feature flags, keys for web addresses, screen names,
 * the parameters a screen accepts and the paths by which links reach some of the screens. `Screen`
 * values key both the parameter list and the navigation config, so the three have to change
 * together.
 */
import type { NavConfig } from '@core/host';
import { AppUrl } from '@core/models';

export enum ColdStateFeatures {
  ABOUT_US = 'ABOUT_US',
  APP_LANGAUGE_BABEL_SHEET_PDF = 'APP_LANGAUGE_BABEL_SHEET_PDF',
  CHANGE_STATE = 'CHANGE_STATE',
  COMMUNITY_SERVICE_CENTERS = 'COMMUNITY_SERVICE_CENTERS',
  NONDISCRIMINATION_EXTERNAL = 'NONDISCRIMINATION_EXTERNAL',
  PRIVACY_POLICY_EXTERNAL = 'PRIVACY_POLICY_EXTERNAL',
  TERMS_OF_USE_EXTERNAL = 'TERMS_OF_USE_EXTERNAL',
}

/**
 * Keys, not addresses: `resolveUrl` or the web view turns one into an address when it is needed.
 */
export enum ColdStateURLConfig {
  BABEL_SHEET = 'BABEL_SHEET',
  NON_DISCRIMINATION = 'NON_DISCRIMINATION',
  PRIVACY_POLICY = 'PRIVACY_POLICY',
  TERMS_OF_USE = 'TERMS_OF_USE',
  VISIT_WEBSITE = 'VISIT_WEBSITE',
}

export enum Screen {
  APP_LANGUAGE = 'APP_LANGUAGE',
  APP_UNAVAILABLE = 'APP_UNAVAILABLE',
  CHANGE_MEMBER = 'CHANGE_MEMBER',
  COLD_MENU = 'COLD_MENU',
  CONTACT_TECHNICAL_SUPPORT = 'CONTACT_TECHNICAL_SUPPORT',
  /** The name that the content renderer pushes for a link between pages. */
  CONTENT_RENDERER = 'CONTENT_RENDERER',
  FIND_DOCTOR = 'FIND_DOCTOR',
  NONDISCRIMINATION = 'NONDISCRIMINATION',
  PRIVACY_POLICY = 'PRIVACY_POLICY',
  TERMS_OF_USE = 'TERMS_OF_USE',
}

/**
 * `undefined` marks a screen opened without parameters. The two unions accept either form, so code
 * reading `params` there must allow for its absence.
 */
export type ColdStateParamList = {
  [Screen.APP_LANGUAGE]: undefined;
  [Screen.APP_UNAVAILABLE]: undefined;
  [Screen.CHANGE_MEMBER]: undefined;
  /**
   * The member list sends `memberSelected: true` when it returns here after a choice; a plain link
   * to the menu leaves it out.
   */
  [Screen.COLD_MENU]: { memberSelected?: boolean } | undefined;
  [Screen.CONTACT_TECHNICAL_SUPPORT]: undefined;
  /**
   * `key` names an entry of `content.aboutUs`.
   */
  [Screen.CONTENT_RENDERER]: { key?: string } | undefined;
  [Screen.FIND_DOCTOR]: undefined;
  [Screen.NONDISCRIMINATION]: undefined;
  [Screen.PRIVACY_POLICY]: undefined;
  [Screen.TERMS_OF_USE]: undefined;
};

// Names no first screen: the stack starts at the unavailable screen, which must not lie beneath a page opened from login.
export const coldStateNavConfig: NavConfig = {
  screens: {
    [Screen.APP_UNAVAILABLE]: AppUrl.APP_UNAVAILABLE,
    [Screen.COLD_MENU]: AppUrl.COLD_MENU,
    [Screen.CONTENT_RENDERER]: AppUrl.DYNAMIC_CONTENT,
    [Screen.NONDISCRIMINATION]: AppUrl.ABOUT_NONDISCRIMINATION,
    [Screen.PRIVACY_POLICY]: AppUrl.ABOUT_PRIVACY,
    [Screen.TERMS_OF_USE]: AppUrl.ABOUT_TERMS,
  },
};
