/*
 * Merges three groups of care team texts into one flat object of sections.
 */
import type { Translate } from '@core/content';

import { healthSystems } from './healthSystems';
import { people } from './people';
import { primaryDoctor } from './primaryDoctor';

export const careTeam = (t: Translate) => ({ ...people(t), ...primaryDoctor(t), ...healthSystems(t) });
