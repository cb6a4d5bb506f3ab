import { View } from 'react-native';

import { Icon } from '@core/models';
import { CTACardList, ScrollView, Tag, Text } from '@ui';

import { EmptyAlert } from '../../components/EmptyAlert';
import { useDocumentsLanding } from './useDocumentsLanding';

export function DocumentsLanding() {
  const { cardItems, content, getIconNode, isEmpty, isFormsEnabled, styles } = useDocumentsLanding();

  const draw = (items: typeof cardItems.documentCardList) =>
    items.map(({ badge, description, ...item }) => ({
      ...item,
      subtitle: (
        <View style={styles.subtitle}>
          <Text bodySmall style={styles.description}>
            {description}
          </Text>
          {badge ? <Tag color="info" label={badge} /> : null}
        </View>
      ),
    }));

  return (
    <ScrollView>
      {isEmpty && <EmptyAlert body={content.noDocumentsBody} title={content.noDocuments} />}
      {cardItems.documentCardList.length > 0 && (
        <CTACardList
          icon={getIconNode(Icon.DOCUMENT)}
          items={draw(cardItems.documentCardList)}
          title={content.documents}
        />
      )}
      {isFormsEnabled && (
        <CTACardList
          icon={getIconNode(Icon.OVERVIEW_PAGES_3)}
          items={draw(cardItems.formCardList)}
          title={content.forms}
        />
      )}
    </ScrollView>
  );
}
