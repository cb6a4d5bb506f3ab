/*
 * Turns the programs answers into the shapes that the screens use. Each program passes through
 * `toProgram`, which orders its offices by distance and hands them to `toOffice` for the times,
 * coordinates and distance text. Optional fields of a program become empty lists or texts, whereas
 * a distance or place that can't be read stays undefined.
 */
import { DateTime } from 'luxon';

import { LuxonDateFormat, parseFloatSafe } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import type { CommunityProgram, DayTimings, OtherProgram, ProgramOffice, ProgramsPage, Weekday } from '../types';
import type { OfficeDTO, OtherProgramsResponse, ProgramDTO, ProgramsResponse } from '../wire';

// In UTC, where no hour is ever skipped.
const toDisplayTime = (time: string) =>
  DateTime.fromFormat(time, LuxonDateFormat.HH_MM, { locale: 'en-US', zone: 'utc' }).toFormat(LuxonDateFormat.H_MM_A);

/**
 * Going through text lets numbers and numeric texts share one path, and a missing value ends up as
 * undefined.
 */
const toNumber = (value: number | string | undefined) => parseFloatSafe(String(value ?? ''));

function toCoordinates({ location }: OfficeDTO): ProgramOffice['coordinates'] {
  const [latitude, longitude] = [toNumber(location?.latitude), toNumber(location?.longitude)];
  // Half a position is useless, so both parts are needed. Comparing with undefined keeps a
  // latitude or longitude of 0, which is valid.
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
}

function toOffice(office: OfficeDTO): ProgramOffice {
  const on = (day: Weekday): DayTimings => {
    const hours = office.hours?.[day];
    // A day missing from `hours` is a closed day, and its empty times must not reach the time
    // parser.
    if (!hours) return { closeTime: '', open: false, openTime: '' };
    return { closeTime: toDisplayTime(hours.close), open: true, openTime: toDisplayTime(hours.open) };
  };
  return {
    address: { city: office.city, state: office.state, streetAddress1: office.address1, zipCode: office.postal },
    contactInformation: { phoneNumber: office.phone_number ?? '', website: office.website_url ?? '' },
    coordinates: toCoordinates(office),
    distance: toNumber(office.distance)?.toFixed(1),
    timings: {
      sunday: on('sunday'),
      monday: on('monday'),
      tuesday: on('tuesday'),
      wednesday: on('wednesday'),
      thursday: on('thursday'),
      friday: on('friday'),
      saturday: on('saturday'),
    },
  };
}

/**
 * Offices without a distance go last. Two of them subtract to 0, whereas `Infinity` would give NaN
 * and break the comparison.
 */
const distanceOf = ({ distance }: OfficeDTO) => toNumber(distance) ?? Number.MAX_VALUE;

/**
 * The offices are sorted before `toOffice` rounds them: 1.21 and 1.24 miles both become 1.2, and
 * their order could no longer be told. The spread keeps `sort` from reordering the answer itself.
 */
function toProgram(program: ProgramDTO): CommunityProgram {
  return {
    attributeTags: program.attribute_tags ?? [],
    coverageDescription: program.coverage_description ?? '',
    description: program.description,
    id: program.id,
    languages: program.languages ?? [],
    name: program.name,
    offices: [...(program.offices ?? [])].sort((a, b) => distanceOf(a) - distanceOf(b)).map(toOffice),
    providerId: program.provider_id,
    providerName: program.provider_name,
    serviceTags: program.service_tags ?? [],
  };
}

export class CommercialGetProgramsAdapter extends AbstractAdapter {
  transformResponse(answer: ProgramsResponse): ProgramsPage {
    // `count` is passed on as the back end states it and may disagree with the programs really
    // there, so it can't decide alone whether another page follows.
    const { attribute_groups: groups = [], count } = answer;
    return {
      filterCategoryGroups: groups.map(({ attributes, name }) => ({ filterCategories: attributes, name })),
      programs: findList(answer, 'programs', 'count').map(toProgram),
      totalProgramsCount: count,
    };
  }
}

export class CommercialGetOtherProgramsAdapter extends AbstractAdapter {
  transformResponse(answer: OtherProgramsResponse): OtherProgram[] {
    return findList(answer, 'programs').map(({ name, website_url: website }) => ({ name, website }));
  }
}
