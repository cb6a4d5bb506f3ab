import { useClaimsContext } from '../../ClaimsContext';
import type { OnlineClaimFormValues } from '../../contract';

/** What every step of the older wizard needs. Its answers gather in the form values and are sent at the end. */
export function useWizard() {
  const context = useClaimsContext();
  const { content, setState, state } = context;
  return {
    ...context,
    nextButton: (isEnabled: boolean, onPress: () => unknown) => [
      { disabled: !isEnabled, onPress: () => void onPress(), title: content.claimForm.next },
    ],
    save: (answers: OnlineClaimFormValues) =>
      setState(({ onlineClaimFormValues }) => ({ onlineClaimFormValues: { ...onlineClaimFormValues, ...answers } })),
    values: state.onlineClaimFormValues,
  };
}
