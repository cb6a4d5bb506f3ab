import { ArrowLink, PageAlert, Text } from '@ui';

import { useDocumentsContext } from '../DocumentsContext';
import { useContactUs } from '../hooks/useContactUs';

export function DownloadFileError({ onDismiss }: { onDismiss: () => void }) {
  const { content } = useDocumentsContext('downloadFileError');
  const onContactUsPress = useContactUs();
  const body = (
    <>
      <Text bodySmall>{content.errorBody}</Text>
      <ArrowLink
        label={content.errorLabel}
        onPress={onContactUsPress}
        testID="documents.noticesOfAction.contactUsLink"
      />
    </>
  );
  return <PageAlert accessibleChildren body={body} onDismiss={onDismiss} title={content.errorTitle} type="error" />;
}
