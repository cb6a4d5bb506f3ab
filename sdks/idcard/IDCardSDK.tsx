/*
 * Assembles the ID card feature from the host's configuration: it creates the context, the service
 * and the loader, then shows the signed-in or the signed-out stack. The order is fixed, as the
 * service is made from the context and the loader needs both.
 */
import { useMemo } from 'react';

import { useSDKContext, useSDKServices } from '@core/sdk';

import { defaultContent } from './content';
import { IDCardFeatures } from './contract';
import { useLoadIdCards } from './hooks/useLoadIdCards';
import { IDCardContextProvider, type IDCardSDKConfig, type IDCardState } from './IDCardContext';
import { IDCardColdNavigator, IDCardNavigator } from './IDCardNavigator';
import { getIdCardIllustration } from './illustrations';
import { defaultStyles } from './styles';
import { getActiveCard } from './utils/selection';

export function IDCardSDK({ config }: { config: IDCardSDKConfig }) {
  const initialState: IDCardState = {
    ...config.appState,
    activeIdCardIndex: 0,
    email: '',
    isIdCardUnavailableModalVisible: false,
    isLoading: true,
    memberIdCards: {},
    primaryId: '',
    selectedMemberId: '',
  };
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: IDCardFeatures,
    getIllustration: getIdCardIllustration,
    initialState,
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { idCard: idCardService } = useSDKServices(sdkContext, config);
  // The service is handed over directly because this component renders the provider and so can't
  // read that context itself.
  const loadIdCards = useLoadIdCards({ ...sdkContext, idCardService });
  // getActiveIDCard closes over the state, so without sdkContext in the dependencies it would
  // answer for an old selection.
  const value = useMemo(
    () => ({ ...sdkContext, getActiveIDCard: () => getActiveCard(sdkContext.state), idCardService, loadIdCards }),
    [idCardService, loadIdCards, sdkContext],
  );

  return (
    <IDCardContextProvider value={value}>
      {config.appState.loggedIn ? <IDCardNavigator /> : <IDCardColdNavigator />}
    </IDCardContextProvider>
  );
}
