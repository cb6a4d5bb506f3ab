import { GenericContentApi } from '../clients/contentClients';
import type { RequestOptions } from '../clients/createApi';
import { getServiceParams } from '../core/serviceParams';
import type { ServiceScope } from '../core/types';
import { getOrSet } from '../utils/getOrSet';

/**
 * Reads one of the editors' documents, in the language that it was built with, and keeps it for each member. There is
 * one service for a document: the kept one answers whatever id a later call names.
 */
export class DocumentService<Document = unknown> {
  readonly cache = { content: new Map<string, Promise<Document>>() };
  private readonly contentApi: GenericContentApi;

  constructor(
    { fetchApi, language, serviceParams }: ServiceScope,
    private readonly contentId = '',
  ) {
    this.contentApi = new GenericContentApi({ basePath: serviceParams.contentPath, language }, fetchApi);
  }

  async getContent(contentId = this.contentId, options?: RequestOptions): Promise<Document> {
    return getOrSet(
      this.cache.content,
      getServiceParams().mbrUid,
      () =>
        // What a document is taken to be is up to its row in the table of services.
        this.contentApi.getContent(contentId, options) as Promise<Document>,
    );
  }

  /** For a reader to whom it turned out to be incomplete: the next one asks again. */
  forget(): void {
    this.cache.content.clear();
  }
}
