/*
 * Draws a row of chips that scrolls sideways and works for items of any type, because getConfig
 * supplies the id, text and icon. The selection lives with the parent: a press reports the item,
 * and values tells which chips are marked.
 */
import type { IdTag } from '@microapps/runtime';
import { Chip } from '@microapps/ui';
import { ScrollView } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { OptionConfig } from './useFilterOptions';

interface ChipRowProps<T> {
  analyticsId?: IdTag;
  /**
   * The id has to be unique among the items. It is the React key and decides the selection, so an
   * equal item counts as selected even if it is another object.
   */
  getConfig: (item: T) => OptionConfig;
  items: readonly T[];
  onItemToggle: (item: T) => void;
  values: readonly T[];
}

/** Choices of which several can be taken. */
export function ChipRow<T>({ analyticsId, getConfig, items, onItemToggle, values }: ChipRowProps<T>) {
  const { styles, testId } = useClaimsMicroappContext('chipRow');
  return (
    <ScrollView
      contentContainerStyle={styles.chips}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {items.map((item) => {
        const config = getConfig(item);
        // A separate analytics id replaces the plain one in tracking and test ids only.
        const id = config.analyticsId ?? config.id;
        return (
          <Chip
            accessibilityRole="checkbox"
            analytics={analyticsId && analyticsId`chip-${id}-click`}
            aria-label={config.accessibilityLabel ?? config.text}
            icon={config.icon}
            key={config.id}
            label={config.text}
            mode="outlined"
            onPress={() => onItemToggle(item)}
            selected={values.some((value) => getConfig(value).id === config.id)}
            testID={testId`chip-${id}`}
          />
        );
      })}
    </ScrollView>
  );
}
