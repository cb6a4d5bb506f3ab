import { Business, MimeType } from '../models';
import type { EndpointTable, ResponseOf } from './endpointTable';

/** A canned body, or a function from the serialized request body to one. */
type MockAnswer<TResponse> = TResponse | ((body: string | undefined) => TResponse);

type MockAnswers<TTable extends EndpointTable> = { [K in keyof TTable]?: MockAnswer<ResponseOf<TTable[K]>> };

/** Canned answers by config key, then by line of business. */
export type MockTable = Record<string, Partial<Record<Business, unknown>>>;

/** A feature's mock table, typed by its endpoints: `mocksOf<typeof claimsEndpoints>({ both: { GET_LETTERS: letters } })`. */
export function mocksOf<TTable extends EndpointTable>({
  both,
  commercial,
  tolva,
}: Partial<Record<'both' | 'commercial' | 'tolva', MockAnswers<TTable>>>): MockTable {
  const table: MockTable = {};
  const add = (business: Business, answers: object) => {
    for (const [key, answer] of Object.entries(answers)) table[key] = { ...table[key], [business]: answer };
  };
  add(Business.COMMERCIAL, { ...both, ...commercial });
  add(Business.TOLVA, { ...both, ...tolva });
  return table;
}

export const BLANK_PDF = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 612 792]>>endobj
trailer<</Root 1 0 R>>
%%EOF`;

/** The mock answer of an operation that downloads a document: one blank page. */
export const mockPdf = (): Blob => new Blob([BLANK_PDF], { type: MimeType.PDF });

/** The mock of a picture, as base64: a plain blue card. */
export const BLANK_PNG =
  'iVBORw0KGgoAAAANSUhEUgAAAAgAAAAFCAIAAAD38zoCAAAAEUlEQVR42mOYe/gZVsRABwkAKfda8aGQeHYAAAAASUVORK5CYII=';
