/*
 * Draws sections of benefits as links, narrowed to the titles that match a search text. The caller
 * supplies the sections and decides where a press leads; filtering, headers and the message for an
 * empty result are handled here.
 */
import { View } from 'react-native';

import { matchesSearch } from '@core/format';
import { NavigationLink, SubsectionHeader } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { displayName } from '../../utils/coverage/text';
import { NoBenefitsFound } from './NoBenefitsFound';

interface BenefitSectionProps<Item> {
  onNavigationLinkPress: (item: Item) => void;
  searchText?: string;
  /** A section with an empty title has no header. */
  sections: { data: Item[]; title: string }[];
}

/** An index of benefits, from edge to edge of a padded page. A search shows its matches as one run. */
export function BenefitSection<Item extends { title: string }>({
  onNavigationLinkPress,
  searchText = '',
  sections,
}: BenefitSectionProps<Item>) {
  const {
    content,
    styles: { benefitSection: styles },
  } = useBenefitsContextOnly();
  const { quickSearchClick } = content.findBenefitsWrapperContent.accessibilityLabels;
  // Trimmed, so a search of spaces alone counts as no search and the headers stay.
  const search = searchText.trim();
  // Items are filtered first and emptied sections removed after: with three items under A and two
  // under B, a search that matches one title in B leaves just B with one item.
  const filteredBenefits = sections
    .map(({ data, title }) => ({ data: data.filter((item) => matchesSearch(item.title, search)), title }))
    .filter(({ data }) => data.length > 0);

  // Reached both when nothing matches and when the caller's sections hold no items at all.
  if (filteredBenefits.length === 0)
    return (
      <View style={styles.noDataContainer}>
        <NoBenefitsFound />
      </View>
    );

  // Links are keyed by index, so equal titles within a section are allowed, but section titles are
  // keys and must differ. The label goes through displayName, while a press hands over the
  // untouched item, whose exact title a caller may need for its lookup.
  return (
    <View>
      {filteredBenefits.map(({ data, title }) => (
        <View key={title}>
          {title && !search ? <SubsectionHeader compact fullWidth title={title} /> : null}
          <View>
            {data.map((item, index) => (
              <NavigationLink
                key={index}
                unmask
                accessibilityLabel={`${quickSearchClick} ${item.title}`}
                accessibilityRole="button"
                label={displayName(item.title)}
                onPress={() => onNavigationLinkPress(item)}
              />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}
