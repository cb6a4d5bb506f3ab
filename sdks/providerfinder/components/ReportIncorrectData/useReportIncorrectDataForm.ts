/*
 * Holds the report form's values and sends them. Sending first fetches the list of e-mail
 * recipients and then submits the report with it, so a failure of either call fails the whole. The
 * outcome goes to the provider details context, where the feedback alert reads it.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';

import { digitsOf } from '@core/format';
import { useAction } from '@core/hooks';

import { useNetworks } from '../../hooks/useNetworks';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getSelectedPlan } from '../../state';
import { useProviderDetailsContext } from '../ProviderDetails/ProviderDetailsContext';
import { validateCorrectedProviderData } from './reportSchema';

/**
 * Both the starting values and what reset returns to after a send.
 */
const noAnswers = { correctedInformation: '', emailAddress: '', firstName: '', lastName: '', phoneNumber: '' };

export function useReportIncorrectDataForm(onSent: () => void) {
  const { content, providerFinderService, state, styles, testId } = useProviderFinderContext('reportIncorrectDataForm');
  const { getSelectedPlanNetworks } = useNetworks();
  const details = useProviderDetailsContext();
  const { control, formState, handleSubmit, reset, trigger } = useForm({
    defaultValues: noAnswers,
    mode: 'onChange',
    resolver: zodResolver(validateCorrectedProviderData(content.formErrors)),
  });
  // Read here, or the form does not follow it.
  const { isDirty, isValid } = formState;

  // Validates once on mount, as the onChange mode otherwise waits for an edit.
  useEffect(() => void trigger(), [trigger]);

  const sending = useAction(async (values: typeof noAnswers) => {
    const { emailList } = await providerFinderService.getIncorrectProviderConfig({
      providerNetworkIds: getSelectedPlanNetworks(),
    });
    await providerFinderService.reportIncorrectProvider({
      ...values,
      brandCode: getSelectedPlan(state)?.brand,
      emailList,
      phoneNumber: digitsOf(values.phoneNumber),
      providerInformation: details.providerDetails,
    });
  });

  async function send(values: typeof noAnswers) {
    const isSent = await sending.run(values);
    details.setIsPositiveFeedback(isSent);
    details.setShowIncorrectProviderReportingFeedback(true);
    // After a failure the values stay and onSent is not called, so the member can send again.
    if (!isSent) return;
    reset();
    onSent();
  }

  return {
    content,
    control,
    hasFailed: sending.error !== undefined,
    isDirty,
    isSendDisabled: !isValid || Boolean(state.memberContext.emulation),
    isSending: sending.loading,
    // handleSubmit validates again and calls send only with values that pass.
    onSendPress: () => void handleSubmit(send)(),
    styles,
    testId,
  };
}
