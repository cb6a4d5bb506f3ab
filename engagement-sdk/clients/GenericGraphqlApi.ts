import { isPlainObject } from '@core/utils';

import { type ApiFetch, callOperation, post, type RequestOptions } from './createApi';

/** Sends queries, and no mutations: a representative may ask them too. */
export class GenericGraphqlApi {
  readonly basePath: string;

  constructor(
    readonly configuration: { basePath: string; language: string },
    readonly fetch: ApiFetch,
  ) {
    this.basePath = configuration.basePath;
  }

  /** The `data` of the answer. The path is one of the service parameters' `serviceEndpointPaths`. */
  async query(path: string, query: string, variables?: object, options?: RequestOptions): Promise<unknown> {
    const operation = post(path, { allowedInEmulation: true, headers: { language: 'Accept-Language' } });
    const { language } = this.configuration;
    const answer = await callOperation(this, 'query', operation, [language, { query, variables }, options]);
    if (!isPlainObject(answer) || !answer.data) throw new Error('The query was not answered', { cause: answer });
    return answer.data;
  }
}
