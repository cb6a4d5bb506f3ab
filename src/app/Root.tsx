import { GestureHandlerRootView } from 'react-native-gesture-handler';

export function Root() {
  return <GestureHandlerRootView />;
}
