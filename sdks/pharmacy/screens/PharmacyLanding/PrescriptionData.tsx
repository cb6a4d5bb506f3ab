/*
 * Draws one prescription in the express checkout list, with its checkbox, patient, supply facts
 * and a details link. It keeps no state: the parent passes in `checked` and handles the toggle.
 */
import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { CheckBox, Link, Text } from '@ui';

import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import type { PrescriptionRow } from './useExpressCheckout';

interface PrescriptionDataProps {
  checked: boolean;
  onToggle: () => void;
  row: PrescriptionRow;
}

export function PrescriptionData({ checked, onToggle, row }: PrescriptionDataProps) {
  const { content, getIconNode, styles: sheets } = usePharmacyContext();
  const texts = content.pharmacyLanding;
  const styles = sheets.prescriptionStyle;
  // The details link opens the general prescriptions destination and passes nothing about this
  // row.
  const linkTo = usePharmacyLinks();
  // `refillsLeft` is compared with `undefined`, so a count of 0 still shows "Refills left: 0".
  // `fulfilledBy` is tested for truthiness with `null` as the alternative, so an empty string is
  // never placed directly in a `View`.
  const { drugName, fulfilledBy, patient, refillsLeft } = row;

  return (
    <View style={styles.container}>
      <View style={styles.line}>
        <Text h5 style={styles.drugName}>
          {drugName}
        </Text>
        <CheckBox
          accessibilityLabel={`${drugName}, ${patient}`}
          checked={checked}
          onPress={onToggle}
          testID="pharmacy.landing.prescriptionCheckbox"
        />
      </View>
      <Text>{patient}</Text>
      <View style={styles.facts}>
        {fulfilledBy ? <Text bodySmall>{`${texts.fulfilledBy} ${fulfilledBy}`}</Text> : null}
        {refillsLeft !== undefined && <Text bodySmall>{`${texts.refills} ${refillsLeft}`}</Text>}
      </View>
      <Link
        iconEnd
        icon={getIconNode(Icon.PLUS_MATH)}
        label={texts.prescriptionDetails}
        onPress={linkTo(AppUrl.PRESCRIPTIONS)}
        testID="pharmacy.landing.prescriptionDetailLink"
      />
    </View>
  );
}
