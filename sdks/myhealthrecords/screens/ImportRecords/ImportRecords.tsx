import { MyHealthRecordsURLConfig } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';

export function ImportRecords() {
  const { webview: Webview } = useMyHealthRecordsContextOnly();
  return <Webview uri={MyHealthRecordsURLConfig.IMPORT_RECORDS} />;
}
