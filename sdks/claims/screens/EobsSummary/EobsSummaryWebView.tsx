/*
 * Renders one fixed page in the context's web view, whose capitalised alias makes JSX treat it as
 * a component.
 */
import { useClaimsContextOnly } from '../../ClaimsContext';
import { ClaimsUrlConfig } from '../../contract';

export function EobsSummaryWebView() {
  const { webview: Webview } = useClaimsContextOnly();
  return <Webview uri={ClaimsUrlConfig.EOB_MEDICARE_PHARMACY} />;
}
