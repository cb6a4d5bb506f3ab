/*
 * Draws a colored layer that fills its parent, with an optional picture cropped to cover it. The
 * layer is positioned absolutely, so the header's other content decides the height, and screen
 * readers pass it by.
 */
import { Image, View, type ImageSourcePropType } from 'react-native';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';

interface InternalScreenHeaderProps {
  source?: ImageSourcePropType;
  styles?: StyleOverrides<'internalScreenHeader'>;
}

/** The background of an inner screen's header. */
export function InternalScreenHeader({ source, styles: overrides }: InternalScreenHeaderProps) {
  const styles = useStyles('internalScreenHeader', overrides);
  return (
    <View aria-hidden style={styles.container}>
      {source ? <Image resizeMode="cover" source={source} style={styles.image} /> : null}
    </View>
  );
}
