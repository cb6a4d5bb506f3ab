import { isPlainObject } from '@core/utils';

import { GenericContentApi } from '../clients/contentClients';
import type { RequestOptions } from '../clients/createApi';
import { getServiceParams } from '../core/serviceParams';
import type { ServiceScope } from '../core/types';
import { getOrSet } from '../utils/getOrSet';

type KeyOf<Document> = Document extends object ? Extract<keyof Document, string> : never;

/**
 * Reads one of the editors' documents, in the language that it was built with, and keeps it for each member. There is
 * one service for a document: the kept one answers whatever id a later call names.
 */
export class DocumentService<Document = unknown> {
  readonly cache = { content: new Map<string, Promise<Document>>() };
  /** What tells it from an answer of another kind, which must not be kept: it has one of these fields. */
  private readonly marks: string[];
  private readonly contentApi: GenericContentApi;

  constructor(
    { fetchApi, language, serviceParams }: ServiceScope,
    private readonly contentId = '',
    ...marks: KeyOf<Document>[]
  ) {
    this.marks = marks;
    this.contentApi = new GenericContentApi({ basePath: serviceParams.contentPath, language }, fetchApi);
  }

  async getContent(contentId = this.contentId, options?: RequestOptions): Promise<Document> {
    return getOrSet(this.cache.content, getServiceParams().mbrUid, async () => {
      const document: unknown = await this.contentApi.getContent(contentId, options);
      if (this.marks.length > 0 && !(isPlainObject(document) && this.marks.some((mark) => mark in document)))
        throw new Error(`The answer is not the document ${contentId}`);
      // What else it holds is up to its row in the table of services.
      return document as Document;
    });
  }

  /** For a reader to whom it turned out to be incomplete: the next one asks again. */
  forget(): void {
    this.cache.content.clear();
  }
}
