import { useNavigation, usePreventRemove } from '@react-navigation/native';

const BACK = ['GO_BACK', 'POP'];

/** Gives the screen around it a Back of its own, or none. Tabs, links and the ends of flows lead away as ever. */
export function useOwnBack(when: boolean, onBack?: () => void): void {
  // Not a feature's own navigation, which leads nowhere from beneath another screen.
  const navigation = useNavigation();
  usePreventRemove(when, ({ data: { action } }) => {
    if (BACK.includes(action.type)) onBack?.();
    else navigation.dispatch(action);
  });
}
