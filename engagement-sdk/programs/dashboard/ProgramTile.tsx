/*
 * Draws one program as a pressable card with the role of a link. Only the title is certain: a
 * missing or empty picture or description leaves no gap behind. What a press does is left to the
 * caller, so plan and vendor programs share the card.
 */
import { BodyCopy, H5 } from '@components';
import { Image, View } from 'react-native';

import { Touchable } from '@ui';

import { useStyles } from '../../core/hooks';

interface ProgramTileProps {
  description?: string;
  image?: string;
  onPress: () => void;
  title: string;
}

/** A program as a card. */
export function ProgramTile({ description, image, onPress, title }: ProgramTileProps) {
  const styles = useStyles().programs.programTile;
  return (
    <Touchable onPress={onPress} role="link" style={styles.container} testID="programs.tile">
      {image ? <Image aria-hidden source={{ uri: image }} style={styles.image} /> : null}
      <View style={styles.text}>
        <H5>{title}</H5>
        {description ? <BodyCopy styleOverrides={descriptionSize}>{description}</BodyCopy> : null}
      </View>
    </Touchable>
  );
}

const descriptionSize = { bodyCopy: { fontSize: 14, lineHeight: 19 } };
