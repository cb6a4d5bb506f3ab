import { handleLinkNavigation } from '@core/device';
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl } from '@core/models';

import { useAboutContext } from '../../AboutContext';
import { AboutFeatures as Flag, AboutURLConfig as Url, Screen } from '../../contract';
import { ABOUT_THE_APP_TAGS } from '../../tags';

const { ACTIONS, STATES } = ABOUT_THE_APP_TAGS;

export function useAboutLanding() {
  const { content, features, logger, metrics, navigation, navigationHandler, webviewUrlProvider } = useAboutContext();
  useAnalyticsOnFocus({ tag: STATES.ABOUT_THE_APP_LANDING });

  const labels = content.aboutLanding.menuScreens;
  const isNondiscriminationExternal = features.isEnabled(Flag.NONDISCRIMINATION_EXTERNAL_HOT);

  const webPage = (uri: Url) => (title: string) => navigation.navigate(Screen.ABOUT_WEBVIEW, { title, uri });
  const section = (key: string, webFlag: Flag, uri: Url) =>
    features.isEnabled(webFlag) ? webPage(uri) : () => navigation.navigate(Screen.CONTENT_RENDERER, { key });
  const inBrowser = (key: Url) => () =>
    void webviewUrlProvider.resolveUrl(key).then(
      ({ uri }) => handleLinkNavigation(uri),
      (error: unknown) => logger.warn(`failed to open ${key}`, { error }),
    );

  const row = (
    flag: Flag,
    label: string,
    id: string,
    tag: string,
    open: (title: string) => void,
    external = false,
  ) => ({
    external,
    flag,
    label,
    onPress() {
      metrics.trackAction(tag);
      open(label);
    },
    testID: `about.aboutLanding.${id}`,
  });

  const rows = [
    row(
      Flag.ABOUT_US,
      labels.aboutUs,
      'AboutUs',
      ACTIONS.ABOUT_US,
      section('aboutUs', Flag.ABOUT_US_WEBVIEW, Url.ABOUT_US),
    ),
    row(Flag.PRIVACY, labels.privacy, 'PrivacyPolicy', ACTIONS.PRIVACY, () =>
      navigation.navigate(Screen.ABOUT_PRIVACY),
    ),
    row(Flag.LEGAL, labels.legal, 'Legal', ACTIONS.LEGAL, section('termsOfUse', Flag.LEGAL_WEBVIEW, Url.LEGAL)),
    row(
      Flag.NONDISCRIMINATION,
      labels.nondiscrimination,
      'NonDiscrimination',
      ACTIONS.NONDISCRIMINATION,
      isNondiscriminationExternal
        ? inBrowser(Url.NONDISCRIMINATION)
        : section('nonDiscrimination', Flag.NONDISCRIMINATION_WEBVIEW, Url.NONDISCRIMINATION),
      isNondiscriminationExternal,
    ),
    row(
      Flag.ACCESSIBILITY,
      labels.accessibility,
      'Accessibility',
      ACTIONS.ACCESSIBILITY,
      section('accessibility', Flag.ACCESSIBILITY_WEBVIEW, Url.ACCESSIBILITY),
    ),
    row(Flag.GRIEVANCE, labels.fileGrievanceOrAppeal, 'FileGrievanceOrAppeal', ACTIONS.FILE_GRIEVANCE_OR_APPEAL, () =>
      navigationHandler.linkTo({ action: AppUrl.GRIEVANCE_APPEAL_FORM }),
    ),
    row(
      Flag.WASTE_FRAUD_ABUSE,
      labels.wasteFraudAbuse,
      'WasteFraudAbuse',
      ACTIONS.WASTE_FRAUD_ABUSE,
      webPage(Url.WASTE_FRAUD_ABUSE),
    ),
  ];

  return { rows: rows.filter(({ flag }) => features.isEnabled(flag)) };
}
