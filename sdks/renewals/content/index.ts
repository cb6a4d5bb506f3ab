import { inBothLanguages } from '@core/content';
import type { ContentBlock } from '@core/models';

import { RENEWALS_CONTENT_KEY } from '../contract';

const filledByEachState: ContentBlock[] = [];

export const defaultContent = inBothLanguages((t) => ({
  header: t('Renewal Information', 'Información de renovación'),
  cardTitle: t('Renewal Date', 'Fecha de renovación'),
  errorBanner: {
    title: t('Renewal Due', 'Renovación debida'),
    body: t(
      'Your benefits are due for renewal.\nPlease renew soon.',
      'Debe renovar sus beneficios.\nRealice la renovación pronto',
    ),
  },
  [RENEWALS_CONTENT_KEY]: filledByEachState,
}));

export type RenewalsContent = typeof defaultContent.EN;
