/*
 * Asks whether the member has accepted cards without paper, and sends their consent. The query
 * runs only where the feature is on, and useGoDigital combines its answer with the open state of
 * the offer and the mutation that accepts it.
 */
import type { GoDigitalRequest } from '@microapps/ui';
import { GoDigitalPreferenceType } from '@models/lib/common';
import { Feature } from '@models/lib/idcard';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useAlertContext } from '../page/AlertContext';
import { idCardRpc } from '../rpc';
import { useIdCardComponentContext } from '../useIdCardComponentContext';

/**
 * Shared by the query and the `preferences` handed back, so that both name the same preference.
 */
const preferenceCode = [GoDigitalPreferenceType.IdCard];

/** What is on file about cards without paper, for a member to whom they are offered. */
export function useGoDigitalPreference() {
  const isOffered = useIdCardComponentContext('idCardLanding').features.has(Feature.GO_DIGITAL_EXPERIENCE);
  const { goDigital } = idCardRpc.useProcedures().profile.v1;
  return useQuery({ ...goDigital.queryOptions({ preferenceCode }), enabled: isOffered }).data;
}

/** Offers cards without paper to a member who still gets them printed. */
export function useGoDigital() {
  const { content } = useIdCardComponentContext('idCardLanding');
  const { acceptGoDigital } = idCardRpc.useProcedures().profile.v1;
  const { addAlert } = useAlertContext();
  const [isOpen, setIsOpen] = useState(false);
  // Undefined until an answer has come, or if the feature is off. `shouldShowCard` compares with
  // false strictly, so the offer stays hidden in those cases.
  const data = useGoDigitalPreference();
  const { mutateAsync } = useMutation(acceptGoDigital.mutationOptions());

  return {
    accept: async (request: GoDigitalRequest) => {
      // A failure rejects to the caller of `accept`, and the success alert is then not added.
      await mutateAsync(request);
      addAlert({ content: content.goDigitalSuccessAlert, id: 'goDigitalSuccess', type: 'success' });
    },
    emailAvailable: data?.emailAvailable ?? false,
    isOpen,
    preferences: preferenceCode,
    setIsOpen,
    shouldShowCard: data?.accepted === false,
  };
}
