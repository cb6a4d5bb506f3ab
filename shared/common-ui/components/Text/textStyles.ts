/*
 * Gives every text preset a normal and an inverted style, which share the typography and differ
 * only in color.
 */
import type { ComponentsColors } from '../../theming/componentsColors';
import { spacing } from '../../theming/metrics';
import type { TextPart } from '../../theming/types';
import { typography } from '../../theming/typography';
import { mapPresets } from './textPresets';

/**
 * The headings come after the spread so that their added margin survives; `text` looks like
 * `body`.
 */
const presets = {
  ...typography,
  h1: { ...typography.h1, marginBottom: spacing.u10 },
  h2: { ...typography.h2, marginBottom: spacing.u10 },
  text: typography.body,
};

export const makeTextStyles = ({ text }: ComponentsColors) => ({
  ...mapPresets('', (preset): TextPart => ({ ...presets[preset], color: text[preset] })),
  ...mapPresets('Inverted', (preset): TextPart => ({ ...presets[preset], color: text[`${preset}Inverted`] })),
});
