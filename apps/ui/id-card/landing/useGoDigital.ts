import type { GoDigitalRequest } from '@microapps/ui';
import { GoDigitalPreferenceType } from '@models/lib/common';
import { Feature } from '@models/lib/idcard';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useAlertContext } from '../page/AlertContext';
import { idCardRpc } from '../rpc';
import { useIdCardComponentContext } from '../useIdCardComponentContext';

const preferenceCode = [GoDigitalPreferenceType.IdCard];

/** Offers cards without paper to a member who still gets them printed. */
export function useGoDigital() {
  const { content, features } = useIdCardComponentContext('idCardLanding');
  const { acceptGoDigital, goDigital } = idCardRpc.useProcedures().profile.v1;
  const { addAlert } = useAlertContext();
  const [isOpen, setIsOpen] = useState(false);

  const isOffered = features.has(Feature.GO_DIGITAL_EXPERIENCE);
  const { data } = useQuery({ ...goDigital.queryOptions({ preferenceCode }), enabled: isOffered });
  const { mutateAsync } = useMutation(acceptGoDigital.mutationOptions());

  return {
    accept: async (request: GoDigitalRequest) => {
      await mutateAsync(request);
      addAlert({ content: content.goDigitalSuccessAlert, id: 'goDigitalSuccess', type: 'success' });
    },
    emailAvailable: data?.emailAvailable ?? false,
    isOpen,
    preferences: preferenceCode,
    setIsOpen,
    shouldShowCard: isOffered && data?.accepted === false,
  };
}
