import { readDay } from '@core/format';
import { AbstractGraphQLAdapter } from '@core/service';

import type { HistoricalObservation, LabPreference } from '../types';
import type { HistoricalObservationsResponse, PreferencesResponse } from '../wire';
import { AbstractMhrAdapter } from './AbstractMhrAdapter';

/** Every value of one test. */
export class HistoricalObservationsAdapter extends AbstractMhrAdapter {
  protected readonly gqlTemplate = `{
    observations(mcid: $mcid, category: "laboratory", code: $observationCode, page: "all") {
      entries {
        code date name value unit range { low high text } interpretation notes favorite
        diagnosticReport { service { requester { name phone { number } } } }
      }
    }
  }`;

  transformRequest(request: { mcid: string; observationCode: string }) {
    return this.transformToGraphQL(this.buildDTO(request));
  }

  transformResponse(answer: HistoricalObservationsResponse): HistoricalObservation[] {
    const entries = this.entriesOf(
      answer,
      'observations',
      'something went wrong while getting historical observations!',
    );
    return entries.map((entry) => {
      const requester = this.buildPractitioner(entry.diagnosticReport?.service?.requester);
      return {
        date: readDay(entry.date),
        observation: this.transformObservations(entry),
        requester: { name: requester?.name ?? '', phone: requester?.phone },
      };
    });
  }
}

export class ListPreferencesAdapter extends AbstractMhrAdapter {
  protected readonly gqlTemplate = '{ preferences(mcid: $mcid) { labs { code name } } }';

  transformRequest(request: { mcid: string }) {
    return this.transformToGraphQL(this.buildDTO(request));
  }

  transformResponse({ data }: PreferencesResponse): LabPreference[] {
    const labs = data?.preferences?.labs;
    if (!Array.isArray(labs)) throw new Error('something went wrong while getting list preferences data');
    return labs.map(({ code, name }) => ({ code, name }));
  }
}

abstract class PreferenceChangeAdapter extends AbstractGraphQLAdapter {
  transformRequest({ code, name }: LabPreference, mcid: string) {
    return this.transformToGraphQL(this.buildDTO({ code, mcid, name }));
  }
}

const preferenceInput = 'preferenceInput: { code: $code, mcid: $mcid, name: $name, preferenceType: LABS }';

export class UpdatePreferencesAdapter extends PreferenceChangeAdapter {
  protected readonly gqlTemplate = `mutation { updatePreference(${preferenceInput}) }`;
}

export class DeletePreferencesAdapter extends PreferenceChangeAdapter {
  protected readonly gqlTemplate = `mutation { deletePreference(${preferenceInput}) }`;
}
