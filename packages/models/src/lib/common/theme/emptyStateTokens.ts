/*
 * Defines the icon and shape colours of an empty state.
 */
import { z } from 'zod';

import { field } from './fields';

export const emptyState = z.object({ iconColor: field.color, shapeColor: field.color });
