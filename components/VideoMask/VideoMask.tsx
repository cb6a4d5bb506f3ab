import { StyleSheet, View } from 'react-native';

import { Touchable, type Overrides } from '@ui';

import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';

interface VideoMaskProps {
  /** Of the covered picture. */
  height: number;
  onPress?: () => void;
  styles?: Overrides<StyleTree['videoMask']>;
}

const selectSheet = (tree: StyleTree) => tree.videoMask;

/** Darkens a video's picture, with a play button in its middle. */
export function VideoMask({ height, onPress, styles: overrides }: VideoMaskProps) {
  const styles = useStyles(selectSheet, overrides);
  const texts = useTexts();
  return (
    <View style={[styles.maskContainer, layout.mask, { height }]}>
      <Touchable accessibilityLabel={texts.play} onPress={onPress} style={styles.playIconContainer}>
        <View style={styles.playIconTriangle} />
      </Touchable>
    </View>
  );
}

// A press beside the button reaches what the mask lies on.
const layout = StyleSheet.create({ mask: { justifyContent: 'center', pointerEvents: 'box-none' } });
