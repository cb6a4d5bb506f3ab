/*
 * Draws a phone with a card across it and a tick in a round badge, hidden from screen readers as
 * mere decoration. The caller sets the height, and the width follows from the 127 by 84 view box:
 * a height of 168 gives 254.
 */
import { useMicroappTheme } from '@microapps/ui';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A card on a phone that keeps it. */
export function OfflineCardIllustration({ height, testID }: { height: number; testID: string }) {
  const { colors } = useMicroappTheme().theme;
  // The paper is white in every theme, while the other colors follow the theme.
  const [dark, light, paper] = [colors['Schemes/On Surface'], colors['Schemes/Outline Variant'], '#FFFFFF'];
  return (
    <Svg aria-hidden height={height} testID={testID} viewBox="0 0 127 84" width={Math.round((height * 127) / 84)}>
      <Rect fill={light} height={76} opacity={0.4} rx={38} width={127} y={4} />
      <Rect fill={paper} height={68} rx={7} stroke={dark} strokeWidth={2} width={38} x={44.5} y={8} />
      <Rect fill={colors['Schemes/Primary']} height={32} rx={4} width={52} x={37.5} y={24} />
      <Circle cx={49} cy={38} fill={paper} r={5} />
      <Path d="M59 35h22M59 41h14M44 49h38" stroke={paper} strokeLinecap="round" strokeWidth={2.5} />
      <Circle cx={88} cy={58} fill={dark} r={10} />
      <Path d="m83.5 58 3 3 6-6" fill="none" stroke={paper} strokeLinecap="round" strokeWidth={2} />
    </Svg>
  );
}
