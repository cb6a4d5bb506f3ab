import type { Theme } from '@core/host';

export const planDocumentsStaticStyles = ({ colorScheme, typography }: Theme) => ({
  contentRendererOverrides: { textLink: { ...typography.h5, color: colorScheme.primary } },
});
