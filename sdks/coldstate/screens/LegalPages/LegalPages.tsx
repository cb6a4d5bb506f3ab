/*
 * Shows the three legal pages through one component, which picks the web page or the built-in text
 * by feature flag. The exported wrappers fix the flag, content section, tag and address key, and
 * take no props, so each can serve as a screen as it is.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { ContentRenderer } from '@ui';

import { useColdStateContextOnly } from '../../ColdStateContext';
import { ColdStateFeatures, ColdStateURLConfig } from '../../contract';
import { COLD_STATE_TAGS } from '../../tags';

const { SUPPORT } = COLD_STATE_TAGS.STATES;

interface LegalPageProps {
  /** Shows the web page at `uri` in place of the built-in text. */
  externalFlag: ColdStateFeatures;
  /**
   * Appears only in the error message, not on the page.
   */
  name: string;
  /**
   * Key of the built-in text in `content.aboutUs`.
   */
  section: string;
  tag: string;
  uri: ColdStateURLConfig;
}

function LegalPage({ externalFlag, name, section, tag, uri }: LegalPageProps) {
  // Renamed with a capital because JSX reads a lower-case tag as a built-in element.
  const { content, features, webview: WebView } = useColdStateContextOnly();
  useAnalyticsOnFocus({ tag });

  const blocks = content.aboutUs[section];
  // Checked before the flag, so the built-in text must exist even where the web page is shown.
  if (!blocks) throw new Error(`${name} content is undefined`);
  return features.isEnabled(externalFlag) ? <WebView uri={uri} /> : <ContentRenderer content={blocks} />;
}

export const Nondiscrimination = () => (
  <LegalPage
    externalFlag={ColdStateFeatures.NONDISCRIMINATION_EXTERNAL}
    name="Nondiscrimination"
    section="nonDiscrimination"
    tag={SUPPORT.NONDISCRIMINATION}
    uri={ColdStateURLConfig.NON_DISCRIMINATION}
  />
);

export const PrivacyPolicy = () => (
  <LegalPage
    externalFlag={ColdStateFeatures.PRIVACY_POLICY_EXTERNAL}
    name="Privacy Policy"
    section="privacyPolicy"
    tag={SUPPORT.PRIVACY}
    uri={ColdStateURLConfig.PRIVACY_POLICY}
  />
);

export const TermsOfUse = () => (
  <LegalPage
    externalFlag={ColdStateFeatures.TERMS_OF_USE_EXTERNAL}
    name="Terms of Use"
    section="termsOfUse"
    tag={SUPPORT.TERMS_OF_USE}
    uri={ColdStateURLConfig.TERMS_OF_USE}
  />
);
