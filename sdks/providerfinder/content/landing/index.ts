import type { Translate } from '@core/content';

import { disclaimersContent } from '../notices/disclaimers';
import { people } from './people';
import { place } from './place';
import { suppression } from './suppression';

export const landing = (t: Translate) => ({
  ...people(t),
  ...place(t),
  ...suppression(t),
  disclaimerContent: disclaimersContent(t),
  reroRaroLanding: { title: t('Find Care', 'Buscar atención') },
});
