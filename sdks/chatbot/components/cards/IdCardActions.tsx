/*
 * Draws a touchable icon for each action of an ID card that can be followed. formatIdCardData
 * supplies the icons, labels and targets, and canFollowTag drops the ones that lead nowhere.
 */
import type { ComponentProps } from 'react';

import { Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { ChatIdCard } from '../../services/types';
import { formatIdCardData } from './formatIdCardData';

interface IdCardActionsProps {
  idCard: ChatIdCard;
  /** Runs before the member is taken away. */
  onLeave?: () => void;
  styles: {
    /**
     * Derived from the second parameter of getIcon, so the type follows whatever style getIcon
     * accepts.
     */
    icon: NonNullable<Parameters<ReturnType<typeof useChatbotContextOnly>['getIcon']>[1]>['style'];
    iconTouchable: ComponentProps<typeof Touchable>['style'];
  };
}

/** The buttons of a card that lead somewhere. */
export function IdCardActions({ idCard, onLeave, styles }: IdCardActionsProps) {
  const { canFollowTag, content, getIcon, metrics, tagNavigation } = useChatbotContextOnly();
  const { icons } = formatIdCardData(content.blockKit.inlineIdCard, idCard);

  // When no target can be followed this is an empty array, and nothing is drawn.
  return icons
    .filter(({ appUrl }) => canFollowTag(appUrl))
    .map(({ accessibilityLabel, adobeTag, appUrl, appUrlParams, name, testID }) => (
      <Touchable
        key={name}
        aria-label={accessibilityLabel}
        onPress={() => {
          metrics.trackAction(adobeTag);
          // Runs after tracking and before the navigation starts, so a caller can put its own
          // state in order first.
          onLeave?.();
          void tagNavigation(appUrl, appUrlParams);
        }}
        style={styles.iconTouchable}
        testID={testID}
      >
        {getIcon(name, { style: styles.icon })}
      </Touchable>
    ));
}
