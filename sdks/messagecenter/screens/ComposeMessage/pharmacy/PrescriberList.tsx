/*
 * Renders the prescribers that a search found, a page at a time, each with a button that hands the
 * prescriber to `onSelect`. `PrescriberDetails` is also used alone, to show the prescriber once
 * chosen.
 */
import { type Ref, useState } from 'react';
import { type HostInstance, View } from 'react-native';

import { formatAddress, formatLabel, getFullName } from '@core/format';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import type { Prescriber, PrescriberSearchResult } from '@sdks/pharmacy/contract';
import { Button, Link, Text } from '@ui';

import { useMessageCenterContext } from '../../../MessageCenterContext';

/**
 * Both the first page and the step by which "load more" extends it.
 */
const PAGE_SIZE = 10;

export function PrescriberDetails({ prescriber, ref }: { prescriber: Prescriber; ref?: Ref<HostInstance> }) {
  const { styles } = useMessageCenterContext('prescriberSearch');
  const { address, specialty } = prescriber;
  // Only a caller that passes a ref makes this block a single accessible element that can take
  // focus; the rows of the list pass none. Empty address or specialty lines are filtered out
  // before joining.
  return (
    <FocusTarget accessible={ref !== undefined} ref={ref} style={styles.texts}>
      <Text h5>{getFullName(prescriber)}</Text>
      <Text bodySmall style={styles.secondary}>
        {[specialty, address.street, formatAddress(address)].filter(Boolean).join('\n')}
      </Text>
    </FocusTarget>
  );
}

export function PrescriberList({
  onSelect,
  result,
}: {
  onSelect: (prescriber: Prescriber) => void;
  result: PrescriberSearchResult;
}) {
  const { content, styles } = useMessageCenterContext('prescriberSearch');
  const [shown, setShown] = useState(PAGE_SIZE);
  const { additionalPrescribersAvailable, prescriberList } = result;
  // With 25 prescribers `shown` goes 10, 20, 30, and the link disappears at 30.
  const hasMore = prescriberList.length > shown;
  if (prescriberList.length === 0) return <Text>{content.noResults}</Text>;

  // The key joins `npi` and street, so one `npi` at two streets gives two distinct rows. The note
  // that more prescribers exist waits until the loaded ones are all on show.
  return (
    <>
      {prescriberList.slice(0, shown).map((prescriber) => (
        <View key={prescriber.npi + prescriber.address.street} style={styles.row}>
          <PrescriberDetails prescriber={prescriber} />
          <Button
            accessibilityLabel={formatLabel(content.selectAccessibilityLabel, { name: getFullName(prescriber) })}
            inverted
            onPress={() => onSelect(prescriber)}
            small
            title={content.select}
          />
        </View>
      ))}
      {hasMore && <Link role="button" label={content.loadMore} onPress={() => setShown(shown + PAGE_SIZE)} />}
      {!hasMore && additionalPrescribersAvailable && (
        <Text bodySmall style={styles.secondary}>
          {content.moreAvailable}
        </Text>
      )}
    </>
  );
}
