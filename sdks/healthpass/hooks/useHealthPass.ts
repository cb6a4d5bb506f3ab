/*
 * Loads the selected member's pass into the shared state whenever needsRefresh is true, and
 * returns a view of that state. Setting the flag starts a load, and either outcome clears it.
 */
import { useEffect } from 'react';

import { useHealthPassContext } from '../HealthPassContext';

/** The selected member's pass, loaded whenever the state asks for a refresh. */
export function useHealthPass() {
  const { healthPassService, logger, setState, state } = useHealthPassContext();
  const {
    hasLoadFailed,
    healthPass,
    needsRefresh,
    selectedMember: { userId },
  } = state;

  useEffect(() => {
    if (!needsRefresh) return undefined;
    let isCurrent = true;
    healthPassService.getCovid19HealthPass(userId).then(
      (pass) => {
        // Drops an answer that arrives after a change of member or an unmount, so one member's
        // pass can't land under another.
        if (!isCurrent) return;
        setState({
          hasLoadFailed: false,
          healthPass: pass,
          isHealthPassVisible: pass?.verified !== false,
          needsRefresh: false,
        });
      },
      (error: unknown) => {
        if (!isCurrent) return;
        logger.error('Failed to load the health pass', { error, remote: true });
        // The update leaves healthPass out, so a failed refresh doesn't itself clear the pass.
        setState({ hasLoadFailed: true, needsRefresh: false });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [healthPassService, logger, needsRefresh, setState, userId]);

  return {
    hasLoadFailed: hasLoadFailed && !needsRefresh,
    healthPass,
    isLoading: needsRefresh,
    refresh: () => setState({ needsRefresh: true }),
  };
}
