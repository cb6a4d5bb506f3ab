/*
 * Draws a pressable card with a leaf badge, a header with a description, and a chevron. The whole
 * card is one link, so a press anywhere on it calls `onPress`.
 */
import Leaf from 'lucide-react-native/icons/leaf';
import { StyleSheet, View } from 'react-native';

import { createIcon } from '../../icons/createIcon';
import { ChevronRightIcon } from '../../icons/drawings';
import { centered, round, spacing, square } from '../../theming/metrics';
import { fendraColors } from '../../theming/palette';
import { Card } from '../Card/Card';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

interface GoDigitalCardProps {
  description: string;
  header: string;
  onPress: () => void;
}

// Going paperless is green in every brand.
const PALE_GREEN = '#E4FFF0';
/**
 * Fills both the badge and the chevron.
 */
const DARK_GREEN = '#107d09';

/**
 * Created once, outside the component. A new component type on each render would make React mount
 * the icon again every time.
 */
const LeafIcon = createIcon(Leaf);

export function GoDigitalCard({ description, header, onPress }: GoDigitalCardProps) {
  return (
    <Touchable onPress={onPress} role="link" testID="commonUI.goDigitalCard">
      <Card styles={cardStyles}>
        <View style={styles.badge}>
          <LeafIcon fill={fendraColors.WHITE} style={square(28)} />
        </View>
        <View style={styles.text}>
          <Text h5>{header}</Text>
          <Text bodySmall>{description}</Text>
        </View>
        <ChevronRightIcon fill={DARK_GREEN} style={square(20)} />
      </Card>
    </Touchable>
  );
}

const cardStyles = { container: { alignItems: 'center', backgroundColor: PALE_GREEN, flexDirection: 'row' } } as const;

/**
 * `flex: 1` gives the text the width left between badge and chevron, so long text wraps and the
 * chevron stays at the end.
 */
const styles = StyleSheet.create({
  badge: { ...round(52), ...centered, backgroundColor: DARK_GREEN },
  text: { flex: 1, marginHorizontal: spacing.u10, rowGap: spacing.u5 },
});
