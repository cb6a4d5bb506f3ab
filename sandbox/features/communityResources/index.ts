import { capitalize } from '@core/format';
import { Business } from '@core/models';
import { CommunityResourcesFeatures, SortBy, WEEKDAYS } from '@sdks/communityresources/contract';
import type {
  CategoriesResponse,
  OfficeDTO,
  OtherProgramsResponse,
  ProgramsResponse,
} from '@sdks/communityresources/services/wire';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { HttpError } from '../../backend/HttpError';
import { findTowns, type Town } from '../places/towns';
import { ATTRIBUTE_GROUPS, PROVIDERS, SERVICES } from './catalog';

const DEGREES_PER_MILE = 1 / 69;

const siteOf = ({ url }: Call, site: string) => `${url.origin}/web/www.${site}.example/`;

/** An office whose place and hours follow from a number. */
function officeOf(call: Call, town: Town, provider: (typeof PROVIDERS)[number], seed: number): OfficeDTO {
  const distance = 0.4 + ((seed * 37) % 90) / 10;
  const offset = distance * DEGREES_PER_MILE;
  const days = WEEKDAYS.slice(1, seed % 2 === 0 ? 7 : 6);
  return {
    address1: `${120 + seed * 14} ${provider.street}`,
    city: town.city,
    distance,
    hours: Object.fromEntries(
      days.map((day) => [day, { close: day === 'saturday' ? '13:00' : '17:00', open: '08:30' }]),
    ),
    location: {
      latitude: town.latitude + offset * Math.cos(seed),
      longitude: town.longitude + offset * Math.sin(seed),
    },
    phone_number: `80055501${10 + (seed % 90)}`,
    postal: town.zipCode,
    state: town.state,
    website_url: siteOf(call, provider.site),
  };
}

function programsNear(call: Call, town: Town) {
  const attributes = ATTRIBUTE_GROUPS.flatMap(([, group]) => group.map((words) => call.say(...words)));
  return PROVIDERS.flatMap((provider, providerIndex) =>
    SERVICES.map(([category, name, description], serviceIndex) => {
      const seed = providerIndex * SERVICES.length + serviceIndex;
      const officeSeeds = seed % 4 === 0 ? [seed, seed + 101] : [seed];
      return {
        attribute_tags: attributes.filter((_attribute, index) => (seed + index) % 3 !== 2),
        category,
        coverage_description: call.say(`${town.county} County`, `Condado de ${town.county}`),
        description: call.say(...description),
        id: `program-${seed}`,
        languages: [call.say('English', 'Inglés'), call.say('Spanish', 'Español')],
        name: `${capitalize(call.say(...name))}, ${provider.area}`,
        offices: officeSeeds.map((officeSeed) => officeOf(call, town, provider, officeSeed)),
        provider_id: provider.site,
        provider_name: provider.name,
        service_tags: [call.say(...name)],
      };
    }),
  );
}

function getPrograms(call: Call): ProgramsResponse {
  const { attributeNm, categoryNm, cursor, limit, searchTerm = '', sortBy, zipCode = '' } = call.params;
  const [town] = findTowns(zipCode);
  const found = (town ? programsNear(call, town) : [])
    .filter(({ category }) => !categoryNm || category.toUpperCase() === categoryNm)
    .filter(({ description, name }) => `${name} ${description}`.toLowerCase().includes(searchTerm.toLowerCase()))
    .filter(({ attribute_tags: tags }) => attributeNm?.split(',').every((wanted) => tags.includes(wanted)) ?? true);
  if (found.length === 0) throw new HttpError(404, { code: 'CR-404', message: 'No programs match.' });

  const nearest = ({ offices }: (typeof found)[number]) => Math.min(...offices.map(({ distance }) => Number(distance)));
  if (sortBy === SortBy.DISTANCE) found.sort((a, b) => nearest(a) - nearest(b));
  return {
    attribute_groups: ATTRIBUTE_GROUPS.map(([name, group]) => ({
      attributes: group.map((words) => call.say(...words)),
      name: call.say(...name),
    })),
    count: found.length,
    programs: found.slice(Number(cursor), Number(cursor) + Number(limit)),
  };
}

function getCategories({ business, say }: Call): CategoriesResponse {
  return {
    categories: [...new Set(SERVICES.map(([category]) => category))].map((category) => ({
      [business === Business.TOLVA ? 'name' : 'label']: category,
      subCategories: SERVICES.filter(([each]) => each === category).map(([, name]) => say(...name)),
    })),
  };
}

function getOtherPrograms(call: Call): OtherProgramsResponse {
  const site = siteOf(call, call.params.providerId ?? '');
  return {
    programs: [
      { name: call.say('Summer youth program', 'Programa juvenil de verano'), website_url: `${site}youth` },
      { name: call.say('Friendly visits for seniors', 'Visitas a personas mayores'), website_url: `${site}visits` },
    ],
  };
}

export const communityResources: SandboxFeature = {
  flags: ({ business }) => [
    business === Business.TOLVA
      ? CommunityResourcesFeatures.COMMUNITY_RESOURCES_EXTERNAL
      : CommunityResourcesFeatures.COMMUNITY_RESOURCES,
  ],
  operations: {
    GET_COMMUNITY_RESOURCES_CATEGORIES: getCategories,
    GET_COMMUNITY_RESOURCES_OTHER_PROGRAMS: getOtherPrograms,
    GET_COMMUNITY_RESOURCES_PROGRAMS: getPrograms,
  },
};
