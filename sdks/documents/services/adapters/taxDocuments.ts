/*
 * Flattens the tax forms of all topics into one list, in which a topic without documents adds
 * nothing.
 */
import { AbstractAdapter, findList } from '@core/service';

import type { TaxDocument } from '../types';
import type { TaxDocumentsResponse } from '../wire';

export class CommercialTaxDocumentsAdapter extends AbstractAdapter {
  transformResponse(answer: TaxDocumentsResponse): TaxDocument[] {
    return findList(answer, 'topics').flatMap(({ documents = [] }) => documents);
  }
}
