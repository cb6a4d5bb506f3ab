import type { Translate } from '@core/content';

import { refineClaimsPage } from './refineClaimsPage';

export const claims = (t: Translate) => ({
  refineClaimsPage: refineClaimsPage(t),
  sortFilter: { doneButton: t('Done', 'Hecho') },
});
