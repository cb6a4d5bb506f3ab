import type { ArticleAnswer } from '@sdks/engagement/clients/ActivityContentApi';

import type { Call } from '../../backend/Call';
import { careManagerTopics } from './topics';

/** A care manager's article comes as its publisher wrote it: under a heading of its own, and with links. */
export function withLinks({ say }: Call, article: ArticleAnswer): ArticleAnswer {
  const position = careManagerTopics.findIndex(({ id }) => id === article.id);
  const next = careManagerTopics[(position + 1) % careManagerTopics.length];
  if (position < 0 || !next) return article;
  return {
    ...article,
    textWithHtml: `<div class="HwContentHeader"><h1>${article.title}</h1></div>${article.textWithHtml}<h3>${say(
      'Read on',
      'Siga leyendo',
    )}</h3><ul><li><a data-articleid="${next.id}">${say(...next.title)}</a></li><li><a href="https://www.quellan.example/articles/${next.id}">${say(
      'What our partner writes about it',
      'Lo que escribe nuestro socio',
    )}</a></li></ul>`,
  };
}
