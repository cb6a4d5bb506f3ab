import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { Button, CheckBox, Link, Text } from '@ui';

import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import { Section } from './Section';
import { type PrescriptionRow, useExpressCheckout } from './useExpressCheckout';

export function ExpressCheckout() {
  const texts = usePharmacyContext().content.pharmacyLanding;
  const { onReviewOrder, onToggle, rows, selected } = useExpressCheckout();

  return (
    <Section id="expressCheckout" title={texts.expressCheckout}>
      {rows.map((row, index) => (
        <PrescriptionData key={index} checked={selected.includes(index)} onToggle={() => onToggle(index)} row={row} />
      ))}
      {rows.length === 0 ? (
        <Text>{texts.noPrescriptions}</Text>
      ) : (
        <Button disabled={selected.length === 0} onPress={onReviewOrder} title={texts.reviewOrder} />
      )}
    </Section>
  );
}

function PrescriptionData({
  checked,
  onToggle,
  row,
}: {
  checked: boolean;
  onToggle: () => void;
  row: PrescriptionRow;
}) {
  const { content, getIconNode, styles: sheets } = usePharmacyContext();
  const texts = content.pharmacyLanding;
  const styles = sheets.prescriptionStyle;
  const linkTo = usePharmacyLinks();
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
