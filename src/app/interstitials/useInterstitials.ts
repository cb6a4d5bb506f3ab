import { useCallback, useMemo, useState } from 'react';

import { type InterstitialFrame, InterstitialScreenKeys } from '@core/navigation';

import { ONE_TAVRIN_ANALYTICS } from '../analytics/tags';
import type { Interstitial } from '../features/types';
import { useAnswers } from '../session/useAnswers';
import { useTavrinContext } from '../state';

const { ACTIONS } = ONE_TAVRIN_ANALYTICS;

const INTERSTITIAL_ANALYTICS_ACTION_DISMISS: Partial<Record<InterstitialScreenKeys, string>> = {
  [InterstitialScreenKeys.BIOMETRIC_INTERSTITIAL]: ACTIONS.BIOMETRICS_CLOSE_ICON,
  [InterstitialScreenKeys.LERD_INTERSTITIAL]: ACTIONS.LERD_CLOSE_ICON,
  [InterstitialScreenKeys.ORGAN_DONOR_REGISTRY_INTERSTITIAL]: ACTIONS.REGISTRATION_ACCOUNT_ORGAN_DONOR_SKIP_QUESTION,
};

export function useInterstitials() {
  const { businessContext, content } = useTavrinContext();
  // In the order in which they fell due, so that a late one never replaces the one being read.
  const [due, setDue] = useState<Interstitial[]>([]);
  const [done, finish] = useAnswers();
  const [closeLabels, setCloseLabels] = useState<Partial<Record<InterstitialScreenKeys, string>>>({});
  const [hasOwnHeader, setHasOwnHeader] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const current = due.find(({ key }) => !done.includes(key));
  const key = current?.key;

  const frame = useMemo(
    (): InterstitialFrame => ({
      currentScreenName: key,
      onNextOrDismiss: finish,
      setCloseButtonAccessibilityLabel: (label) => {
        if (key) setCloseLabels((labels) => (labels[key] === label ? labels : { ...labels, [key]: label }));
      },
      setHasOwnHeader,
      setIsBusy,
    }),
    [finish, key],
  );

  return {
    closeLabel: (key && closeLabels[key]) ?? content.interstitials.close,
    current,
    frame,
    hasOwnHeader,
    onClose() {
      if (!key || isBusy) return;
      const tag = INTERSTITIAL_ANALYTICS_ACTION_DISMISS[key];
      if (tag) businessContext.metrics.trackAction(tag);
      frame.onNextOrDismiss(key);
    },
    onDue: useCallback((row: Interstitial) => setDue((rows) => (rows.includes(row) ? rows : [...rows, row])), []),
  };
}
