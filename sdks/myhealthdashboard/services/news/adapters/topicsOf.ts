import { findList } from '@core/service';

import type { TopicDTO } from '../wire';

interface Topics {
  categoryId?: string;
  id?: string;
  pagination?: unknown;
  topics: TopicDTO[];
}

/** Of a category or a page, which has none where the list is left out. */
export const topicsOf = (answer: Topics): TopicDTO[] => findList(answer, 'topics', 'categoryId', 'id', 'pagination');
