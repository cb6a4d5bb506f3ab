/*
 * Lists the documents of a plan as links and shows an alert when there are none. A press goes to
 * the hook, which either downloads the document or opens it in the browser mounted below the
 * links.
 */
import { View } from 'react-native';

import { InAppBrowser, PdfLink, Text } from '@ui';

import { EmptyAlert } from '../../components/EmptyAlert';
import { useDocumentsContext } from '../../DocumentsContext';
import { type PlanDocumentsListProps, usePlanDocumentsList } from './usePlanDocumentsList';

/**
 * Serves both a member without plans and a plan without documents.
 */
export function NoPlanDocuments() {
  const { content } = useDocumentsContext('planDocuments');
  return <EmptyAlert body={content.errorMessage} testID="documents.plan.noDocuments" title={content.noPlanDocuments} />;
}

export function PlanDocumentsList(props: PlanDocumentsListProps) {
  const { content, documents, downloadingLinkName, onPlanDocumentClick, onWebViewClosePress, styles, webViewState } =
    usePlanDocumentsList(props);
  if (documents.length === 0) return <NoPlanDocuments />;

  // While one download runs, all links are disabled, but the loading mark is matched by link name.
  // The key joins the document key and the link name, so two links to one document stay distinct.
  return (
    <View style={styles.list}>
      <Text testID="documents.plan.downloadHeader">{content.downloadDocumentHeader}</Text>
      {documents.map((document) => (
        <PdfLink
          key={document.documentKey + document.linkName}
          disabled={downloadingLinkName !== undefined}
          label={document.linkName}
          loading={downloadingLinkName === document.linkName}
          onPress={() => onPlanDocumentClick(document)}
        />
      ))}
      <InAppBrowser
        onClosePress={onWebViewClosePress}
        source={{ uri: webViewState.url }}
        visible={webViewState.isVisible}
      />
    </View>
  );
}
