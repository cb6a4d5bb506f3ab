/*
 * Asks for a person's past visits by GraphQL and maps them to the app's type in the order of the
 * answer. Missing parts become undefined, an empty list or an empty text, so one incomplete visit
 * doesn't lose the others; a missing list of visits throws.
 */
import { getFullName, readMoment } from '@core/format';

import type { PastVisit } from '../types';
import type { EncountersResponse, EncounterWire } from '../wire';
import { AbstractMhrAdapter } from './AbstractMhrAdapter';

/**
 * Stands in the location field of virtual visits and is replaced by a text from the content.
 */
const VIRTUAL_LOCATION_CODE = 'KMD';

/**
 * Works without a person too, so `patientInfo` and `providerInfo` are always objects, if perhaps
 * with undefined names.
 */
const toName = (person: EncounterWire['patient']) => ({
  firstName: person?.firstName ?? undefined,
  lastName: person?.lastName ?? undefined,
});

/** The visits that the telehealth service has reported. */
export class PastVisitsAdapter extends AbstractMhrAdapter {
  /**
   * `$mcid` marks the place for the value that `transformRequest` supplies.
   */
  protected readonly gqlTemplate = `{
    encounters(mcid: $mcid, provenanceAgentName: "CDA-CL_KHEALTH") {
      entries {
        id period { start end } patient { firstName lastName } provider { firstName lastName } location status
        diagnosis { name } prescriptions { name dose { value unit } authoredOn } additionalNotes
      }
    }
  }`;

  transformRequest(request: { mcid: string }) {
    return this.transformToGraphQL(this.buildDTO(request));
  }

  transformResponse(answer: EncountersResponse): PastVisit[] {
    const { virtualVisit, visitFor } = this.context.content.landing.recentVisits;
    const entries = this.entriesOf(answer, 'encounters', 'something went wrong while getting past visits data');
    return entries.map((entry) => {
      const patientInfo = toName(entry.patient);
      // Without a name the reason stays empty, so no "Visit for" is left dangling.
      const name = getFullName(patientInfo);
      return {
        additionalDetails: entry.additionalNotes ?? undefined,
        date: readMoment(entry.period?.start),
        diagnoses: (entry.diagnosis ?? []).map((diagnosis) => diagnosis.name),
        id: entry.id,
        location: entry.location === VIRTUAL_LOCATION_CODE ? virtualVisit : (entry.location ?? undefined),
        patientInfo,
        prescriptions: (entry.prescriptions ?? []).map((prescription) => ({
          dosages: (prescription.dose ?? []).map(({ unit, value }) => ({
            unit: unit ?? undefined,
            value: value ?? undefined,
          })),
          name: prescription.name,
          prescribedOn: prescription.authoredOn ?? undefined,
        })),
        providerInfo: toName(entry.provider),
        status: entry.status ?? undefined,
        visitReason: name ? `${visitFor} ${name}` : '',
      };
    });
  }
}
