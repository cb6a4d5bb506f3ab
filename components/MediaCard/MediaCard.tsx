/*
 * Draws a content card in one of three layouts. The type picks a sheet, and that one sheet styles
 * the texts, the picture and the bookmark alike. The texts and the picture lie in one pressable
 * area; the play mask and the bookmark lie in a second layer of the picture's size, placed over
 * it. The card and the play mask share the same press handler.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { consoleLog } from '@core/utils';
import { system } from '@platform/system';
import { Touchable, type Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { H3, H5, H6 } from '../Typography/Typography';
import { VideoMask } from '../VideoMask/VideoMask';
import { Bookmark, type BookmarkProps } from './Bookmark';
import type { MediaCardSheet } from './mediaCardStyles';
import { Picture } from './Picture';

/**
 * The members are the keys of `selectSheets`, so a new one needs an entry there.
 */
export enum MediaCardType {
  HORIZONTAL,
  SMALL,
  VERTICAL,
}

interface MediaCardProps extends BookmarkProps {
  category?: string;
  hideShadow?: boolean;
  /** For content that cannot be saved. */
  iconHidden?: boolean;
  image?: ImageSourcePropType;
  onPress?: () => void;
  /** The content's type: "video" gets a play button. */
  showMask?: string;
  styleOverrides?: Overrides<MediaCardSheet>;
  title?: string;
  type: MediaCardType;
}

/**
 * One fixed selector for each type, so a card that keeps its type passes the same function to
 * `useStyles` on each render.
 */
const selectSheets = {
  [MediaCardType.HORIZONTAL]: ({ mediaCards }: StyleTree) => mediaCards.horizontal,
  [MediaCardType.SMALL]: ({ mediaCards }: StyleTree) => mediaCards.small,
  [MediaCardType.VERTICAL]: ({ mediaCards }: StyleTree) => mediaCards.vertical,
};

/**
 * Lays out the category over the title, and leaves out whichever is empty. A horizontal card
 * without a bookmark drops its category as well.
 */
function Content({ category, iconHidden, styles, title, type }: MediaCardProps & { styles: MediaCardSheet }) {
  const isHorizontal = type === MediaCardType.HORIZONTAL;
  // Shared by both heading sizes: a vertical card uses the larger H3, the others H5. The constant
  // assertion keeps the role a literal, as the prop's type demands.
  const titleProps = {
    accessibilityLabel: title,
    accessibilityRole: isHorizontal ? 'summary' : 'header',
    accessible: true,
    children: title,
    testID: title,
  } as const;

  return (
    <View style={styles.contentContainer}>
      {category && !(isHorizontal && iconHidden) ? (
        <H6 accessibilityLabel={category} accessible styleOverrides={{ h6: styles.category }} testID={category}>
          {category}
        </H6>
      ) : null}
      {title && type === MediaCardType.VERTICAL ? (
        <H3 {...titleProps} styleOverrides={{ h3: styles.title }} />
      ) : title ? (
        <H5 {...titleProps} styleOverrides={{ h5: styles.title }} />
      ) : null}
    </View>
  );
}

/** An article, a video or a recipe, with a bookmark. */
export function MediaCard(props: MediaCardProps) {
  // The props stay whole besides being taken apart, because `Content` and `Bookmark` get them all
  // by spreading.
  const { hideShadow, iconHidden, image, onPress, showMask, styleOverrides, type } = props;
  const selectSheet = selectSheets[type];
  // Catches a value that got past the type check. The test is on the selector and not on the type,
  // since `HORIZONTAL` is 0 and would fail a test for truth.
  if (!selectSheet) throw new Error(`cannot create media card for type ${String(type)}`);

  const styles = useStyles(selectSheet, styleOverrides);
  const isMissing = type === MediaCardType.VERTICAL && !image;
  // The effect depends on the flag alone, so a missing picture is logged once and not on each
  // render. The card is still drawn, with the placeholder.
  useEffect(() => {
    if (isMissing) consoleLog.debug('Vertical Media Card missing image');
  }, [isMissing]);

  // Made once and placed in one of two spots: before the texts, which puts it on top, or after
  // them, which puts it at the right end of the horizontal row.
  const picture = <Picture image={image} styles={styles} />;
  const isHorizontal = type === MediaCardType.HORIZONTAL;

  // The second layer reuses `imageContainer` for its size and comes after the pressable area, so
  // it paints over the picture. It lets touches through where it is empty, and these still reach
  // the card below.
  return (
    <View style={hideShadow ? styles.rootContainerSuppressShadow : styles.rootContainer}>
      <Touchable
        // On iOS an element hides what it holds, and the texts are to be read one by one.
        accessible={system.isAndroid}
        disabled={!onPress}
        onPress={onPress}
        style={isHorizontal && layout.row}
      >
        {!isHorizontal && picture}
        <Content {...props} styles={styles} />
        {isHorizontal && picture}
      </Touchable>
      {/* Beside the card, not in it: a control inside another could not be reached. */}
      <View style={[styles.imageContainer, layout.overPicture]}>
        {showMask === 'video' && (
          <VideoMask
            height={Number(styles.imageContainer.height)}
            onPress={onPress}
            styles={type === MediaCardType.VERTICAL ? undefined : smallPlayButton}
          />
        )}
        {!iconHidden && (
          <View style={[styles.iconContainer, layout.aboveMask]}>
            <Bookmark {...props} styles={styles} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Passed for the horizontal and small cards; the vertical one leaves the mask its own size. The
 * triangle consists of borders, 14 + 14 = 28 high and 22 wide. Its centre of mass lies a third of
 * the width from the flat side, about 7, while the middle of its box is at 11, so a shift of 4 to
 * the right makes it look centred.
 */
const smallPlayButton = {
  playIconContainer: { height: 50, width: 50 },
  playIconTriangle: {
    borderBottomWidth: 14,
    borderLeftWidth: 22,
    borderTopWidth: 14,
    transform: [{ translateX: 4 }],
  },
};

/**
 * `overPicture` stands after `imageContainer` in the style list, so its transparent ground
 * replaces the placeholder colour that would cover the picture. `aboveMask` lifts the bookmark, so
 * that it can be pressed while the play mask fills the same layer.
 */
const layout = StyleSheet.create({
  aboveMask: { zIndex: 101 },
  overPicture: { backgroundColor: 'transparent', pointerEvents: 'box-none', position: 'absolute', right: 0, top: 0 },
  row: { flexDirection: 'row' },
});
