/*
 * Shows a set of information items as swiped pages in one container. Each page has a heading,
 * sections made of rows of text and value, and a closing area for help and limitations. CardPages
 * adds the swiping and dots, and with a single item shows the page on its own.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { MultipleInfoItem } from '../../services/types';
import { CardPages } from './CardPages';
import { GeneralInfoLink } from './GeneralInfoLink';

function InfoPage({ item: { help, limitation, sections, subtitle, title } }: { item: MultipleInfoItem }) {
  const { styles } = useChatbotContextOnly().styles.blockKit.multipleInfo;
  // Sections and rows carry their position in the key, so repeated titles don't collide. The page
  // title is passed to GeneralInfoLink as what the link is about, because its label alone wouldn't
  // tell a screen reader user which page it belongs to. Without a limitation that link draws
  // nothing.
  return (
    <>
      <View style={styles.headerContainer}>
        <Text role="heading" style={styles.headerTitleText}>
          {title}
        </Text>
        {subtitle ? <Text style={styles.headerSubtitleText}>{subtitle}</Text> : null}
      </View>
      <View style={styles.pageContainer}>
        {sections.map((section, position) => (
          <View key={`${position}-${section.title}`}>
            <Text style={styles.sectionTitle}>{section.title}</Text>
            {section.details.map(({ text, value }, index) => (
              <View key={`${index}-${text}`} style={styles.detailRow}>
                <Text style={styles.detialTitle}>{text}</Text>
                <Text style={styles.detailValue}>{value}</Text>
              </View>
            ))}
            <View style={styles.detailDivider} />
          </View>
        ))}
        <View style={styles.limitationsContainer}>
          {help ? <Text style={styles.headerSubtitleText}>{help}</Text> : null}
          <GeneralInfoLink about={title} info={limitation} />
        </View>
      </View>
    </>
  );
}

export function MultipleInfo({ items }: { items: MultipleInfoItem[] }) {
  const { styles: allStyles, theme } = useChatbotContextOnly();
  // CardPages counts its direct children, so each item has to stay exactly one child for the dots
  // to match the pages.
  return (
    <View style={allStyles.blockKit.multipleInfo.styles.container} testID="chatbot.blockkit.multipleInfo">
      <CardPages dotColor={theme.colorScheme.primary}>
        {items.map((item, index) => (
          <InfoPage key={`${index}-${item.title}`} item={item} />
        ))}
      </CardPages>
    </View>
  );
}
