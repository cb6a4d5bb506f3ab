/*
 * Draws the actions offered for the active card as a row or column of icon buttons. Which actions
 * there are, and what a press does, is settled in useFloatingActionButtons.
 */
import { useWindowDimensions, View } from 'react-native';

import { renderIcon, Text, Touchable } from '@ui';

import { useFloatingActionButtons } from './useFloatingActionButtons';

/** With larger text, three labels no longer fit side by side. */
const MAX_ROW_FONT_SCALE = 1.15;

export function FloatingActionButtons() {
  const { actions, content, getIcon, styles } = useFloatingActionButtons();

  // The comparison is strict: 1.0 gives a row, 1.15 already a column. As a hook, it must run
  // before the early return.
  const hasRoom = useWindowDimensions().fontScale < MAX_ROW_FONT_SCALE;
  if (actions.length === 0) return null;

  return (
    <View style={hasRoom ? styles.row : styles.column}>
      {actions.map(({ icon, name, onPress }) => (
        <Touchable
          key={name}
          aria-label={content.idCard.actions[name]}
          onPress={onPress}
          style={[styles.action, hasRoom && styles.beside]}
          testID={`idCard.action.${name}`}
        >
          {renderIcon(getIcon(icon), styles.icon)}
          <Text bodySmall bold style={styles.label}>
            {content.idCard.actions[name]}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}
