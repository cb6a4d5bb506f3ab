import { useState } from 'react';

import { Claims } from '@core/models';
import { readOr, useAsyncResource } from '@core/sdk';

import { useScopedClaimsContext } from '../../ClaimsContext';
import { useEmailForm } from '../../components/Email/useEmailForm';

const { CLAIMS_COVID_DOCUMENT_REQUIREMENTS, CLAIMS_MEDICAL_DOCUMENT_REQUIREMENTS } = Claims.MessageType;

export function useEmailDocuments() {
  const { claimsService, content, logger, navigation, profileService, state } = useScopedClaimsContext('emailDocument');
  const [readEmail] = useAsyncResource(profileService.getPrimaryEmail);
  const [hasFailed, setHasFailed] = useState(false);
  const { testKitFlow } = state.onlineClaimFormValues;

  async function send(emailAddresses: string[]) {
    setHasFailed(false);
    try {
      const emailMessageType = testKitFlow ? CLAIMS_COVID_DOCUMENT_REQUIREMENTS : CLAIMS_MEDICAL_DOCUMENT_REQUIREMENTS;
      await claimsService.emailClaimRequirements({ emailAddresses, emailMessageType });
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      setHasFailed(true);
      logger.error('claims send message failed: ', { error });
    }
  }

  const errors = { ...content, emailInputEmptyError: content.emailInputInvalidError };
  return {
    content,
    form: useEmailForm(errors, readOr(readEmail, ''), send),
    hasFailed,
    onCancelButtonPress: () => navigation.goBack(),
    onErrorDismiss: () => setHasFailed(false),
    title: testKitFlow ? content.covidTitle : content.medicalTitle,
  };
}
