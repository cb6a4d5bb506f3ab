import type { Hono } from 'hono';

import { Engagement } from '@core/models';

import { makePng } from '../../files';
import { findTopic, newsTopics, type Topic } from './topics';

const { TopicCategory } = Engagement;

type Look = [from: string, to: string, emblem: string];

const TOOTH: Look = [
  '#14647A',
  '#5FB3C4',
  '<path d="M20 12c-3-2-9-3-9 4 0 5 3 6 4 13 .500 3 3 3 3 0 0-4 .500-6 2-6s2 2 2 6c0 3 2.500 3 3 0 1-7 4-8 4-13 0-7-6-6-9-4Z"/>',
];

const looks: Partial<Record<string, Look>> = {
  [TopicCategory.EXERCISE]: ['#0B4F8A', '#59A6CF', '<path d="M8 20h24M11 14v12M15 11v18M25 11v18M29 14v12"/>'],
  [TopicCategory.FAMILY_HEALTH]: [
    '#8A3B5E',
    '#D98BA5',
    '<circle cx="14" cy="14" r="4"/><circle cx="27" cy="17" r="3"/><path d="M6 31c0-6 3-10 8-10s8 4 8 10m0-4c1-2 3-3 5-3 4 0 6 3 6 7"/>',
  ],
  [TopicCategory.HEALTHY_EATING]: [
    '#2F6B2A',
    '#9CC25A',
    '<path d="M20 14c-3-3-10-2-10 6 0 6 5 12 8 12 1 0 1-1 2-1s1 1 2 1c3 0 8-6 8-12 0-8-7-9-10-6Zm0 0c0-3 1-5 4-6"/>',
  ],
  [TopicCategory.MIND_BODY]: [
    '#0D5C63',
    '#6DB8AE',
    '<path d="M20 30c-6 0-12-3-14-9 5-1 8 0 10 2-1-5 1-9 4-12 3 3 5 7 4 12 2-2 5-3 10-2-2 6-8 9-14 9Z"/>',
  ],
  [TopicCategory.SLEEP]: [
    '#252B63',
    '#7C7FC4',
    '<path d="M24 8a13 13 0 1 0 8 19A14 14 0 0 1 24 8Zm7 2v5m-2.500-2.500h5"/>',
  ],
};

function draw({ category, index }: Topic): Buffer {
  const [from, to, emblem] = looks[category] ?? TOOTH;
  // Each picture of a category is a little different.
  const [x, y] = [90 + ((index * 137) % 420), 60 + ((index * 71) % 230)];
  return makePng(`<svg xmlns="http://www.w3.org/2000/svg" width="600" height="338">
    <linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="600" height="338" fill="url(#g)"/>
    <g fill="#fff" fill-opacity=".12"><circle cx="${x}" cy="${y}" r="110"/><circle cx="${600 - x}" cy="${338 - y}" r="60"/></g>
    <g transform="translate(190 60) scale(5.500)" fill="none" stroke="#fff" stroke-width="1.600" stroke-linecap="round"
      stroke-linejoin="round">${emblem}</g></svg>`);
}

/** In the lists of the back end it has no picture, only in its own record. */
export const WITHOUT_LIST_PICTURE = 'healthy-eating-3';

export const PICTURES = '/files/health-news';

const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

function answer(topic: Topic | undefined): Response {
  if (!topic) return new Response(null, { status: 404 });
  const picture = drawn.get(topic.id) ?? new Uint8Array(draw(topic));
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
