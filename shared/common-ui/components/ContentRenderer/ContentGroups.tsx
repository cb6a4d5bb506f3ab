/*
 * Draws the blocks that contain other blocks: bullet lists, action groups and pressable cards.
 * Each one passes its children back through renderBlock with the parent's props, replacing the
 * block and usually the styles, so handlers reach any depth. The constants at the top tighten the
 * spacing that the children would have on a page of their own.
 */
import { View } from 'react-native';

import { ContentType, type ContentBlock } from '@core/models';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { applyStyles } from '../../theming/layers';
import { scaled } from '../../theming/metrics';
import { CardLink } from '../CardLink/CardLink';
import { List } from '../List/List';
import { childrenOf, type BlockProps } from './blockProps';

const BUTTON_TYPES = [
  ContentType.BUTTON_EXTERNAL_BROWSER,
  ContentType.BUTTON_IN_APP_NAVIGATION,
  ContentType.BUTTON_PHONE_NUMBER,
];

const flush = { marginBottom: 0 };
/**
 * Used with large text: a basis of the full width makes the row wrap, so the buttons drop below
 * the texts.
 */
const fullRow = { flexBasis: '100%' } as const;
const withinRow = { maxWidth: '100%' } as const;
const tight = { marginBottom: scaled(3) };
// The padding keeps the lines of a link that wraps out of the space that its margins give up.
const listLink = { marginBottom: -scaled(12), paddingVertical: scaled(12) };
/**
 * The list item has its own bottom margin, so the texts inside give up theirs.
 */
const IN_LIST = { bodySmall: flush, caption: flush, linkContainer: listLink, text: flush };
const IN_CARD = { bodySmall: tight, caption: tight, h3: tight, h5: tight, text: tight };

/**
 * The new block must come after the spread, or each child would draw its parent again.
 */
const renderAll = (blocks: ContentBlock[], props: BlockProps) =>
  blocks.map((contentBlock, index) => props.renderBlock(index, { ...props, contentBlock }));

export function BulletGroup(props: BlockProps) {
  const { contentBlock: group, renderBlock, styles } = props;
  return (
    <View style={styles.bulletContainer} testID={group.testID}>
      {childrenOf(group).map((contentBlock, index) => (
        <List index={index} key={index} styles={{ container: styles.bulletItemContainer }} styleType={group.listType}>
          {renderBlock(index, { ...props, contentBlock, styles: applyStyles(styles, IN_LIST) })}
        </List>
      ))}
    </View>
  );
}

/**
 * Sorts the children into texts on the left, buttons on the right and captions below. Order is
 * kept within each set but not between them, so a button written between two texts still ends up
 * beside both.
 */
export function ContentActionGroup(props: BlockProps) {
  const { contentBlock, styles } = props;
  const isStacked = useHasLargeText();
  const children = childrenOf(contentBlock);
  const buttons = children.filter(({ type }) => BUTTON_TYPES.includes(type));
  const captions = children.filter(({ type }) => type === ContentType.CAPTION);
  // Whatever is neither button nor caption lands here, links and images included.
  const texts = children.filter((child) => !buttons.includes(child) && !captions.includes(child));
  const { actionGroupText: text } = styles;
  // Only the row gets these props. Captions are drawn with the original ones and so keep their
  // usual margin.
  const rowProps = {
    ...props,
    inActionGroup: true,
    styles: {
      ...styles,
      bodySmall: text,
      buttonContainer: styles.actionGroupButtonContainer,
      h3: text,
      h5: text,
      linkContainer: {},
      text,
    },
  };

  // The closing rule is always drawn. It needs extra space above only without captions, because
  // the last caption already brings a bottom margin.
  return (
    <View testID={contentBlock.testID}>
      <View style={styles.actionGroupContainer}>
        <View style={[styles.actionGroupTextContainer, isStacked && fullRow]}>{renderAll(texts, rowProps)}</View>
        <View style={withinRow}>{renderAll(buttons, rowProps)}</View>
      </View>
      {renderAll(captions, props)}
      <View style={[styles.lineBreak, captions.length === 0 && styles.actionGroupHorizontalRule]} />
    </View>
  );
}

/**
 * Children still get the page's handlers, but their text margins shrink to fit the card.
 */
export function ContentCardLink(props: BlockProps) {
  const { contentBlock, onPress, styles } = props;
  return (
    <CardLink
      onPress={() => onPress(contentBlock)}
      styles={{ container: styles.cardLinkContainer }}
      testID={contentBlock.testID}
    >
      {renderAll(childrenOf(contentBlock), { ...props, styles: applyStyles(styles, IN_CARD) })}
    </CardLink>
  );
}
