/*
 * Turns parameters into GraphQL request bodies and answers into the app's own types, with one
 * adapter per operation. The base class holds the shared part: building the request and refusing
 * an answer without data. Each adapter adds its query template and its own mapping.
 */
import { findDay, readDay } from '@core/format';
import { isOfEnumType, PreventiveCareGuide } from '@core/models';
import { AbstractGraphQLAdapter, type GraphQLResponse } from '@core/service';

import type { PreventiveCareCareProvider, PreventiveCareSummary } from './types';
import type { CareTeamsResponse, MarkAsDoneResponse, PreventiveCaresResponse } from './wire';

const isServiceCode = isOfEnumType(PreventiveCareGuide.ServiceCode);

abstract class AbstractPreventiveCareGqlAdapter extends AbstractGraphQLAdapter {
  /**
   * The keys of params must match the $ names in the template, such as mcid for $mcid.
   */
  transformRequest(params: Record<string, string>) {
    return this.transformToGraphQL(this.buildDTO(params));
  }

  /**
   * An answer without data throws here, so that a failure is not taken for an empty result.
   */
  protected dataOf<TData>({ data }: GraphQLResponse<TData>): TData {
    if (!data) throw new Error('The preventive care answer has no data');
    return data;
  }
}

export class PreventiveCaresAdapter extends AbstractPreventiveCareGqlAdapter {
  protected readonly gqlTemplate = `{preventiveCares(mcid:$mcid) {
    code
    serviceStatusCode
    nextServiceStatus
    nextServiceDate
    recentServices { date practitioner { firstName lastName } }
  }
}`;

  /** Leaves out a service that this version of the app has no texts for. */
  transformResponse(answer: PreventiveCaresResponse): PreventiveCareSummary[] {
    const { preventiveCares } = this.dataOf(answer);
    // A null list is a failure, while an empty list passes and gives an empty checklist.
    if (!preventiveCares) throw new Error('The preventive care answer has no services');

    // With flatMap one step both filters and maps: an empty array adds nothing, an object adds one
    // entry.
    return preventiveCares.flatMap(
      ({ code, nextServiceDate, nextServiceStatus, recentServices, serviceStatusCode }) => {
        if (!isServiceCode(code)) return [];
        // The map over the visits makes a new array, so the sort leaves the answer untouched;
        // later dates have more milliseconds and come first.
        return {
          code,
          nextServiceDate: findDay(nextServiceDate),
          nextServiceStatus: nextServiceStatus ?? undefined,
          recentServices: (recentServices ?? [])
            .map(({ date, practitioner }) => ({ date: readDay(date), practitioner: practitioner ?? undefined }))
            .sort((a, b) => b.date.toMillis() - a.date.toMillis()),
          serviceStatusCode,
        };
      },
    );
  }
}

export class PreventiveCareCareProviderAdapter extends AbstractPreventiveCareGqlAdapter {
  protected readonly gqlTemplate = '{careTeams(mcid:$mcid) {\n    id\n    npi\n    firstName\n    lastName\n  }\n}';

  transformResponse(answer: CareTeamsResponse): PreventiveCareCareProvider[] {
    const { careTeams } = this.dataOf(answer);
    // Unlike a missing checklist, a missing team is not an error.
    if (!Array.isArray(careTeams)) return [];
    return careTeams.map(({ firstName, id, lastName, npi }) => ({ firstName, id, lastName, name: '', npi }));
  }
}

export class PreventiveCareMarkAsDoneAdapter extends AbstractPreventiveCareGqlAdapter {
  protected readonly gqlTemplate = 'mutation {\n    markPreventiveCareAsDone(mcid: $mcid, code:$code)\n  }';

  transformResponse(answer: MarkAsDoneResponse) {
    // Needs an exact match: "SUCCESS" or null gives false.
    return { isMarkPreventiveCareAsDone: this.dataOf(answer).markPreventiveCareAsDone === 'success' };
  }
}
