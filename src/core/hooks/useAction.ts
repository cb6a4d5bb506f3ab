import { useRef, useState } from 'react';

import { whileUnderWay } from '../device/underWay';

interface ActionState {
  /** Why the last run failed, until the next one starts or `dismissError` is called. */
  error?: unknown;
  loading: boolean;
}

/**
 * What a press sets off, as a rule a write, with its busy and its failed state:
 *
 *     const save = useAction(async (address: Address) => {
 *       await profileService.updateAddress(address);
 *       navigation.goBack();
 *     });
 *     <Button loading={save.loading} onPress={() => void save.run(address)} title={content.save} />
 *
 * A second press can arrive before its button is drawn as busy, and is dropped. `run` never rejects, and tells whether
 * the action went through. `onFailure` can offer to run it once more.
 */
export function useAction<A extends unknown[]>(
  action: (...args: A) => Promise<unknown>,
  onFailure?: (error: unknown, retry: () => void) => void,
) {
  const [state, setState] = useState<ActionState>({ loading: false });
  const isRunning = useRef(false);

  async function run(...args: A): Promise<boolean> {
    if (isRunning.current) return false;
    isRunning.current = true;
    setState({ loading: true });
    try {
      await whileUnderWay(() => action(...args));
      setState({ loading: false });
      return true;
    } catch (error) {
      setState({ error: error ?? new Error('Failed without a reason'), loading: false });
      onFailure?.(error, () => void run(...args));
      return false;
    } finally {
      isRunning.current = false;
    }
  }

  return { ...state, dismissError: () => setState(({ loading }) => ({ loading })), run };
}
