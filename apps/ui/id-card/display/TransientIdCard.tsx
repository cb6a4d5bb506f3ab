/*
 * Lays out a card's data as text: the coverage types on top, then the name, then rows of labelled
 * fields, then a closing message. The rows come from getFieldGroups, whose field keys serve as
 * label lookup, React key and test id alike. A field without a value still keeps its place and
 * shows the text for not available.
 */
import { Divider, Surface, Text, useLargeText } from '@microapps/ui';
import type { CardInfo } from '@models/lib/idcard';
import { View } from 'react-native';

import { titleCaseFormat } from '@core/format';

import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { getFieldGroups } from './transientFields';

/** A card without pictures, drawn from its data. */
export function TransientIdCard({ cardInfo, fullName }: { cardInfo: CardInfo; fullName: string }) {
  const { content, isMobile, styles, testId } = useIdCardComponentContext('transientIdCard');
  // Large text breaks each row up, so two rows of three fields become six rows of one and long
  // values get the full width.
  const isLarge = useLargeText();
  const groups = getFieldGroups(cardInfo, isMobile);
  // Typed as partial so that a type missing from the map reads as undefined and the fallback below
  // is needed.
  const typeNames: Partial<Record<string, string>> = content.coverageTypeDisplayMap;
  // The type may be one value or a list; wrapping it in an array and flattening makes both a list.
  // A type without a display name is shown in title case instead of vanishing.
  const coverageTypes = [cardInfo.coverage.type].flat().map((type) => typeNames[type] ?? titleCaseFormat(type));
  return (
    <Surface
      backgroundColor="Schemes/Surface Container Lowest"
      mode="elevated"
      style={styles.container}
      testID={testId`container`}
    >
      <View style={styles.header}>
        <Text style={styles.summary} testID={testId`card-summary-label`} variant="labelLarge">
          {content.cardSummary}
        </Text>
        <Text testID={testId`card-type`}>{coverageTypes.join(', ')}</Text>
      </View>
      <Divider />
      <Text emphasis testID={testId`patient-name`} variant="bodyLarge">
        {fullName}
      </Text>
      {(isLarge ? groups.flat().map((field) => [field]) : groups).map((fields) => (
        <View key={fields.map(({ key }) => key).join('-')} style={styles.row}>
          {fields.map(({ key, value }) => (
            <View key={key} style={styles.field}>
              <Text testID={testId`${key}-label`} variant="labelLarge">
                {content[key]}
              </Text>
              <Text color="Schemes/On Surface Variant" testID={testId`${key}-value`}>
                {value ?? content.notAvailable}
              </Text>
            </View>
          ))}
        </View>
      ))}
      <Divider />
      <Text color="Schemes/On Surface Variant" testID={testId`message`}>
        {content.cardDetailsMessage}
      </Text>
    </Surface>
  );
}
