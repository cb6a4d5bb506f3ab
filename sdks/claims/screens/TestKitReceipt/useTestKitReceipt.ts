/*
 * Connects the receipt form with the claim draft in the shared state. The draft fills the form at
 * first, and valid values are merged back into it before the next screen opens.
 */
import { zodResolver } from '@hookform/resolvers/zod';

import { useStepForm } from '@core/forms';

import { useClaimsContext } from '../../ClaimsContext';
import { Screen } from '../../contract';
import { steps } from '../../utils/formSteps';
import { getCOVIDReceiptValidationSchema, type ReceiptValues, toReceiptValues, withReceipt } from './receiptForm';

export function useTestKitReceipt() {
  const { content, navigation, setState, state } = useClaimsContext();
  const { control, handleSubmit } = useStepForm(steps.receipt, state.form, {
    defaultValues: toReceiptValues(state.claimDraft, state.onlineClaimFormValues.dateOfService),
    mode: 'all',
    resolver: zodResolver(getCOVIDReceiptValidationSchema(content)),
  });

  // Runs only after validation, with the trimmed values. The draft is saved before navigating, so
  // that the next screen can work from it.
  function goOn(values: ReceiptValues) {
    setState({ claimDraft: withReceipt(state.claimDraft, values) });
    navigation.navigate(Screen.ONLINE_CLAIM_ADDITIONAL_PATIENT_INFO, { isReviewed: true });
  }

  return { control, onNextPress: () => void handleSubmit(goOn)() };
}
