import type { Translate } from '@core/content';

/** The landing's card that leads into claim submission. */
export const submissionCard = (t: Translate) => ({
  headerTitle: t('Submit a Claim', 'Presentar un reclamo'),
});
