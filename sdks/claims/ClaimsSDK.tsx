/*
 * Provides its children, or ClaimsNavigator when it gets none, with one context value: the SDK
 * context, the two services and a check on the claim form. The context is made first, since
 * useSDKServices needs it.
 */
import { type ReactNode, useCallback, useLayoutEffect, useMemo, useRef } from 'react';

import type { LongForm } from '@core/forms';
import { useSDKContext, useSDKServices } from '@core/sdk';

import { ClaimsContextProvider, type ClaimsSDKConfig } from './ClaimsContext';
import { ClaimsNavigator } from './ClaimsNavigator';
import { defaultContent } from './content';
import { ClaimsFeatures } from './contract';
import { getIllustration } from './illustrations';
import { initialClaimsState } from './state';
import { defaultStyles } from './styles';

export function ClaimsSDK({ config, children }: { config: ClaimsSDKConfig; children?: ReactNode }) {
  const sdkContext = useSDKContext(config, {
    content: defaultContent,
    featureNames: ClaimsFeatures,
    getIllustration,
    initialState: initialClaimsState(config.appState),
    styles: defaultStyles,
    syncState: config.appState,
  });
  const { claims: claimsService, payments: paymentsService } = useSDKServices(sdkContext, config);
  const { form } = sdkContext.state;
  const formInProgress = useRef(form);
  useLayoutEffect(() => void (formInProgress.current = form), [form]);
  // Reads the ref, so even a callback kept from an earlier render compares with the form of the
  // latest commit. Work that awaited an answer gets false once another form has taken its place.
  const isInProgress = useCallback((wanted: LongForm) => wanted === formInProgress.current, []);
  const value = useMemo(
    () => ({ ...sdkContext, claimsService, isInProgress, paymentsService }),
    [claimsService, isInProgress, paymentsService, sdkContext],
  );

  return <ClaimsContextProvider value={value}>{children ?? <ClaimsNavigator />}</ClaimsContextProvider>;
}
