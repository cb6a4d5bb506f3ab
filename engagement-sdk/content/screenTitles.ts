import { inBothLanguages } from '@core/content';

import { EngagementRoutes } from '../contract';

const untitled = Object.fromEntries(Object.values(EngagementRoutes).map((route) => [route, '']));

/** By route. The host writes them. */
export const screenTitles = inBothLanguages(() => untitled);
