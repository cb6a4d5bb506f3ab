import { DocumentsUrlConfig } from '../../contract';
import { useDocumentsContextOnly } from '../../DocumentsContext';

export function Authorizations() {
  const { webview: Webview } = useDocumentsContextOnly();
  return <Webview uri={DocumentsUrlConfig.AUTHORIZATIONS} />;
}
