/*
 * Lists further care options as cards under a heading. The outer component decides whether to
 * mount the inner one, which gets the cards from useMoreSearchOptions and marks external ones with
 * an icon.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { CTACard, Text } from '@ui';

import { type MoreSearchOptionsParams, useMoreSearchOptions } from './useMoreSearchOptions';

interface MoreSearchOptionsProps extends MoreSearchOptionsParams {
  /** The landing pads the block itself; another host has done so. */
  isLegacyFlow?: boolean;
  showMoreOptions?: boolean;
}

/**
 * Labels serve as React keys and test ids, so they have to be unique within the list.
 */
function Options({ isLegacyFlow, ...params }: Omit<MoreSearchOptionsProps, 'showMoreOptions'>) {
  const { content, getIconNode, options, styles } = useMoreSearchOptions(params);
  // Without options the heading goes too, leaving no empty block.
  if (options.length === 0) return null;

  return (
    <View style={isLegacyFlow ? styles.containerLegacy : styles.container}>
      <Text ellipsizeMode="tail" h4 numberOfLines={2} role="heading" style={styles.title}>
        {content.moreOptions}
      </Text>
      {options.map(({ isExternal, label, ...card }) => (
        <CTACard
          {...card}
          key={label}
          rightIcon={isExternal ? getIconNode(Icon.EXTERNAL_LINK, { style: styles.iconStyle }) : undefined}
          testID={`providerFinder.moreOption.card.${label}`}
        />
      ))}
    </View>
  );
}

/** Further ways to care, which the back end picks for the plan. */
export function MoreSearchOptions({ isLegacyFlow = true, showMoreOptions = true, ...params }: MoreSearchOptionsProps) {
  // Switched off, Options is not mounted, so its hook does not run either.
  return showMoreOptions ? <Options isLegacyFlow={isLegacyFlow} {...params} /> : null;
}
