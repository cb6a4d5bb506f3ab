import { Business } from '../models';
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
