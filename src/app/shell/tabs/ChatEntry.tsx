/*
 * Draws the way into the chatbot above the tabs and tells other floating elements how much height
 * it takes. The component and the height hook ask the same check, so no room is kept when the
 * feature is off. A feature flag picks one of two looks, which share the icon, the label and the
 * press handler. The height is computed from constants and not measured, so a change to the styles
 * has to keep within it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { Theme } from '@core/host';
import { AppUrl, Icon } from '@core/models';
import { clamp } from '@core/utils';
import { Pressable } from '@platform/pressable';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { FontFamily, legibleColor, Text, Touchable } from '@ui';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { useTavrinContext } from '../../state';

/** Without large text. */
const CHAT_ENTRY_HEIGHT = 56;
/** The button stays on the screen, and must leave room for the page. */
const MAX_TEXT_SCALE = 1.5;

/**
 * The feature has to be on and the link has to be reachable. If either fails, the entry draws
 * nothing and its height is 0.
 */
function useHasChatEntry(): boolean {
  const { businessContext, navigationHandler } = useTavrinContext();
  return businessContext.enabledFeatures.has(ChatbotFeatures.CHATBOT) && navigationHandler.canLinkTo(AppUrl.CHATBOT);
}

/** What floats above the tabs has to leave this much room for the way into the chat. */
export function useChatEntryHeight(): number {
  const { scale } = useTavrinContext().businessContext.theme;
  const { fontScale } = useWindowDimensions();
  // With a theme scale of 1, a font scale of 2 is clamped to 1.5 and gives 56 * 1.5 = 84, while
  // 0.8 counts as 1 and gives 56. The labels stop growing at the same limit, so height and text
  // stay in step.
  return useHasChatEntry() ? CHAT_ENTRY_HEIGHT * scale * clamp(fontScale, 1, MAX_TEXT_SCALE) : 0;
}

/** The way into the chat, above the tabs. */
export function ChatEntry() {
  const { businessContext, content, navigationHandler } = useTavrinContext();
  const { enabledFeatures, getIcon, metrics, theme } = businessContext;
  // Every hook has run by this point, so their order stays the same when the feature goes on or
  // off.
  if (!useHasChatEntry()) return null;

  const styles = chatEntryStyles(theme);
  // The fill is a parameter because the two looks put the icon on different backgrounds.
  const drawIcon = (fill: string) => getIcon(Icon.CHAT, { fill, height: 24 * theme.scale, width: 24 * theme.scale });
  const openChat = () => {
    metrics.trackAction(ONE_TAVRIN_ANALYTICS.ACTIONS.CHAT_ENTRY);
    navigationHandler.linkTo({ action: AppUrl.CHATBOT });
  };

  if (enabledFeatures.has(ChatbotFeatures.CHAT_REDESIGN)) {
    return (
      <View style={styles.strip}>
        <Touchable onPress={openChat} style={styles.button} testID="app.chatEntry">
          {drawIcon(theme.colorScheme.white)}
          <Text h5 maxFontSizeMultiplier={MAX_TEXT_SCALE} style={styles.buttonText}>
            {content.chatEntry.label}
          </Text>
        </Touchable>
      </View>
    );
  }
  return (
    <Pressable
      onPress={openChat}
      role="button"
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
      testID="app.chatEntry"
    >
      {drawIcon(theme.colorScheme.utility1)}
      <Text maxFontSizeMultiplier={MAX_TEXT_SCALE} style={styles.bannerText}>
        {content.chatEntry.label}
      </Text>
    </Pressable>
  );
}

function chatEntryStyles({ colorScheme, scale }: Theme) {
  // Without the const assertion, the values would widen to plain strings, which the style types
  // reject.
  const row = { alignItems: 'center', flexDirection: 'row', gap: 12 * scale } as const;
  // The strip's top padding of 8 and the button's minimum of 44 come to 52, which the reserved 56
  // covers.
  return StyleSheet.create({
    banner: {
      ...row,
      backgroundColor: colorScheme.utility5,
      borderBottomWidth: 0,
      borderColor: `${colorScheme.black}14`,
      borderTopLeftRadius: 12 * scale,
      borderTopRightRadius: 12 * scale,
      borderWidth: 1,
      minHeight: CHAT_ENTRY_HEIGHT * scale,
      paddingHorizontal: 20 * scale,
    },
    pressed: { backgroundColor: colorScheme.white },
    bannerText: { color: colorScheme.utility1, flex: 1, fontFamily: FontFamily.ComfortaaBold, fontSize: 13 * scale },
    strip: { backgroundColor: colorScheme.white, paddingHorizontal: 12 * scale, paddingTop: 8 * scale },
    button: {
      ...row,
      backgroundColor: legibleColor(colorScheme.secondary),
      borderRadius: 22 * scale,
      justifyContent: 'center',
      minHeight: 44 * scale,
      paddingHorizontal: 16 * scale,
      paddingVertical: 6 * scale,
    },
    buttonText: { color: colorScheme.white, flexShrink: 1 },
  });
}
