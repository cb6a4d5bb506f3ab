/*
 * Shows a fixed grid of categories that start a search when pressed, and turns a category's
 * keyword back into its label. Both uses read one table, so an entry added there appears in the
 * grid and is known to the lookup as well. The same grid goes either into an accordion or under a
 * plain heading, as the parent asks.
 */
import { View } from 'react-native';

import { Benefits, Icon } from '@core/models';
import { Accordion, Circle, Text, Touchable } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitsContent } from '../../content';
import { useTextColumn } from '../../hooks/useTextColumn';

const Key = Benefits.BenefitsNlpCategoryKey;

/**
 * The label is a key into the content, not a text, so what is shown follows the content while the
 * keyword sent to the search stays the same. Keywords must differ: they serve as React keys, and
 * the lookup takes the first match.
 */
const categories: { icon: Icon; keyword: string; label: keyof BenefitsContent['benefitNlpCategory'] }[] = [
  { icon: Icon.AMBULANCE, keyword: Key.EMERGENCY_CARE_VISITS, label: 'emergencyCare' },
  { icon: Icon.HAPPY, keyword: Key.MENTAL_HEALTH_SERVICES, label: 'mentalHealth' },
  { icon: Icon.STETHOSCOPE, keyword: Key.OFFICE_VISITS, label: 'officeVisits' },
  { icon: Icon.SYRINGE, keyword: Key.PREVENTIVE_CARE, label: 'preventiveServices' },
  { icon: Icon.YOGA, keyword: Key.THERAPIES, label: 'therapyServices' },
  { icon: Icon.DOCTORS_BAG, keyword: Key.URGENT_CARE, label: 'urgentCare' },
];

/** The back end knows a category by its English name. */
export function getCategoryName(keyword: string, content: BenefitsContent): string {
  const category = categories.find((candidate) => candidate.keyword === keyword);
  // A keyword that is no category, such as one typed freely, comes back unchanged. The label may
  // hold one line break for the grid; here it becomes a space, so that the name reads as one line.
  return category ? content.benefitNlpCategory[category.label].replace('\n', ' ') : keyword;
}

interface BenefitsNlpCategoryProps {
  onCategorySearchSuggestionPress: (keyword: string) => void;
  showExpander: boolean;
}

export function BenefitsNlpCategory({ onCategorySearchSuggestionPress, showExpander }: BenefitsNlpCategoryProps) {
  const {
    content,
    getIcon,
    styles: { benefitsNlpCategory: styles, parts },
  } = useBenefitsContextOnly();
  const column = useTextColumn(80);
  const { title } = content.benefitNlpCategory;

  const grid = (
    <View style={styles.categoriesContainer}>
      {categories.map(({ icon, keyword, label }) => (
        <Touchable
          key={keyword}
          aria-label={getCategoryName(keyword, content)}
          onPress={() => onCategorySearchSuggestionPress(keyword)}
          style={[styles.itemContainer, column]}
        >
          <Circle size={48}>{getIcon(icon, { style: styles.categoryIcon })}</Circle>
          <Text caption style={parts.centeredText}>
            {content.benefitNlpCategory[label]}
          </Text>
        </Touchable>
      ))}
    </View>
  );

  return (
    <View style={styles.container}>
      {showExpander ? (
        <Accordion singleLine label={title}>
          {grid}
        </Accordion>
      ) : (
        <>
          <Text h5 role="heading">
            {title}
          </Text>
          {grid}
        </>
      )}
    </View>
  );
}
