import { useEffect, useEffectEvent, useState } from 'react';

import { appendQuery } from '@core/utils';

import { IncentivesFeatures } from '../../contract';
import { useIncentivesContext } from '../../IncentivesContext';
import { AREAS, useIncentivesRoute } from '../../utils/areas';
import { handOver, type HandOverOutcome } from './handOver';

export function useIncentivesScreen(groupId: string | undefined) {
  const { content, features, incentivesService, language, logger, state } = useIncentivesContext();
  const { area, loadActiveChallenges } = useIncentivesRoute();
  const isComingSoon = features.isEnabled(AREAS[area].comingSoon);
  const isRepresentative = state.memberContext.emulation !== undefined;
  const [showTryAgain, setShowTryAgain] = useState(false);
  const [outcome, setOutcome] = useState<HandOverOutcome>();

  const start = useEffectEvent((signal: AbortSignal) =>
    handOver({
      audit(event) {
        if (!features.isEnabled(IncentivesFeatures.INCENTIVE_AUDIT_EVENT)) return;
        void incentivesService.updateIncentiveAudit({ ...event, sourceType: 'MOBILE' });
      },
      getToken: () => incentivesService.getIncentiveToken(groupId, state.environment),
      logger,
      signal,
    }),
  );

  useEffect(() => {
    if (isComingSoon || isRepresentative) return undefined;
    const controller = new AbortController();
    void start(controller.signal).then((result) => result && setOutcome(result));
    return () => {
      controller.abort();
      setOutcome(undefined);
    };
  }, [groupId, isComingSoon, isRepresentative, showTryAgain]);

  const redirectionUrl = appendQuery(AREAS[area].vendorPath, [
    ['lang', language.toLowerCase()],
    ['active', loadActiveChallenges || undefined],
  ]);

  return {
    comingSoonContent: isComingSoon ? content.comingSoon[area] : undefined,
    onTryAgain: showTryAgain ? undefined : () => setShowTryAgain(true),
    outcome: isRepresentative ? ('representative' as const) : outcome,
    rewards: { label: content.planSelection.header[area], logLevel: __DEV__ ? 'debug' : 'error', path: redirectionUrl },
  };
}
