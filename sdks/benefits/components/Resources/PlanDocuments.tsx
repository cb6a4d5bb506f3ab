import { useState } from 'react';
import { View } from 'react-native';

import { handleLinkNavigation } from '@core/device';
import { usePdfDownload } from '@core/files';
import { Benefits, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { InlineAlert, InlineBoundary, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { CoverageParams, PlanDocument } from '../../contract';
import { Section } from '../Section';

const CARD_HEIGHT = 174;

function PlanDocumentsCard({ coverageCode, coverageKey }: CoverageParams) {
  const {
    benefitsService,
    content,
    getIconNode,
    logger,
    styles: { parts },
  } = useBenefitsContextOnly();
  const [readDocuments] = useAsyncResource(benefitsService.getPlanDocumentsInfo, coverageKey, coverageCode);
  const [hasFailed, setFailed] = useState(false);
  const { download, downloadingName, isDownloading } = usePdfDownload((error) => {
    logger.error('Failed to download Plan documents pdf', { error });
    setFailed(true);
  });
  const topics = readDocuments().topics.filter(({ documents }) => documents.length > 0);
  if (topics.length === 0) return <InlineAlert type="info">{content.planDocument.noDocuments}</InlineAlert>;

  function open({ documentKey, documentType, downloadIdType, linkName }: PlanDocument) {
    if (downloadIdType === Benefits.DownloadIdType.URI) return handleLinkNavigation(documentKey);
    setFailed(false);
    void download({
      fileName: linkName,
      load: () => benefitsService.getDownloadPdfDocument(coverageKey, documentKey, documentType),
      successMessage: content.benefitEmployerResources.downloadSuccessMessage,
    });
  }

  return (
    <>
      {hasFailed && <InlineAlert type="error">{content.planDocument.downloadError}</InlineAlert>}
      {topics.map(({ documents, topic }) => (
        <View key={topic}>
          <Text h5 accessibilityRole="header">
            {topic}
          </Text>
          {documents.map((document) => (
            <View key={document.documentKey}>
              <Link
                disabled={isDownloading}
                icon={getIconNode(Icon.PDF)}
                label={document.linkName}
                loading={downloadingName === document.linkName}
                onPress={() => open(document)}
              />
              {document.linkDescription ? (
                <Text bodySmall style={parts.muted}>
                  {document.linkDescription}
                </Text>
              ) : null}
            </View>
          ))}
        </View>
      ))}
    </>
  );
}

export function PlanDocuments(coverage: CoverageParams) {
  const { content, theme } = useBenefitsContextOnly();
  return (
    <Section testID="benefits.planDocuments" title={content.planDocument.planHeader}>
      <InlineBoundary expectedHeight={CARD_HEIGHT * theme.scale}>
        <PlanDocumentsCard {...coverage} />
      </InlineBoundary>
    </Section>
  );
}
