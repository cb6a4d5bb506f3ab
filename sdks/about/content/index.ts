import type { Translate } from '@core/content';

import type { LegalContent } from '../contract';
import { accessibilitySections } from './legal/accessibility';
import { noticeSections } from './legal/notices';
import { privacySections } from './legal/privacy';
import { questionSections } from './legal/questions';
import { termsSections } from './legal/terms';

/** Sample wording. An operator must replace it with texts that its own counsel has approved. */
export const legalContent = (t: Translate): LegalContent => ({
  ...accessibilitySections(t),
  ...noticeSections(t),
  ...privacySections(t),
  ...questionSections(t),
  ...termsSections(t),
});
