/*
 * Holds the renewals wording in English and Spanish, along with an empty list of page blocks under
 * RENEWALS_CONTENT_KEY.
 */
import { inBothLanguages } from '@core/content';
import type { ContentBlock } from '@core/models';

import { RENEWALS_CONTENT_KEY } from '../contract';

/**
 * The explicit type tells RenewalsContent what the blocks are, which a bare [] could not. Both
 * languages refer to this one array, so replace it rather than push to it.
 */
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
  nothingToRenew: {
    title: t('Nothing to renew here', 'No hay nada que renovar aquí'),
    body: t('We have no renewal information for your plan.', 'No tenemos información de renovación para su plan.'),
  },
  [RENEWALS_CONTENT_KEY]: filledByEachState,
}));

export type RenewalsContent = typeof defaultContent.EN;
