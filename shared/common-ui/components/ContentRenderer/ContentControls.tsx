/*
 * Turns single content blocks into a button, a link, a navigation row or an illustration. The
 * pressable ones hand the whole block to onPress and leave it to the caller to decide what its
 * action means. Labels come from blockText, so a block whose content is not a string gets an empty
 * one.
 */
import { useEffect } from 'react';

import { ContentImageType, ContentType, Icon, isCommonIcon } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';
import { consoleLog } from '@core/utils';

import { Button } from '../Button/Button';
import { BlankIllustration, IdCardIllustration } from '../Illustrations/Illustrations';
import { Link } from '../Link/Link';
import { NavigationLink } from '../NavigationLink/NavigationLink';
import { blockText, type BlockProps } from './blockProps';

/**
 * Fallbacks by type; a type that is missing here gets the round chevron.
 */
const LINK_ICONS: Partial<Record<ContentType, Icon>> = {
  [ContentType.LINK_EXTERNAL_BROWSER]: Icon.EXTERNAL_LINK,
  [ContentType.PHONE_NUMBER]: Icon.PHONE,
};

/**
 * In an action group the button is small and inverted, and its container style must sit under the
 * `small` layer to apply to that size.
 */
export function ContentButton({ contentBlock, inActionGroup, onPress, styles }: BlockProps) {
  const title = blockText(contentBlock);
  const container = styles.buttonContainer;
  return (
    <Button
      // A phone number is worth hearing; a web address or an app path is not.
      accessibilityLabel={
        contentBlock.type === ContentType.BUTTON_PHONE_NUMBER ? `${title} ${contentBlock.action ?? ''}` : title
      }
      inverted={inActionGroup}
      onPress={() => onPress(contentBlock)}
      small={inActionGroup}
      styles={inActionGroup ? { small: { container } } : { container }}
      testID={contentBlock.testID}
      title={title}
    />
  );
}

/**
 * A recognised icon in the content wins over the one for the type. External links carry the icon
 * after the label, as do in-app text links that name no icon; a phone number keeps it in front.
 */
export function ContentLink({ contentBlock, onPress, styles }: BlockProps) {
  const { getIconNode } = useUnknownSdkContext();
  const { icon, testID, type } = contentBlock;
  return (
    <Link
      icon={getIconNode(isCommonIcon(icon) ? icon : (LINK_ICONS[type] ?? Icon.CHEVRON_RIGHT_ROUND))}
      iconEnd={type === ContentType.LINK_EXTERNAL_BROWSER || (type === ContentType.LINK_IN_APP_TEXT && !icon)}
      label={blockText(contentBlock)}
      onPress={() => onPress(contentBlock)}
      styles={{ container: styles.linkContainer }}
      testID={testID}
    />
  );
}

export function ContentNavigationLink({ contentBlock, onPress }: BlockProps) {
  return (
    <NavigationLink
      label={blockText(contentBlock)}
      onPress={() => onPress(contentBlock)}
      testID={contentBlock.testID}
    />
  );
}

export function ContentImage({ contentBlock: { action }, styles }: BlockProps) {
  const isKnown = action === ContentImageType.ID_CARD;
  // Run as an effect so that an unknown image is logged when the action changes and not on each
  // render.
  useEffect(() => {
    if (!isKnown) consoleLog.warn(`Unknown image ${action}, using default blank image`);
  }, [action, isKnown]);

  return isKnown ? <IdCardIllustration style={styles.images} /> : <BlankIllustration style={styles.images} />;
}
