/*
 * Turns a theme into a small style tree for the chat's input row and content area. Sizes are
 * multiplied by `scale`, so the tree has to be rebuilt when the theme changes.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The icon's radius is half its side (22 against 44), which keeps it a circle at every scale.
 */
const chatStyles = ({ colorScheme, scale }: Theme) => ({
  inputField: {
    container: { backgroundColor: colorScheme.white, padding: 10 * scale },
    input: { container: { flex: 1 }, input: { borderBottomWidth: 0, marginBottom: 0 } },
    ...StyleSheet.create({
      inputIconContainer: {
        alignItems: 'center',
        backgroundColor: colorScheme.primary,
        borderRadius: 22 * scale,
        height: 44 * scale,
        justifyContent: 'center',
        width: 44 * scale,
      },
      inputWrapper: { alignItems: 'center', flexDirection: 'row' },
    }),
  },
  stylesheet: StyleSheet.create({ contentContainer: { flex: 1 } }),
});

export const defaultStyles = (theme: Theme) => ({ chat: chatStyles(theme) });

export type ChatbotStyles = ReturnType<typeof defaultStyles>;
