/*
 * Decides which rows the about screen lists and what a press on each of them does. The full list
 * of rows is built on every render, then cut down to those whose flag is enabled. A press first
 * reports the row's tag and then opens its target, which can be wording in the app, a page in the
 * webview, the browser or another part of the app.
 */
import { handleLinkNavigation } from '@core/device';
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useAboutContext } from '../../AboutContext';
import { AboutFeatures as Flag, AboutURLConfig as Url, Screen } from '../../contract';
import { ABOUT_THE_APP_TAGS } from '../../tags';

const { ACTIONS, STATES } = ABOUT_THE_APP_TAGS;

/**
 * `open` and `tag` stay inside the hook, where they are joined into one `onPress`; the other
 * fields go on to the link.
 */
interface Row {
  external?: boolean;
  flag: Flag;
  label: string;
  open: () => void;
  tag: string;
  testID: string;
}

export function useAboutLanding() {
  const { content, features, logger, metrics, navigation, navigationHandler, webviewUrlProvider } = useAboutContext();
  useAnalyticsOnFocus({ tag: STATES.ABOUT_THE_APP_LANDING });

  const labels = content.aboutLanding.menuScreens;
  // Read once for both uses, so the `external` mark of the row and the target of its press agree.
  const isNondiscriminationExternal = features.isEnabled(Flag.NONDISCRIMINATION_EXTERNAL_HOT);

  // `uri` carries a key such as `ABOUT_US`, not an address.
  const openWebPage = (uri: Url, title: string) => navigation.navigate(Screen.ABOUT_WEBVIEW, { title, uri });

  /** The app's own wording, or the web page for a member with `webFlag`. */
  function openSection(key: string, webFlag: Flag, uri: Url, title: string) {
    // `key` matters only for the app's own wording, `uri` and `title` only for the web page.
    if (features.isEnabled(webFlag)) openWebPage(uri, title);
    else navigation.navigate(Screen.CONTENT_RENDERER, { key });
  }

  function openInBrowser(key: Url) {
    // The address is looked up at the press, not when the list is drawn. If the lookup fails, a
    // warning with the key is logged and the member stays on this screen.
    webviewUrlProvider.resolveUrl(key).then(
      ({ uri }) => handleLinkNavigation(uri),
      (error: unknown) => logger.warn(`failed to open ${key}`, { error }),
    );
  }

  const rows: Row[] = [
    {
      flag: Flag.ABOUT_US,
      label: labels.aboutUs,
      open: () => openSection('aboutUs', Flag.ABOUT_US_WEBVIEW, Url.ABOUT_US, labels.aboutUs),
      tag: ACTIONS.ABOUT_US,
      testID: 'about.aboutLanding.AboutUs',
    },
    {
      flag: Flag.PRIVACY,
      label: labels.privacy,
      // No `openSection` here: the privacy screen itself chooses between wording and web page.
      open: () => navigation.navigate(Screen.ABOUT_PRIVACY),
      tag: ACTIONS.PRIVACY,
      testID: 'about.aboutLanding.PrivacyPolicy',
    },
    {
      flag: Flag.LEGAL,
      label: labels.legal,
      open: () => openSection('termsOfUse', Flag.LEGAL_WEBVIEW, Url.LEGAL, labels.legal),
      tag: ACTIONS.LEGAL,
      testID: 'about.aboutLanding.Legal',
    },
    {
      external: isNondiscriminationExternal,
      flag: Flag.NONDISCRIMINATION,
      label: labels.nondiscrimination,
      open() {
        // The browser comes before the webview: with both flags on, the page opens outside the
        // app.
        if (isNondiscriminationExternal) openInBrowser(Url.NONDISCRIMINATION);
        else
          openSection(
            'nonDiscrimination',
            Flag.NONDISCRIMINATION_WEBVIEW,
            Url.NONDISCRIMINATION,
            labels.nondiscrimination,
          );
      },
      tag: ACTIONS.NONDISCRIMINATION,
      testID: 'about.aboutLanding.NonDiscrimination',
    },
    {
      flag: Flag.ACCESSIBILITY,
      label: labels.accessibility,
      open: () => openSection('accessibility', Flag.ACCESSIBILITY_WEBVIEW, Url.ACCESSIBILITY, labels.accessibility),
      tag: ACTIONS.ACCESSIBILITY,
      testID: 'about.aboutLanding.Accessibility',
    },
    {
      flag: Flag.GRIEVANCE,
      label: labels.fileGrievanceOrAppeal,
      // Goes by an `AppUrl` through the handler, as the form is not among the screens of this SDK.
      open: () => navigationHandler.linkTo({ action: AppUrl.GRIEVANCE_APPEAL_FORM }),
      tag: ACTIONS.FILE_GRIEVANCE_OR_APPEAL,
      testID: 'about.aboutLanding.FileGrievanceOrAppeal',
    },
    {
      flag: Flag.WASTE_FRAUD_ABUSE,
      label: labels.wasteFraudAbuse,
      // This section has no wording in the app to fall back on, so no second flag is asked.
      open: () => openWebPage(Url.WASTE_FRAUD_ABUSE, labels.wasteFraudAbuse),
      tag: ACTIONS.WASTE_FRAUD_ABUSE,
      testID: 'about.aboutLanding.WasteFraudAbuse',
    },
  ];

  return {
    rows: rows
      .filter(({ flag }) => features.isEnabled(flag))
      .map(({ open, tag, ...row }) => ({
        ...row,
        // The action is reported before the target opens, so it is counted even when opening
        // fails.
        onPress() {
          metrics.trackAction(tag);
          open();
        },
      })),
  };
}
