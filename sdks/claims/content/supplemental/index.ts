import type { Translate } from '@core/content';

import { generalQuestions } from './generalQuestions';

export const supplemental = (t: Translate) => ({
  onlineSupplementalClaimGeneralQuestions: generalQuestions(t),
  optionsListDrawer: { cancel: t('Cancel', 'Cancelar'), otherOption: t('Other', 'Otros'), save: t('Save', 'Guardar') },
});
