import { zodResolver } from '@hookform/resolvers/zod';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { Text, Tooltip } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { FormDate } from '../../components/Form/DateField';
import { FormCheckBox } from '../../components/Form/FormChoices';
import { FormAmount, FormText } from '../../components/Form/FormText';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { Screen } from '../../contract';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { getCOVIDReceiptValidationSchema, type ReceiptValues, toReceiptValues, withReceipt } from './receiptForm';
import { TestBrands } from './TestBrands';

const TEST_ID = 'claims.onlineClaimCovidClaimReceipt';
const AMOUNT = { cleanUp: (text: string) => text.trim(), keyboardType: 'decimal-pad', showError: 'whenLeft' } as const;

export function TestKitReceipt() {
  const { content, navigation, setState, state, styles } = useClaimsContext();
  const { description, labels, note, placeholder, title, tooltip } = content.onlineClaimsSubmissionCovidReceipt;
  const { toClaims } = useSubmissionNavigation();
  const [today] = useState(() => DateTime.now().toISODate());
  const { control, handleSubmit } = useForm({
    defaultValues: toReceiptValues(state.claimDraft, state.onlineClaimFormValues.dateOfService),
    mode: 'all',
    resolver: zodResolver(getCOVIDReceiptValidationSchema(content)),
  });

  function onNext(values: ReceiptValues) {
    setState({ claimDraft: withReceipt(state.claimDraft, values) });
    navigation.navigate(Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO, { isReviewed: true });
  }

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
      buttons={[
        { onPress: () => void handleSubmit(onNext)(), testID: `${TEST_ID}.next`, title: content.claimForm.next },
      ]}
      cancel={{ onPress: toClaims }}
      description={description}
      step={2}
      title={title}
    >
      <FormText {...field('storeName', labels.storeName)} placeholder={placeholder.storeName} />
      <FormDate
        {...field('purchaseDate', labels.purchaseDate)}
        labelAccessory={<Tooltip {...tooltip.purchaseDate} />}
        maxDate={today}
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
