import { buildService, httpError } from '@testing/service';

import { AbstractGraphQLAdapter, AbstractService, endpointsOf, http, type ServiceContext } from '.';
import { mappedCache, simpleCache } from '../cache';
import { runCleanUp } from '../lifecycle';

const table = { GET_LETTERS: http.get<{ titles: string[] }>('/members/{mbrUid}/letters') };
const { GET_LETTERS } = endpointsOf(table);

describe('an endpoint', () => {
  test.each([
    [{ mbrUid: 'a' }, '/members/a/letters'],
    [{ mbrUid: '../b?c', q: 'x&y=1' }, '/members/..%2Fb%3Fc/letters?q=x%26y%3D1'],
    [{ page: 0, mbrUid: 7, cached: false, sortBy: undefined }, '/members/7/letters?page=0&cached=false'],
  ])('places %j', (params, path) => {
    expect(GET_LETTERS.setParams(params).getEndpoint(table)).toBe(path);
    expect(GET_LETTERS.setParams(Object.entries(params)).getEndpoint(table)).toBe(path);
    expect(GET_LETTERS.setParams(new Map(Object.entries(params))).getEndpoint(table)).toBe(path);
  });

  test.each([undefined, '..'])('refuses the path parameter %s', (mbrUid) => {
    expect(() => GET_LETTERS.setParams({ mbrUid }).getEndpoint(table)).toThrow('{mbrUid}');
  });

  test('forgets its parameters with each member', async () => {
    for (const mbrUid of ['first', 'second']) {
      GET_LETTERS.setParams({ mbrUid });
      await runCleanUp('familySwitch');
      expect(GET_LETTERS.getParams()).toBeUndefined();
    }
  });
});

class LettersService extends AbstractService<ServiceContext> {
  async search(query: { q: string; page?: number }): Promise<string[]> {
    const body = await this.serviceProvider.callService(GET_LETTERS.setParams({ mbrUid: this.mbrUid, ...query }));
    return body.titles;
  }

  @simpleCache
  getLetters(): Promise<string[]> {
    return this.search({ q: '' }).catch((error: unknown) => {
      throw this.getUIError(error, { title: 'No letters' });
    });
  }

  forget(): void {
    this.simpleCaches.get('getLetters')?.clearCache();
  }
}

class CachedLettersService extends LettersService {
  @mappedCache
  override search(query: { q: string; page?: number }): Promise<string[]> {
    return super.search(query);
  }
}

describe('a service', () => {
  const answers = { GET_LETTERS: { titles: ['Welcome'] } };

  test('hands out its overriding methods bound, and caches them by the content of their arguments', async () => {
    const { service, calls } = buildService(CachedLettersService, { answers });
    const { search } = service;
    expect(search).toBe(service.search);
    await expect(search({ q: 'a', page: 1 })).resolves.toEqual(['Welcome']);
    await search({ page: 1, q: 'a' });
    await search({ q: 'b' });
    expect(calls.map(({ params }) => params)).toEqual([
      { mbrUid: 'member-1', q: 'a', page: 1 },
      { mbrUid: 'member-1', q: 'b' },
    ]);
  });

  test('asks again after its cache is cleared and after a family switch', async () => {
    const { service, calls } = buildService(LettersService, { answers });
    for (const step of [service.forget, () => {}, service.forget, () => runCleanUp('familySwitch')]) {
      await Promise.resolve(step());
      await service.getLetters();
    }
    expect(calls).toHaveLength(3);
  });

  test('attaches screen texts to a failure', async () => {
    const { service } = buildService(LettersService, { answers: { GET_LETTERS: httpError(500) } });
    await expect(service.getLetters()).rejects.toMatchObject({ status: 500, title: 'No letters' });
  });

  test('has no member id without a member', async () => {
    const { service } = buildService(LettersService, { state: { memberContext: undefined } });
    await expect(service.getLetters()).rejects.toThrow('memberContext not in state, cannot get mbrUid');
  });
});

describe('a GraphQL adapter', () => {
  class Adapter extends AbstractGraphQLAdapter {
    protected readonly gqlTemplate = 'f(a: $page, b: $pageSize)';
  }
  const adapter = new Adapter();

  test.each([
    [{ page: 1, pageSize: 20 }, 'f(a: 1, b: 20)'],
    [{ page: '") { secret } #\n', pageSize: true }, 'f(a: "\\") { secret } #\\n", b: true)'],
    [{ page: '\\", admin: true, c: "', pageSize: '"""' }, 'f(a: "\\\\\\", admin: true, c: \\"", b: "\\"\\"\\"")'],
    [{ page: '$pageSize $&', pageSize: undefined }, 'f(a: "$pageSize $&", b: null)'],
    [{ page: ['a', { b: 1 }] }, 'f(a: ["a", {b: 1}], b: $pageSize)'],
  ])('fills in %j', (params, query) => {
    expect(adapter.transformToGraphQL(adapter.buildDTO(params))).toEqual({ query });
  });

  test('refuses a field name that would close its record', () => {
    const dto = adapter.buildDTO({ page: { 'a: 1}) { secret } #': 1 } });
    expect(() => adapter.transformToGraphQL(dto)).toThrow('Not a GraphQL name');
  });

  test('writes an enum bare, and refuses one that is no name', () => {
    expect(adapter.transformToGraphQL({ page: { value: 'FIRST', isEnum: true } }).query).toContain('a: FIRST,');
    expect(() => adapter.transformToGraphQL({ page: { value: 'A) { x }', isEnum: true } })).toThrow(
      'Not a GraphQL name',
    );
  });
});
