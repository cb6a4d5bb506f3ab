import { Alert, GoDigitalCard, GoDigitalDialog, type GoDigitalRequest } from '@microapps/ui';
import { GoDigitalPreferenceType } from '@models/lib/common';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { claimsRpc } from '../rpc';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

const preferenceCode = [GoDigitalPreferenceType.Eob];

/** Offers EOBs without paper to a member who still gets them by mail. */
export function GoDigitalOffer() {
  const { analyticsId, content, testId } = useClaimsMicroappContext('goDigitalOffer');
  const { acceptGoDigital, goDigital } = claimsRpc.useProcedures().profile.v1;
  const { data } = useQuery(goDigital.queryOptions({ preferenceCode }));
  const { mutateAsync } = useMutation(acceptGoDigital.mutationOptions());
  const [step, setStep] = useState<'accepted' | 'asked' | 'offered'>('offered');

  async function accept(request: GoDigitalRequest) {
    await mutateAsync(request);
    setStep('accepted');
  }

  if (step === 'accepted') {
    return (
      <Alert onClose={() => setStep('offered')} testID={testId`success`} type="success">
        {content.success}
      </Alert>
    );
  }
  if (data?.accepted !== false) return null;
  return (
    <>
      <GoDigitalCard
        analytics={analyticsId`go-digital-click`}
        onPress={() => setStep('asked')}
        subtitle={content.subtitle}
        testID={testId`card`}
      />
      <GoDigitalDialog
        emailAvailable={data.emailAvailable}
        onAccept={accept}
        // Also called after the consent was sent, which has its own word to say.
        onDismiss={() => setStep((current) => (current === 'asked' ? 'offered' : current))}
        preferences={preferenceCode}
        testID={testId`dialog`}
        visible={step === 'asked'}
      />
    </>
  );
}
