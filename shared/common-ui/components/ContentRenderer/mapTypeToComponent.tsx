/*
 * Maps a block's type to the component that draws it. The same function is handed to groups as
 * renderBlock, which lets them draw nested blocks without importing this module, which itself
 * imports them.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import type { ContentType } from '@core/models';

import type { BlockProps } from './blockProps';
import { ContentButton, ContentImage, ContentLink, ContentNavigationLink } from './ContentControls';
import { BulletGroup, ContentActionGroup, ContentCardLink } from './ContentGroups';
import type { TextKey } from './contentRendererStyles';
import { ContentText } from './ContentText';

/**
 * Called once per look while the module loads. Calling it during a render would create a new
 * component type each time, and React would remount the text and lose its measured heights.
 */
const text = (look: TextKey) => (props: BlockProps) => <ContentText {...props} look={look} />;

/**
 * The action holds the space as text: '24' gives 24, and a missing or non-numeric one gives 0.
 */
const ContentSpacing = ({ contentBlock }: BlockProps) => (
  <View style={{ marginTop: Number(contentBlock.action) || 0 }} />
);

const ContentRule = ({ styles }: BlockProps) => <View style={styles.lineBreak} />;

/**
 * Typed as a full record, so a new ContentType does not compile until it has a component.
 */
const BLOCKS: Record<ContentType, ComponentType<BlockProps>> = {
  ACTION_GROUP: ContentActionGroup,
  BODY: text('text'),
  BODY_SMALL: text('bodySmall'),
  BULLET_GROUP: BulletGroup,
  BUTTON_EXTERNAL_BROWSER: ContentButton,
  BUTTON_IN_APP_NAVIGATION: ContentButton,
  BUTTON_PHONE_NUMBER: ContentButton,
  CAPTION: text('caption'),
  CARD_LINK: ContentCardLink,
  H1: text('h1'),
  H2: text('h2'),
  H3: text('h3'),
  H5: text('h5'),
  IMAGE: ContentImage,
  LINE_BREAK: ContentRule,
  LINK: ContentLink,
  LINK_EXTERNAL_BROWSER: ContentLink,
  LINK_IN_APP_CONTENT: ContentNavigationLink,
  LINK_IN_APP_TEXT: ContentLink,
  PHONE_NUMBER: ContentLink,
  SPACING: ContentSpacing,
};

/**
 * The index is the key, so blocks are matched by their position in the list.
 */
export function mapTypeToComponent(index: number, props: BlockProps) {
  const { type } = props.contentBlock;
  // Remote content can be newer than the app.
  if (!Object.hasOwn(BLOCKS, type)) return null;
  const Block = BLOCKS[type];
  return <Block key={index} {...props} />;
}
