/*
 * Shows the find-care page in the web view that the context supplies.
 */
import { useCareContextOnly } from '../../CareContext';
import { CareURLConfig } from '../../contract';

export function ReroRaroWebview() {
  const { webview: Webview } = useCareContextOnly();
  return <Webview uri={CareURLConfig.FIND_CARE} />;
}
