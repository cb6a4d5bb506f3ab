/*
 * Holds the reading rules that the record adapters share. `entriesOf` takes the list out of an
 * answer, and the other protected methods turn practitioners, service requests and lab results
 * into the app's types. Lab values and their bounds arrive as text, so they pass through
 * `readMeasurement` and `readBound` first.
 */
import { findDay } from '@core/format';
import { AbstractGraphQLAdapter, type GraphQLResponse } from '@core/service';
import { isDefined } from '@core/utils';

import type { MhrAddress, MyHealthRecordsServiceContext, Observation, ObservationRange, Practitioner } from '../types';
import type { ObservationWire, PractitionerWire, ServiceWire } from '../wire';
import { readBound, readMeasurement } from './readNumber';

/** The first whole number of a text such as "30.5". */
export function parseWholeNumber(text: string | null | undefined): number | undefined {
  // "30.5" gives 30; a missing text or one that doesn't start with a number gives undefined.
  const value = Number.parseInt(text ?? '', 10);
  return Number.isNaN(value) ? undefined : value;
}

/** A limit such as "<100". With the opposite sign it would not be one on this side. */
function readLimit(text: string | null | undefined, opposite: RegExp): number | undefined {
  // As an upper bound "<100" gives 100, but ">60" gives undefined, because it sets no upper end.
  const bound = readBound(text);
  return bound && !opposite.test(bound.sign) ? bound.number : undefined;
}

const readMax = (text: string | null | undefined) => readLimit(text, /[>≥]/);
const readMin = (text: string | null | undefined) => readLimit(text, /[<≤]/);

/** Back ends answer a part that they have nothing for with empty lists and fields. */
function hasValues(record: object | null | undefined): boolean {
  // An empty list, null, an empty string, 0 and false all count as nothing.
  return Object.values(record ?? {}).some((value: unknown) => (Array.isArray(value) ? value.length > 0 : value));
}

/** The mapping that the records have in common. */
export abstract class AbstractMhrAdapter extends AbstractGraphQLAdapter<MyHealthRecordsServiceContext> {
  /** The entries of an answer's list, which may be empty but not missing. */
  protected entriesOf<TEntry>(
    { data }: GraphQLResponse<Record<string, { entries?: TEntry[] | null } | null | undefined>>,
    field: string,
    message: string,
  ): TEntry[] {
    // `{ entries: [] }` passes, while null or a missing field throws the caller's message.
    const entries = data?.[field]?.entries;
    if (!Array.isArray(entries)) throw new Error(message);
    return entries;
  }

  protected buildPractitioner(practitioner: PractitionerWire | null | undefined): Practitioner | undefined {
    if (!practitioner || !hasValues(practitioner)) return undefined;
    const { address, fax, name, phone, specialty } = practitioner;
    return {
      address: this.getPractitionerAddress(address),
      fax: fax?.[0]?.number ?? undefined,
      name: name ?? '',
      phone: phone?.[0]?.number ?? undefined,
      specialty: specialty ?? '',
    };
  }

  protected transformServiceRequestor(service: ServiceWire | null | undefined) {
    return {
      reportedOn: findDay(service?.authoredOn),
      requester: this.buildPractitioner(service?.requester),
    };
  }

  protected transformObservations(observation: ObservationWire): Observation {
    const { code, favorite, id, name, notes, range } = observation;
    // The unit goes along because it decides whether the "L" in "3.1 L" is a unit or a flag.
    const { interpretation, unit, value } = readMeasurement(observation.value, observation.unit);
    // With `||`, an empty unit or interpretation gives way to the one found in the value. An upper
    // limit of 0 is dropped, but a lower one is kept. In the notes, a run of white space shrinks
    // to its last character, so a line break at its end survives.
    return {
      code,
      favorite: favorite ?? undefined,
      interpretation: observation.interpretation || interpretation,
      limits: { max: readMax(range?.high) || undefined, min: readMin(range?.low) },
      name,
      notes: notes?.replace(/\s*(\s)/g, '$1'),
      observationId: id ?? undefined,
      range: this.mapObservationRange(range),
      text: range?.text ?? undefined,
      unit: observation.unit || unit,
      value,
    };
  }

  private mapObservationRange(range: ObservationWire['range']): ObservationRange | undefined {
    const max = readMax(range?.high);
    // A missing low bound means 0, so a high of "5" alone gives 0 to 5. A low bound that can't be
    // read leaves no range.
    const min = range?.low ? readMin(range.low) : 0;
    return max && isDefined(min) ? { max, min } : undefined;
  }

  private getPractitionerAddress(addresses: PractitionerWire['address']): MhrAddress | undefined {
    const [address] = addresses ?? [];
    if (!address) return undefined;
    return {
      city: address.city ?? undefined,
      state: address.state ?? undefined,
      streetAddress1: address.line ?? undefined,
      zipCode: address.zip ?? undefined,
    };
  }
}
