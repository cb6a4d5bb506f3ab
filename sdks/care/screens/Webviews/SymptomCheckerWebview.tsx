/*
 * Shows the symptom checker page in the web view that the context supplies.
 */
import { useCareContextOnly } from '../../CareContext';
import { CareURLConfig } from '../../contract';

export function SymptomCheckerWebview() {
  const { webview: Webview } = useCareContextOnly();
  return <Webview uri={CareURLConfig.SYMPTOM_CHECKER} />;
}
