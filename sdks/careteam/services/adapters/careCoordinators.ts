/*
 * Maps the coordinators from the wire to the app's own type. A missing list becomes an empty one,
 * and a missing `isPrimary` becomes false.
 */
import { AbstractAdapter } from '@core/service';

import type { CareCoordinator } from '../types';
import type { CareCoordinatorsResponse } from '../wire';

export class TolvaCareCoordinatorsAdapter extends AbstractAdapter {
  transformResponse({ careCoordinator = [] }: CareCoordinatorsResponse): CareCoordinator[] {
    return careCoordinator.map(({ email, firstName, isPrimary, lastName, phone1 }) => ({
      coordinator: { firstName, lastName },
      email,
      isPrimary: isPrimary?.toLowerCase() === 'yes',
      phoneNumber: phone1,
    }));
  }
}
