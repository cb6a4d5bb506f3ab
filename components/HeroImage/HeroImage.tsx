/*
 * Draws a page top: a picture behind a header row with back arrow and title, and the children
 * below that row. The picture is moved up by the top safe area inset and the box is made shorter
 * by the same amount, so both end on the same line.
 */
import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { useInsets } from '@platform/safeArea';
import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { centered } from '../theming/shapes';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy } from '../Typography/Typography';

interface HeroImageProps {
  children?: ReactNode;
  headerText?: string;
  image: ImageSourcePropType;
  /**
   * Called by the back arrow, which is drawn even when this is left out.
   */
  onPressHeaderIcon?: () => void;
  styleOverrides?: Overrides<StyleTree['heroImage']>;
}

const selectSheet = (tree: StyleTree) => tree.heroImage;

/** A page top whose picture reaches up under the status bar. It ends where the picture ends. */
export function HeroImage({ children, headerText, image, onPressHeaderIcon, styleOverrides }: HeroImageProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  // Negative, as the picture moves up: an inset of 47 gives -47.
  const shift = -useInsets().top;
  // With a picture 800 high and an inset of 47, the box is 753 high and the picture runs from -47
  // to 753. An override of the height has to be a plain number, because a percentage would become
  // NaN here.
  const height = Number(styles.imageBackgroundImageStyle.height) + shift;

  return (
    <View style={[styles.rootContainer, { height }]}>
      <ImageBackground
        imageStyle={[styles.imageBackgroundImageStyle, { top: shift }]}
        source={image}
        style={[styles.imageBackgroundStyle, { height }]}
      >
        <View style={styles.headerContainer}>
          <View style={styles.headerContainerLeft}>
            <Touchable accessibilityLabel={texts.back} onPress={onPressHeaderIcon} style={layout.back}>
              <Icon name={IconNames.LEFT_ARROW} style={styles.headerIcon} />
            </Touchable>
          </View>
          <View style={styles.headerContainerCenter}>
            <BodyCopy
              accessibilityLabel={headerText}
              accessibilityRole="header"
              styleOverrides={{ bodyCopy: styles.headerText }}
            >
              {headerText}
            </BodyCopy>
          </View>
          {/* As wide as the arrow, which keeps the title in the middle. */}
          <View style={[styles.headerContainerRight, layout.back]} />
        </View>
        <View style={layout.content}>{children}</View>
      </ImageBackground>
    </View>
  );
}

/**
 * `back` sizes both the arrow and the empty view opposite, so their widths cannot drift apart.
 */
const layout = StyleSheet.create({ back: { ...centered, height: 44, width: 44 }, content: { flex: 1 } });
