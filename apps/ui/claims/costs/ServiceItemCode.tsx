/*
 * Renders service or explanation codes as pressable links or as plain words. ServiceItemsList
 * draws one ServiceItemCode for each entry and turns a press into a call with the whole list and
 * the pressed index, so the receiver can reach the neighbouring codes too. ServiceItemCode can
 * also stand alone, where its default of being last leaves the comma off.
 */
import { Text, TextLink } from '@microapps/ui';
import { CODE_PREFIX } from '@models/lib/common';
import { View } from 'react-native';

import { replacePatientViewOnly } from '../claim/claimRecord';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import type { OnCodePress, ServiceCode } from './columns';

interface ServiceItemCodeProps {
  item?: ServiceCode;
  /** No comma follows it. */
  lastIndex?: boolean;
  /**
   * Limits the plain words only; a code drawn as a link ignores it.
   */
  numberOfLines?: number;
  onCodePress: () => void;
  renderType: 'code' | 'display';
}

/** A service or an explanation: its words, or its code, which explains itself when it is pressed. */
export function ServiceItemCode({
  item,
  lastIndex = true,
  numberOfLines,
  onCodePress,
  renderType,
}: ServiceItemCodeProps) {
  const { analyticsId, content, testId } = useClaimsMicroappContext('serviceItemCode');
  if (!item) return null;
  // An item without a code falls through to its words even when codes are asked for, so { text:
  // 'Visit' } shows as Visit and cannot be pressed.
  if (renderType === 'code' && item.code) {
    return (
      <TextLink
        accessibilityLabel={`${content.selectForDetailsAccessibilityLabel} ${item.code}`}
        analytics={analyticsId`code-click`}
        label={`${CODE_PREFIX}${item.code}${lastIndex ? '' : ','}`}
        onPress={onCodePress}
        testID={testId`service-code-${item.code}`}
      />
    );
  }
  return (
    <Text numberOfLines={numberOfLines}>
      {replacePatientViewOnly(item.display ?? item.text ?? '', content.patientViewOnly)}
    </Text>
  );
}

interface ServiceItemsListProps {
  items?: readonly ServiceCode[];
  onCodePress: OnCodePress;
  renderType: 'code' | 'display';
}

/**
 * A missing list and an empty one both end in the not-available text. With three codes, indexes 0
 * and 1 get a comma and index 2 does not.
 */
export function ServiceItemsList({ items = [], onCodePress, renderType }: ServiceItemsListProps) {
  const { content, styles } = useClaimsMicroappContext('serviceItemsList');
  if (items.length === 0) return <Text>{content.notAvailable}</Text>;
  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <ServiceItemCode
          item={item}
          key={`${item.code ?? ''}-${index}`}
          lastIndex={index === items.length - 1}
          onCodePress={() => onCodePress(items, index)}
          renderType={renderType}
        />
      ))}
    </View>
  );
}
