/*
 * Builds the metrics tag of a pressed link from its text.
 */
import { formatLabel } from '@core/format';

import { BENEFITS_TAGS } from '../../contract';

export const formatLink = (linkText: string) => formatLabel(BENEFITS_TAGS.ACTIONS.BENEFITS_TOOLS, { linkText });
