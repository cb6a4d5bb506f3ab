/*
 * Draws the badge that adds an ID card to the wallet: a small picture of cards in a pocket, next
 * to a label. The press goes straight to the caller. The picture is hidden from screen readers,
 * since the badge carries its own label with the patient's name.
 */
import { Text } from '@microapps/ui';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { Pressable } from '@platform/pressable';

import { useIdCardComponentContext } from '../useIdCardComponentContext';

/**
 * Drawn in this order, each 4 units lower and over the one before, so the tops at 0, 4 and 8 stay
 * visible above the pocket at 12. The colours are also the React keys, so no two may be equal.
 */
const CARDS = ['#5AA9E6', '#F7C948', '#F26B5B'];
const BLACK = '#16202C';

interface AddToWalletProps {
  onPress: () => void;
  patientName: string;
  testID: string;
}

/** Adds a card to the phone's wallet. */
export function AddToWallet({ onPress, patientName, testID }: AddToWalletProps) {
  const { content } = useIdCardComponentContext('addToWallet');
  return (
    <Pressable
      aria-label={`${content.accessibilityLabel}: ${patientName}`}
      onPress={onPress}
      role="button"
      style={styles.badge}
      testID={testID}
    >
      <Svg aria-hidden height={24} viewBox="0 0 30 24" width={30}>
        {CARDS.map((fill, index) => (
          <Rect key={fill} fill={fill} height={12} rx={3} width={30} y={index * 4} />
        ))}
        <Path d="M0 12h9q6 6 12 0h9v9a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3z" fill="#E4E1D8" />
      </Svg>
      <View style={styles.text}>
        <Text style={styles.label} variant="labelLarge">
          {content.label}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: BLACK,
    borderRadius: 8,
    flexDirection: 'row',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  label: { color: '#FFFFFF' },
  text: { flexShrink: 1 },
});
