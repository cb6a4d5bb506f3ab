/*
 * Shows the web page with the questions about the rebranding, whatever the member's features are.
 */
import { useAboutContextOnly } from '../../AboutContext';
import { AboutURLConfig } from '../../contract';

export function RebrandFaqLanding() {
  const { webview: Webview } = useAboutContextOnly();
  return <Webview uri={AboutURLConfig.REBRANDING_ALERT_FAQ} />;
}
