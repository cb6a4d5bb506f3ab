/*
 * Prepares the form that emails document requirements to the addresses the member enters. The test
 * kit flag from the claim form decides both which message is sent and which title is shown, so the
 * two agree. The screen closes only after the send succeeds; a failure keeps it open with an
 * alert.
 */
import { useAction } from '@core/hooks';
import { Claims } from '@core/models';
import { readOr, useAsyncResource } from '@core/sdk';

import { useClaimsContext } from '../../ClaimsContext';
import { useEmailForm } from '../../components/Email/useEmailForm';

const { CLAIMS_COVID_DOCUMENT_REQUIREMENTS, CLAIMS_MEDICAL_DOCUMENT_REQUIREMENTS } = Claims.MessageType;

export function useEmailDocuments() {
  const { claimsService, content, logger, navigation, profileService, state } = useClaimsContext('emailDocument');
  const [readEmail] = useAsyncResource(profileService.getPrimaryEmail);
  const { testKitFlow } = state.onlineClaimFormValues;

  const send = useAction(
    async (emailAddresses: string[]) => {
      const emailMessageType = testKitFlow ? CLAIMS_COVID_DOCUMENT_REQUIREMENTS : CLAIMS_MEDICAL_DOCUMENT_REQUIREMENTS;
      await claimsService.emailClaimRequirements({ emailAddresses, emailMessageType });
      navigation.goBack();
    },
    (error) => logger.error('claims send message failed: ', { error }),
  );

  // An empty field gets the same message as an invalid address.
  const errors = { ...content, emailInputEmptyError: content.emailInputInvalidError };
  return {
    content,
    form: useEmailForm(errors, readOr(readEmail, ''), send.run),
    hasFailed: send.error !== undefined,
    // Leaves without sending anything.
    onCancelButtonPress: () => navigation.goBack(),
    onErrorDismiss: send.dismissError,
    title: testKitFlow ? content.covidTitle : content.medicalTitle,
  };
}
