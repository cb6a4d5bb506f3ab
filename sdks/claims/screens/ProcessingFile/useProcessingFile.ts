/*
 * Waits until the draft of the submission named in the route has been read, and puts it into the
 * claims state. The state is filled before the status turns to "read", so a press on "Next" after
 * that finds the draft there. A timer of its own decides when the drawer for slow readings may
 * show; it does not end the polling.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useEffectAsync } from '@core/hooks';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { CLAIMS_TAGS, type ClaimsParamList, type Screen } from '../../contract';
import { reviewRoute, useDraftRouting } from '../../hooks/useDraftRouting';
import { useIsTestKitFlow } from '../../hooks/useTestKitCheck';
import { waitForDraft } from './waitForDraft';

/** After this long the member is told that there is no need to wait. */
const USUAL_READING_TIME = 45_000;

export function useProcessingFile() {
  const { claimsService, logger, metrics, setState, state } = useClaimsContextOnly();
  const { submissionId } =
    useRoute<RouteProp<ClaimsParamList, Screen.ONLINE_CLAIM_SUBMISSION_PROCESSING_FILE>>().params;
  const [status, setStatus] = useState<'failed' | 'read' | 'reading'>(
    // Reading again would undo the member's corrections.
    state.claimDraft.submissionId === submissionId ? 'read' : 'reading',
  );
  const [isSlow, setIsSlow] = useState(false);
  const route = useDraftRouting();
  const isTestKitFlow = useIsTestKitFlow();
  const { submittedAt } = state;

  useEffectAsync(
    useCallback(
      async (signal: AbortSignal) => {
        // The status is a dependency of the callback, so the callback changes when reading ends.
        // This check keeps the new one from polling again, after a failure too.
        if (status !== 'reading') return;
        try {
          const claimDraft = await waitForDraft(() => claimsService.getClaimDraft(submissionId), signal);
          // Once aborted, waitForDraft gives undefined, and neither the state nor the status may
          // change then.
          if (!claimDraft) return;
          setState({ claimDraft });
          setStatus('read');
        } catch (error) {
          logger.warn('error in claim file processing', { error, remote: true });
          setStatus('failed');
        }
      },
      [claimsService, logger, setState, status, submissionId],
    ),
  );

  useEffect(() => {
    // The wait counts from the submission, not from opening the screen: 30 s after it the timer
    // runs for 15 s more, after 60 s it fires at once. Without a submission time it runs the full
    // 45 s.
    const waited = submittedAt ? Date.now() - submittedAt : 0;
    const timer = setTimeout(() => setIsSlow(true), Math.max(0, USUAL_READING_TIME - waited));
    return () => clearTimeout(timer);
  }, [submittedAt]);

  return {
    drawer: {
      isExtendedProcessingDrawerVisible: isSlow && status === 'reading',
      onRequestClose: () => setIsSlow(false),
    },
    onNextPress(this: void) {
      metrics.trackAction(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.PROCESSING_NEXT);
      route(state.claimDraft, reviewRoute(isTestKitFlow))?.();
    },
    status,
  };
}
