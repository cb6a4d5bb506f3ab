import { StyleSheet, View } from 'react-native';

import { useColorScheme } from '../theming/TavrinComponents';

/** Keeps white text legible on any picture. */
export function Tint() {
  const { overlay } = useColorScheme().illustrationCard;
  return <View style={[StyleSheet.absoluteFill, { backgroundColor: overlay }]} />;
}
