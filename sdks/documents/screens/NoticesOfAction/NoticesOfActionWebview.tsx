/*
 * Opens the notices of action address in the web view component that the host context supplies.
 */
import { DocumentsUrlConfig } from '../../contract';
import { useDocumentsContextOnly } from '../../DocumentsContext';

export function NoticesOfActionWebview() {
  const { webview: Webview } = useDocumentsContextOnly();
  return <Webview uri={DocumentsUrlConfig.NOTICES_OF_ACTION} />;
}
