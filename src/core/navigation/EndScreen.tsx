import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

/** Takes the screen that it stands in out of the stack once another has opened above it while the member was elsewhere. */
export function EndScreen(): null {
  const navigation = useNavigation();
  const { key } = useRoute();

  useEffect(() => {
    let wasLeft = false;
    const isOnTop = () => navigation.getState()?.routes.at(-1)?.key === key;
    const subscriptions = [
      navigation.addListener('focus', () => void (wasLeft = false)),
      // What was pressed here may cover it, and leads back to it.
      navigation.addListener('blur', () => void (wasLeft = isOnTop())),
      navigation.addListener('state', () => {
        if (!wasLeft || isOnTop()) return;
        navigation.dispatch((state) => {
          const routes = state.routes.filter((route) => route.key !== key);
          return CommonActions.reset({ ...state, index: routes.length - 1, routes });
        });
      }),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [key, navigation]);

  return null;
}
