/*
 * Shows the second step of a claim for test kits, in which the member checks or enters the details
 * of the receipt. `useTestKitReceipt` owns the form and fills it from the draft, and the inputs
 * here write to it through `control`. `TestBrands` does the same for its list of rows. Pressing
 * next goes through the form's validation, and only valid values are saved and lead to the next
 * screen.
 */
import { withDecimalPoint } from '@core/format';
import { Text, Tooltip } from '@ui';
import { FormRefusal } from '@ui/form';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { FormDate } from '../../components/Form/DateField';
import { FormCheckBox } from '../../components/Form/FormChoices';
import { FormAmount, FormText } from '../../components/Form/FormText';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { todayIso } from '../../utils/format';
import type { ReceiptValues } from './receiptForm';
import { TestBrands } from './TestBrands';
import { useTestKitReceipt } from './useTestKitReceipt';

/**
 * Both amounts share these props, so the purchase amount and the sales tax are typed, cleaned up
 * and checked in the same way. The `as const` keeps `decimal-pad` and `whenLeft` as literal types
 * instead of plain strings.
 */
const AMOUNT = {
  cleanUp: withDecimalPoint,
  keyboardType: 'decimal-pad',
  showError: 'whenLeft',
} as const;

export function TestKitReceipt() {
  const { content, styles } = useClaimsContextOnly();
  const { description, labels, note, placeholder, title, tooltip } = content.onlineClaimsSubmissionCovidReceipt;
  const { cancel } = useSubmissionNavigation();
  const { control, onNextPress } = useTestKitReceipt();

  // The label is passed separately because its key can differ from the form key, as with
  // `numberOfTests` and `labels.numberOfTestsOptional`. Only the name is checked against the
  // form's values.
  const field = (name: keyof ReceiptValues, label: string) => ({ control, label, name });
  // Wraps a note as a caption, so that the notes under both amounts look alike.
  const noteOf = (text: string) => (
    <Text caption style={styles.onlineClaimCovidClaimReceipt.infoText}>
      {text}
    </Text>
  );

  // The latest purchase date is worked out at each render, so it moves on when the screen is
  // rendered after midnight. Store name, receipt number and number of tests may be left blank,
  // while the attestation must be ticked before the member can go on.
  return (
    <SubmissionStep
      buttons={[
        { onPress: onNextPress, testID: 'claims.onlineClaimCovidClaimReceipt.next', title: content.claimForm.next },
      ]}
      cancel={{ onPress: cancel }}
      description={description}
      step={2}
      title={title}
    >
      <FormText
        {...field('storeName', labels.storeName)}
        placeholder={placeholder.storeName}
        testID="claims.onlineClaimCovidClaimReceipt.storeNameInput"
      />
      <FormDate
        {...field('purchaseDate', labels.purchaseDate)}
        labelAccessory={<Tooltip {...tooltip.purchaseDate} />}
        maxDate={todayIso()}
        testID="claims.onlineClaimCovidClaimReceipt.purchaseDateInput"
      />
      <FormText
        {...field('receiptNumber', labels.receiptNumber)}
        keyboardType="number-pad"
        placeholder={placeholder.receiptNumber}
        testID="claims.onlineClaimCovidClaimReceipt.receiptNumberInput"
      />
      <FormAmount
        {...field('purchaseAmount', labels.purchaseAmount)}
        {...AMOUNT}
        caption={noteOf(note.purchaseAmountNote)}
        labelAccessory={<Tooltip {...tooltip.purchaseAmount} />}
        testID="claims.onlineClaimCovidClaimReceipt.purchaseAmountInput"
      />
      <FormAmount
        {...field('salesTax', labels.salesTax)}
        {...AMOUNT}
        caption={noteOf(note.covidNote)}
        testID="claims.onlineClaimCovidClaimReceipt.salesTaxInput"
      />
      <TestBrands control={control} />
      <FormText
        {...field('numberOfTests', labels.numberOfTestsOptional)}
        keyboardType="number-pad"
        placeholder={placeholder.numberOfTests}
        testID="claims.onlineClaimCovidClaimReceipt.numberOfTestsInput"
      />
      <FormCheckBox {...field('isAttested', labels.attestation)} />
      <FormRefusal control={control} />
    </SubmissionStep>
  );
}
