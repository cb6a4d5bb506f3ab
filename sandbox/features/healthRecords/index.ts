/*
 * Serves the health records: paged lists for the app, a PDF for a chosen period, a family report,
 * favorite lab tests and the partner's sign-in page. Calls that name a person by `mcid` pass
 * through viewablePerson, which refuses records that the caller may not see. The lists themselves
 * come from the history and labs modules, and `document` and `plain` wrap them in pages for the
 * two ways of asking. SECTIONS turns the same lists into lines of text for the PDFs.
 */
import { html } from 'hono/html';
import { z } from 'zod';

import { MyHealthRecordsFeatures as Flag } from '@sdks/myhealthrecords/contract';
import { CategoryType } from '@sdks/myhealthrecords/services/types';
import type { DownloadRequestWire, PreferencesResponse } from '@sdks/myhealthrecords/services/wire';
import type { ViewableMembersResponse } from '@sdks/profile/contract';

import type { Call } from '../../backend/Call';
import type { SandboxFeature } from '../../backend/feature';
import { graphqlArgument } from '../../backend/graphqlArgument';
import { HttpError } from '../../backend/HttpError';
import { makePdf, pdfResponse } from '../../files';
import { type Account, fullName, type Person } from '../../members';
import { page } from '../../web/page';
import { conditionsOf, encountersOf, immunizationsOf, medicationsOf } from './history';
import { favoritesOf, historyOf, labReportsOf } from './labs';
import { viewableBy } from './people';

/**
 * The tokens carry a row number, not a page number, so this can change without touching how they
 * are read.
 */
const ROWS_PER_PAGE = 10;

/**
 * An inactive account gets no flags at all, whatever else it has, so that test must come first.
 */
function flagsFor({ dependents, traits }: Account): string[] {
  if (traits.includes('inactive')) return [];
  const flags = [Flag.MY_HEALTH_RECORDS, Flag.VISIT_SUMMARY];
  if (dependents.length > 0) flags.push(Flag.FAMILY_HEALTH_RECORDS, Flag.MULTIPLE_USERS, Flag.MY_FHR_BANNER);
  // Who is on Medicare still has the older page.
  if (traits.includes('medicare')) flags.push(Flag.FAMILY_HEALTH_RECORDS, Flag.FAMILY_HEALTH_RECORDS_WEBVIEW);
  return flags;
}

function viewablePerson(call: Call, mcid: string): Person {
  const person = call.personOnPlan(mcid);
  // `includes` compares by identity: the person must be the very object that viewableBy lists, and
  // a copy with the same fields would be refused.
  if (!viewableBy(call).includes(person)) throw new HttpError(403, 'These records are not yours to see.');
  return person;
}

const personNamed = (call: Call) => viewablePerson(call, graphqlArgument(call, 'mcid'));

/** The first page is "1", and each later one the token that came with the page before it. */
function pageOf<TEntry>(entries: TEntry[], page: string) {
  // The token after-10 starts at row 10. Any other text does not match, becomes NaN and is refused
  // below with a 400.
  const first = page === '1' ? 0 : Number(/^after-(\d+)$/.exec(page)?.[1]);
  if (Number.isNaN(first)) throw new HttpError(400, 'There is no such page.');
  const end = first + ROWS_PER_PAGE;
  // With 24 entries the first page points to after-10, the second to after-20, and the third holds
  // the last 4 and has null. Exactly 20 entries end after two pages, without an empty third. A
  // token beyond the end gives no entries and null.
  return { entries: entries.slice(first, end), meta: { next: end < entries.length ? `after-${end}` : null } };
}

/**
 * The field name must match the one in the GraphQL document, as it becomes the key of the answer.
 * The person is checked before the page, so records that are off limits give 403 even with a bad
 * page.
 */
const document =
  <TEntry>(field: string, entriesOf: (call: Call, person: Person) => TEntry[]) =>
  (call: Call) => ({ data: { [field]: pageOf(entriesOf(call, personNamed(call)), graphqlArgument(call, 'page')) } });

/** The commercial line asks for some records without a document. */
const plain =
  <TEntry>(field: string, entriesOf: (call: Call, person: Person) => TEntry[]) =>
  (call: Call) => {
    const { mcid, page } = call.parse(z.object({ mcid: z.string(), page: z.string() }));
    return { data: { [field]: pageOf(entriesOf(call, viewablePerson(call, mcid)), page) } };
  };

/**
 * Every line has to begin with a date of ten characters, because `download` filters the finished
 * text by it. Typing the record by CategoryType makes a new category without an entry here fail to
 * compile.
 */
const SECTIONS: Record<CategoryType, { linesOf: (call: Call, person: Person) => string[]; title: [string, string] }> = {
  CONDITIONS: {
    // Conditions carry a time as well, so the date is cut to the day to match the other sections.
    linesOf: (call, person) => conditionsOf(call, person).map(({ date, name }) => `${date?.slice(0, 10)}  ${name}`),
    title: ['Health conditions', 'Afecciones'],
  },
  IMMUNIZATIONS: {
    linesOf: (call, person) =>
      immunizationsOf(call, person).map(({ name, occuranceDate }) => `${occuranceDate}  ${name}`),
    title: ['Immunizations and vaccines', 'Inmunizaciones y vacunas'],
  },
  LABRESULTS: {
    linesOf: (call, person) => labReportsOf(call, person).map(({ date, name }) => `${date}  ${name}`),
    title: ['Lab results', 'Resultados de análisis'],
  },
  MEDICATIONS: {
    linesOf: (call, person) =>
      medicationsOf(call, person).map(({ name, whenHandedOver }) => `${whenHandedOver}  ${name}`),
    title: ['Medications', 'Medicamentos'],
  },
};

/**
 * Insists on full dates with year, month and day. The comparison of text in `download` relies on
 * that form.
 */
const day = z.iso.date();
const downloadRequest: z.ZodType<DownloadRequestWire> = z.object({
  include: z.array(z.enum(CategoryType)).min(1),
  mcid: z.string(),
  period: z.object({ end: day, start: day }),
});

/**
 * Puts the chosen sections one after another in the order of the request, each under its title in
 * capitals.
 */
function download(call: Call): Promise<Response> {
  const { include, mcid, period } = call.parse(downloadRequest);
  const person = viewablePerson(call, mcid);
  // Both ends count, so a period that starts and ends on the same day still finds the entries of
  // that day. If the start lies after the end, no line passes.
  const isInPeriod = (line: string) => line.slice(0, 10) >= period.start && line.slice(0, 10) <= period.end;
  return pdfResponse({
    lines: include.flatMap((category) => {
      const { linesOf, title } = SECTIONS[category];
      // The title is added after the filter, so a section with nothing in the period still shows
      // its heading.
      return [call.say(...title).toUpperCase(), ...linesOf(call, person).filter(isInPeriod)];
    }),
    title: call.say(`Health records of ${fullName(person)}`, `Historia médica de ${fullName(person)}`),
  });
}

/**
 * Gives up to four conditions for each person the caller may see. conditionsOf sorts newest first,
 * so these are the latest ones. The PDF goes out as base64 text, unlike the file that `download`
 * answers with.
 */
async function getFamilyReport(call: Call): Promise<string> {
  const lines = viewableBy(call).flatMap((person) => [
    fullName(person).toUpperCase(),
    ...SECTIONS.CONDITIONS.linesOf(call, person).slice(0, 4),
  ]);
  const pdf = await makePdf({ lines, title: call.say('Family health record', 'Historia médica familiar') });
  return pdf.toString('base64');
}

/** The partner keeps the records of a family, and asks everyone to sign in there. */
const familyRecords = html`<p class="card">
  Sign in here with your member ID, and see the records of your whole family in one place.
  <span class="quiet" lang="es">
    Inicie sesión aquí con su ID de miembro y vea los historiales de toda su familia en un solo lugar.
  </span>
</p>`;

export const healthRecords: SandboxFeature = {
  flags: flagsFor,
  // Matches sites that begin with "records." or "family-records.", and shows the same sign-in page
  // for whatever page is asked. `void` drops the app that `get` returns.
  routes: (app) =>
    void app.get('/web/:site{(family-)?records\\.[^/]+}/:page', (c) =>
      c.html(page('Family health record · Historia familiar', familyRecords)),
    ),
  graphql: {
    conditions: document('conditions', conditionsOf),
    // Answers true also when the code was not among the favorites, so deleting twice does no harm.
    deletePreference(call) {
      favoritesOf(personNamed(call)).delete(graphqlArgument(call, 'code'));
      return { data: { deletePreference: true } };
    },
    diagnosticReports: document('diagnosticReports', labReportsOf),
    // Visits come without pages: the answer has no `meta`, and a page argument is not read.
    encounters: (call) => ({ data: { encounters: { entries: encountersOf(call, personNamed(call)) } } }),
    immunizations: document('immunizations', immunizationsOf),
    medicationDispenses: document('medicationDispenses', medicationsOf),
    observations: (call) => ({
      data: { observations: { entries: historyOf(call, personNamed(call), graphqlArgument(call, 'code')) } },
    }),
    // Favorites are kept as pairs of code and name, and are spread into a list because the wire
    // wants objects.
    preferences: (call): PreferencesResponse => ({
      data: { preferences: { labs: [...favoritesOf(personNamed(call))].map(([code, name]) => ({ code, name })) } },
    }),
    // The code is the key, so saving a test again changes its name and adds no second entry.
    updatePreference(call) {
      favoritesOf(personNamed(call)).set(graphqlArgument(call, 'code'), graphqlArgument(call, 'name'));
      return { data: { updatePreference: true } };
    },
  },
  operations: {
    GET_HEALTH_RECORDS: download,
    GET_MEDICAL_CONDITIONS: plain('conditions', conditionsOf),
    GET_MHR_MEDICATIONS: plain('medicationDispenses', medicationsOf),
    GET_MHR_VIEWABLE_MEMBERS: (call): ViewableMembersResponse => ({
      allowedMembers: viewableBy(call).map(({ dateOfBirth: dob, firstName: firstNm, lastName: lastNm, mbrUid }) => ({
        member: { dob, firstNm, lastNm, mbrUid },
      })),
    }),
    GET_MY_FHR_REPORTS: getFamilyReport,
  },
};
