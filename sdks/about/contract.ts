import type { AuthorizationRule } from '@core/features';
import type { NavConfig } from '@core/host';
import { AppUrl, type ContentBlock } from '@core/models';

export enum AboutFeatures {
  ABOUT_APP = 'ABOUT_APP',
  ABOUT_US = 'ABOUT_US',
  ABOUT_US_WEBVIEW = 'ABOUT_US_WEBVIEW',
  ACCESSIBILITY = 'ACCESSIBILITY',
  ACCESSIBILITY_WEBVIEW = 'ACCESSIBILITY_WEBVIEW',
  FAQ_WEBVIEW = 'FAQ_WEBVIEW',
  GRIEVANCE = 'GRIEVANCE',
  LEGAL = 'LEGAL',
  LEGAL_WEBVIEW = 'LEGAL_WEBVIEW',
  NONDISCRIMINATION = 'NONDISCRIMINATION',
  NONDISCRIMINATION_EXTERNAL_HOT = 'NONDISCRIMINATION_EXTERNAL_HOT',
  NONDISCRIMINATION_WEBVIEW = 'NONDISCRIMINATION_WEBVIEW',
  PHARMACY = 'PHARMACY',
  PRIVACY = 'PRIVACY',
  PRIVACY_WEBVIEW = 'PRIVACY_WEBVIEW',
  WASTE_FRAUD_ABUSE = 'WASTE_FRAUD_ABUSE',
}

export enum AboutURLConfig {
  ABOUT_US = 'ABOUT_US',
  ACCESSIBILITY = 'ACCESSIBILITY',
  CALIFORNIA_PRIVACY_POLICY = 'CALIFORNIA_PRIVACY_POLICY',
  FAQ = 'FAQ',
  LEGAL = 'LEGAL',
  NONDISCRIMINATION = 'NONDISCRIMINATION',
  PRIVACY = 'PRIVACY',
  REBRANDING_ALERT_FAQ = 'REBRANDING_ALERT_FAQ',
  WASTE_FRAUD_ABUSE = 'WASTE_FRAUD_ABUSE',
}

export enum Screen {
  ABOUT_LANDING = 'ABOUT_LANDING',
  ABOUT_PRIVACY = 'ABOUT_PRIVACY',
  ABOUT_WEBVIEW = 'ABOUT_WEBVIEW',
  /** The name that the content renderer pushes for a link between pages. */
  CONTENT_RENDERER = 'CONTENT_RENDERER',
  FAQ_LANDING = 'FAQ_LANDING',
  REBRAND_FAQ = 'REBRAND_FAQ',
}

export type AboutParamList = {
  [Screen.ABOUT_LANDING]: undefined;
  [Screen.ABOUT_PRIVACY]: { hash?: string } | undefined;
  [Screen.ABOUT_WEBVIEW]: { title: string; uri: AboutURLConfig };
  [Screen.CONTENT_RENDERER]: { key: string };
  [Screen.FAQ_LANDING]: undefined;
  [Screen.REBRAND_FAQ]: undefined;
};

// No screen lies beneath a linked one: back returns to where the member came from.
export const aboutNavConfig: NavConfig = {
  screens: {
    [Screen.ABOUT_LANDING]: AppUrl.ABOUT,
    [Screen.ABOUT_PRIVACY]: AppUrl.ABOUT_PRIVACY,
    [Screen.FAQ_LANDING]: AppUrl.ABOUT_FAQ,
    [Screen.REBRAND_FAQ]: AppUrl.ABOUT_REBRAND_FAQ,
  },
};

/** An entry of the list of questions can be kept to the members who have its feature. */
export type LegalBlock = ContentBlock & { authorizationRule?: AuthorizationRule };

/** The legal and help sections by key. */
export type LegalContent = Partial<Record<string, LegalBlock[]>>;
