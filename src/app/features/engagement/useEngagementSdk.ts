import { TavrinComponents } from '@components';
import { useCallback, useEffect, useState } from 'react';

import { useEffectAsync, useRequiredContext } from '@core/hooks';
import { watchMember } from '@core/lifecycle';
import { FeatureSet } from '@core/models';
import { useSameRecord } from '@core/sdk';
import { consoleLog, retry } from '@core/utils';
import { EngagementSDK } from '@sdks/engagement';
import { MyHealthDashboardContext } from '@sdks/myhealthdashboard';

import type { BusinessContext } from '../../business';
import { useTavrinContext } from '../../state';
import { type EngagementInput, getEngagementConfig } from './getEngagementConfig';
import { startState } from './startState';

function engagementInitializer(input: EngagementInput): boolean {
  try {
    TavrinComponents.initialize({ colorOverrides: {} });
    EngagementSDK.initialize(getEngagementConfig(input));
    return true;
  } catch (error) {
    // An account that the wellness services do not know yet is none of the app's errors. The member is told.
    consoleLog.warn('failed to start engagement', error);
    return false;
  }
}

function updateEngagement(input: EngagementInput): void {
  try {
    EngagementSDK.instance?.updateConfig(getEngagementConfig(input));
  } catch (error) {
    input.businessContext.logger.error('failed to update engagement', { error });
  }
}

/** Flags that the back end takes too long to work out at login. Until they come the area runs with the others. */
function useClinicalFeatures(businessContext: BusinessContext): ReadonlySet<string> | undefined {
  const [features, setFeatures] = useState<ReadonlySet<string>>();
  const load = useCallback(
    async (signal: AbortSignal) => {
      const enabled = await retry({ maxAttempts: 5, delay: 1000, exponential: true, signal }, () =>
        businessContext.getEnabledLazyFeatures(FeatureSet.CLINICAL),
      ).catch(() => undefined);
      if (enabled?.size && !signal.aborted) setFeatures(enabled);
    },
    [businessContext],
  );
  useEffectAsync(load);
  return features;
}

/** Starts the wellness area for the member, and hands it every later change of language, texts, flags or member. */
export function useEngagementSdk(): void {
  const { appState, businessContext, content, navigationHandler } = useTavrinContext();
  const { questionnaireService } = useRequiredContext(
    MyHealthDashboardContext,
    'useEngagementSdk requires MyHealthDashboardContext',
  );
  const [hasLeft] = useState(watchMember);
  const input = useSameRecord<EngagementInput>({
    appLanguage: appState.appLanguage,
    businessContext,
    clinicalFeatures: useClinicalFeatures(businessContext),
    content: content.engagement,
    enabledFeatures: businessContext.enabledFeatures,
    memberContext: appState.memberContext,
    mockMode: appState.mockMode,
    navigationHandler,
    questionnaireService,
  });

  useEffect(() => {
    if (!input.memberContext.profile?.primaryId || hasLeft()) return;
    if (startState.getValue() !== 'started') {
      startState.next(engagementInitializer(input) ? 'started' : 'failed');
      return;
    }
    // Not while the screens are being drawn. An update that a newer one overtakes, or its member's leaving, is dropped.
    const frame = requestAnimationFrame(() => {
      if (!hasLeft()) updateEngagement(input);
    });
    return () => cancelAnimationFrame(frame);
  }, [hasLeft, input]);
}
