/*
 * Overrides the spacing of headings and text in the rendered content and styles its links like h5
 * text.
 */
import type { Theme } from '@core/host';

export const planDocumentsStaticStyles = ({ colorScheme, scale, typography }: Theme) => ({
  contentRendererOverrides: {
    h5: { marginBottom: 6 * scale, marginTop: 6 * scale },
    text: { marginBottom: 15 * scale },
    textLink: { ...typography.h5, color: colorScheme.primary },
  },
});
