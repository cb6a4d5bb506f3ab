import { useEffect } from 'react';
import { View } from 'react-native';

import { Text, type TextProps } from '../Text/Text';
import { useCardContext } from './CardContext';

/**
 * The title of a pressable card is its button. The card itself must not be one, or a screen reader could not reach the
 * buttons inside it.
 */
export function CardTitle({ heading, style, ...props }: TextProps) {
  const { onPress, onTitle } = useCardContext();
  useEffect(() => {
    onTitle?.(true);
    return () => onTitle?.(false);
  }, [onTitle]);

  if (!onPress) return <Text heading={heading} style={style} variant="titleMedium" {...props} />;
  return (
    <View aria-level={heading} role={heading ? 'heading' : undefined} style={style}>
      <Text onPress={onPress} role="button" variant="titleMedium" {...props} />
    </View>
  );
}
