import { formatLabel, pluralize } from '@core/format';
import { useAnalyticsOnFocus, useApi } from '@core/hooks';

import { DOCUMENTS_TAGS, DocumentsFeatures, type UnreadDocumentCounts } from '../../contract';
import { useDocumentsContext, useDocumentsContextOnly } from '../../DocumentsContext';
import { documentCards, formCards, type LandingCard } from './cards';

const noCounts = async (): Promise<UnreadDocumentCounts> => ({});

export function useDocumentsLanding() {
  const { content, documentsService, features, getIconNode, navigation, styles } =
    useDocumentsContext('documentsLanding');
  const { screenTitles } = useDocumentsContextOnly().content;
  useAnalyticsOnFocus({ tag: DOCUMENTS_TAGS.STATES.DOCUMENTS_LANDING });

  // The counts are an extra, so the screen neither waits for them nor fails with them.
  const showsUnread = features.isEnabled(DocumentsFeatures.NOTIFICATION_LETTER_STATUS);
  const { data: counts } = useApi(showsUnread ? documentsService.getUnreadDocumentCount : noCounts, []);

  const toItems = (cards: LandingCard[]) =>
    cards
      .filter(({ flags }) => features.anyEnabled(flags))
      .map(({ icon, screen, unread }) => {
        const count = (unread && counts?.[unread]) ?? 0;
        return {
          badge: count > 0 ? formatLabel(pluralize(count, content.oneUnread, content.unread), { count }) : undefined,
          description: content.descriptions[screen],
          icon: getIconNode(icon),
          onPress: () => navigation.navigate(screen),
          title: screenTitles[screen],
        };
      });

  const cardItems = { documentCardList: toItems(documentCards), formCardList: toItems(formCards) };
  const isFormsEnabled = cardItems.formCardList.length > 0;
  const isEmpty = !isFormsEnabled && cardItems.documentCardList.length === 0;
  return { cardItems, content, getIconNode, isEmpty, isFormsEnabled, styles };
}
