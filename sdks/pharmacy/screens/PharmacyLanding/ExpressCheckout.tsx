/*
 * Lists the member's prescriptions with checkboxes and offers a button to review the chosen ones.
 * The hook owns the rows and the selection; with no rows, a message takes the button's place.
 */
import { Button, Text } from '@ui';

import { usePharmacyContext } from '../../PharmacyContext';
import { PrescriptionData } from './PrescriptionData';
import { Section } from './Section';
import { useExpressCheckout } from './useExpressCheckout';

export function ExpressCheckout() {
  const texts = usePharmacyContext().content.pharmacyLanding;
  // `selected` holds positions in `rows`, so sorting or filtering the rows here would tick the
  // wrong prescriptions.
  const { onReviewOrder, onToggle, rows, selected } = useExpressCheckout();

  return (
    <Section testID="pharmacy.landing.expressCheckout" title={texts.expressCheckout}>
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
