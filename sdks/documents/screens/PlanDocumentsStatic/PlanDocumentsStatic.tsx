/*
 * Shows a fixed plan documents page made of a description and rich content, both taken from the
 * context, and tracks the visit on focus. It loads no documents. The content renderer's own scroll
 * view is turned off, which leaves scrolling to the surrounding page.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { ContentRenderer, Text } from '@ui';

import { Page } from '../../components/Page';
import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';

export function PlanDocumentsStatic() {
  const { content, styles } = useDocumentsContext('planDocumentsStatic');
  useAnalyticsOnFocus({ tag: DOCUMENTS_TAGS.STATES.PLAN_DOCUMENTS_STATIC_LANDING });
  return (
    <Page>
      <Text>{content.planDocumentsStaticDescription}</Text>
      <ContentRenderer
        content={content.planDocumentsStaticDetails}
        noScrollView
        styles={styles.contentRendererOverrides}
      />
    </Page>
  );
}
