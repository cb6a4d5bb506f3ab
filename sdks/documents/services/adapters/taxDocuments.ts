import { AbstractAdapter } from '@core/service';

import type { TaxDocument } from '../types';
import type { TaxDocumentsResponse } from '../wire';

export class CommercialTaxDocumentsAdapter extends AbstractAdapter {
  transformResponse({ topics }: TaxDocumentsResponse): TaxDocument[] {
    return topics.flatMap(({ documents }) => documents);
  }
}
