/*
 * Lists the plan documents by topic as PDF links. PlanDocuments draws the section and its title,
 * while PlanDocumentsCard reads the documents as it renders and has no loading state of its own.
 * That is why the card is a separate component inside InlineBoundary: reading in the outer one
 * would take the title down with it.
 */
import { View } from 'react-native';

import { InlineAlert, InlineBoundary, PdfLink, Text, useHasLargeText } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { CoverageParams } from '../../contract';
import { Section } from '../Section';
import { usePlanDocuments } from './usePlanDocuments';

/**
 * Height before scaling; it is multiplied by the theme's scale to tell the boundary how much room
 * to expect.
 */
const CARD_HEIGHT = 174;

function PlanDocumentsCard(coverage: CoverageParams) {
  const { content, downloadingName, hasFailed, isDownloading, onDocumentPress, parts, topics } =
    usePlanDocuments(coverage);
  // Has to stay above the early return below, because hooks must run in the same order on each
  // render.
  const hasLargeText = useHasLargeText();
  // The hook has already dropped topics without documents, so an empty list means there is nothing
  // to open.
  if (topics.length === 0) return <InlineAlert type="info">{content.noDocuments}</InlineAlert>;

  // One running download disables all the links, but the loading state goes to the link whose name
  // matches. A failed download adds an alert and leaves the list usable.
  return (
    <>
      {hasFailed && <InlineAlert type="error">{content.downloadError}</InlineAlert>}
      {topics.map(({ documents, topic }) => (
        <View key={topic}>
          <Text h5 role="heading">
            {topic}
          </Text>
          {documents.map((document) => (
            <View key={document.documentKey}>
              <PdfLink
                disabled={isDownloading}
                label={document.linkName}
                loading={downloadingName === document.linkName}
                onPress={() => onDocumentPress(document)}
              />
              {document.linkDescription ? (
                <Text bodySmall style={[parts.muted, parts.linkCaption, !hasLargeText && parts.linkCaptionRaised]}>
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
