/*
 * Holds the avatar's two colours and their design names; cards reuse the shape.
 */
import { z } from 'zod';

import { field } from './fields';

export const avatar = z.object({ color: field.color, fillColor: field.color });

export const avatarEntries = { color: 'Schemes/On Primary Container', fillColor: 'Schemes/Primary Container' };
