import { useState } from 'react';

import { useFocus } from '@core/hooks';
import { AppUrl, type MessageCenter } from '@core/models';

import { Screen } from '../../contract';
import { useMessageCenterContext } from '../../MessageCenterContext';

export function useGrievancesAppealsSuccess() {
  const { navigation, navigationHandler, setState, state } = useMessageCenterContext();
  const [requestType, setRequestType] = useState<MessageCenter.GrievancesAppealsType>();
  const [isVisible, setIsVisible] = useState(false);
  const pending = state.grievancesAppealsSuccessType;

  useFocus(
    () => {
      if (!pending) return;
      setRequestType(pending);
      setIsVisible(true);
      // Taken over, so that a request is confirmed once.
      setState({ grievancesAppealsSuccessType: undefined });
    },
    undefined,
    [pending],
  );

  return {
    isVisible,
    onCloseDrawerPress: () => setIsVisible(false),
    onContactUsPress() {
      setIsVisible(false);
      navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
    },
    onSubmitAnotherPress() {
      setIsVisible(false);
      navigation.navigate(Screen.GRIEVANCE_APPEAL_OVERVIEW, { requestType });
    },
    requestType,
  };
}
