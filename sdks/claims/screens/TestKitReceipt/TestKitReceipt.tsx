import { Text, Tooltip } from '@ui';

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

const TEST_ID = 'claims.onlineClaimCovidClaimReceipt';
const AMOUNT = { cleanUp: (text: string) => text.trim(), keyboardType: 'decimal-pad', showError: 'whenLeft' } as const;

export function TestKitReceipt() {
  const { content, styles } = useClaimsContextOnly();
  const { description, labels, note, placeholder, title, tooltip } = content.onlineClaimsSubmissionCovidReceipt;
  const { toClaims } = useSubmissionNavigation();
  const { control, onNextPress } = useTestKitReceipt();

  const field = (name: keyof ReceiptValues, label: string) => ({
    control,
    label,
    name,
    testID: `${TEST_ID}.${name}Input`,
  });
  const noteOf = (text: string) => (
    <Text caption style={styles.onlineClaimCovidClaimReceipt.infoText}>
      {text}
    </Text>
  );

  return (
    <SubmissionStep
      buttons={[{ onPress: onNextPress, testID: `${TEST_ID}.next`, title: content.claimForm.next }]}
      cancel={{ onPress: toClaims }}
      description={description}
      step={2}
      title={title}
    >
      <FormText {...field('storeName', labels.storeName)} placeholder={placeholder.storeName} />
      <FormDate
        {...field('purchaseDate', labels.purchaseDate)}
        labelAccessory={<Tooltip {...tooltip.purchaseDate} />}
        maxDate={todayIso()}
      />
      <FormText
        {...field('receiptNumber', labels.receiptNumber)}
        keyboardType="number-pad"
        placeholder={placeholder.receiptNumber}
      />
      <FormAmount
        {...field('purchaseAmount', labels.purchaseAmount)}
        {...AMOUNT}
        labelAccessory={<Tooltip {...tooltip.purchaseAmount} />}
      />
      {noteOf(note.purchaseAmountNote)}
      <FormAmount {...field('salesTax', labels.salesTax)} {...AMOUNT} />
      {noteOf(note.covidNote)}
      <TestBrands baseTestID={TEST_ID} control={control} />
      <FormText
        {...field('numberOfTests', labels.numberOfTestsOptional)}
        keyboardType="number-pad"
        placeholder={placeholder.numberOfTests}
      />
      <FormCheckBox {...field('isAttested', labels.attestation)} />
    </SubmissionStep>
  );
}
