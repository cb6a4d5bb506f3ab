/*
 * Flattens the grouped interests into one list for the app and groups the chosen ones again for
 * the update. The type copied onto each interest on the way in is what the way back groups by.
 */
import { AbstractAdapter } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { Interest, Interests } from '../types';
import type { InterestsResponse } from '../wire';

export class InterestsAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(body: InterestsResponse): Interests {
    return {
      ...body,
      interests: body.interestTypes.flatMap(({ interests, type }) =>
        interests.map(({ isSelected, ...interest }) => ({
          ...interest,
          name: interest.value,
          selected: isSelected,
          type,
        })),
      ),
    };
  }
}

export class UpdateInterestsAdapter extends AbstractAdapter<DashboardServiceContext> {
  /** Only the chosen interests are sent, in groups. */
  transformRequest({ interests, ...model }: Interests) {
    const groups = new Map<string, Interest[]>();
    for (const interest of interests) {
      // Groups keep the order in which their types first appear. A type with nothing chosen gets
      // no group.
      if (interest.selected) groups.set(interest.type, [...(groups.get(interest.type) ?? []), interest]);
    }
    // Set after the spread, so that the new groups replace the interestTypes that
    // transformResponse let through with the rest of the body.
    return { ...model, interestTypes: [...groups].map(([type, chosen]) => ({ interests: chosen, type })) };
  }
}
