import type { Hono } from 'hono';

import { Engagement } from '@core/models';

import { drawEmblem, emblems } from '../../emblems';
import { findTopic, newsTopics, type Topic } from './topics';

const { TopicCategory } = Engagement;

const looks: Partial<Record<string, (typeof emblems)[keyof typeof emblems]>> = {
  [TopicCategory.EXERCISE]: emblems.dumbbell,
  [TopicCategory.FAMILY_HEALTH]: emblems.family,
  [TopicCategory.HEALTHY_EATING]: emblems.apple,
  [TopicCategory.MIND_BODY]: emblems.lotus,
  [TopicCategory.SLEEP]: emblems.moon,
};

/** In the lists of the back end it has no picture, only in its own record. */
export const WITHOUT_LIST_PICTURE = 'healthy-eating-3';

export const PICTURES = '/files/health-news';

const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

function answer(topic: Topic | undefined): Response {
  if (!topic) return new Response(null, { status: 404 });
  const picture =
    drawn.get(topic.id) ?? new Uint8Array(drawEmblem(looks[topic.category] ?? emblems.tooth, topic.index));
  drawn.set(topic.id, picture);
  return new Response(picture, { headers: { 'content-type': 'image/png' } });
}

/** The pictures of health news, where each line's back end keeps them. */
export function pictureRoutes(app: Hono): void {
  const folders = ['massets/dam/engage', 'public/images', 'public/images/dam/engage'];
  for (const folder of folders) {
    app.get(`/api/:service/${folder}/:file`, (c, next) => {
      const id = /^sme_md_lg_(.+)\.(jpg|png)$/.exec(c.req.param('file'))?.[1];
      // A category has the picture of its first item.
      const topic = findTopic(id) ?? newsTopics.find(({ author, category }) => id === category || id === author);
      // The same folders hold the pictures of other features.
      return topic ? answer(topic.id === WITHOUT_LIST_PICTURE ? undefined : topic) : next();
    });
  }
  app.get(`${PICTURES}/:id`, (c) => answer(findTopic(c.req.param('id'))));
}
