/*
 * Renders a card that is one single touch target: a picture, a title with an optional subtitle,
 * and an icon at the end. The size of the user's text picks between two layouts. Normally the
 * picture shows and the text is limited in lines; with large text the picture goes and the limits
 * go with it.
 */
import { isValidElement, type ReactElement } from 'react';
import { Image, View, type ImageSourcePropType } from 'react-native';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Card } from '../Card/Card';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

interface ImageLinkProps {
  /**
   * Read out in place of the title and subtitle, so it has to say what they say.
   */
  accessibilityLabel?: string;
  accessibilityRole?: 'button' | 'link';
  /**
   * An element is rendered as it is and must size itself; anything else becomes the source of an
   * `Image`. With neither, the picture's box still takes up its space.
   */
  image?: ImageSourcePropType | ReactElement;
  onPress?: () => void;
  /**
   * Replaces the sheet's `RightIcon`, and is still drawn in the style `rightIcon`.
   */
  rightIcon?: IconSource;
  styles?: StyleOverrides<'imageLink'>;
  subtitle?: string;
  /**
   * Goes on the outer view; the touchable inside has a fixed ID of its own.
   */
  testID?: string;
  title: string;
}

/**
 * Narrows the type in both branches, so that `Image` is left with sources only.
 */
const isElement = (image: ImageLinkProps['image']): image is ReactElement => isValidElement(image);

export function ImageLink({
  accessibilityLabel,
  accessibilityRole = 'link',
  image,
  onPress,
  rightIcon,
  styles: overrides,
  subtitle,
  testID,
  title,
}: ImageLinkProps) {
  const styles = useStyles('imageLink', overrides);
  // Beside a picture, large text would break its words.
  const hasRoomForImage = !useHasLargeText();
  // Without a picture the text is never cut off, since two names that are can look the same.
  const wholeText = hasRoomForImage ? undefined : { numberOfLines: undefined };
  // `wholeText` is spread last so that its undefined replaces the sheet's limits of 2 and 3 lines.
  // Without the key those limits would stay. When the picture shows, `wholeText` is itself
  // undefined and the spread adds nothing.
  return (
    <View style={styles.container} testID={testID}>
      <Card styles={styles.card}>
        <Touchable
          aria-label={accessibilityLabel}
          onPress={onPress}
          role={accessibilityRole}
          style={styles.contentContainer}
          testID="ImageLink.header"
        >
          {hasRoomForImage && (
            <View aria-hidden style={styles.imageContainer}>
              {isElement(image) ? (
                image
              ) : (
                <Image accessibilityIgnoresInvertColors source={image} style={styles.image} />
              )}
            </View>
          )}
          <View style={styles.textContainer}>
            <Text h5 styles={{ ...styles.titleText, ...wholeText }}>
              {title}
            </Text>
            {subtitle ? (
              <Text bodySmall styles={{ ...styles.subtitleText, ...wholeText }}>
                {subtitle}
              </Text>
            ) : null}
          </View>
          {renderIcon(rightIcon ?? styles.RightIcon, styles.rightIcon)}
        </Touchable>
      </Card>
    </View>
  );
}
