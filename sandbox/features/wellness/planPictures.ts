import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Context, Hono } from 'hono';

import { Engagement } from '@core/models';

const { ActionPlanId: Id } = Engagement;

const FILES: Record<string, string> = {
  [Id.ACHIEVE_A_HEALTHY_WEIGHT]: 'loseWeight',
  [Id.EAT_HEALTHY]: 'eatHealthy',
  [Id.GET_ACTIVE]: 'getActive',
  [Id.IMPROVE_MY_SMILE]: 'linkDevice',
  [Id.INCREASE_ENERGY]: 'increaseEnergy',
  [Id.REDUCE_STRESS]: 'reduceStress',
  [Id.SLEEP_BETTER]: 'sleepWell',
};

const FOLDER = join(__dirname, '../../../sdks/myhealthdashboard/images');

function picture(c: Context) {
  const planId = /sme_md_lg_(?:plan-)?(ap\w+vr1)/.exec(c.req.path)?.[1] ?? '';
  const file = FILES[planId];
  if (!file) return c.notFound();
  return new Response(readFileSync(join(FOLDER, `${file}.png`)), { headers: { 'content-type': 'image/png' } });
}

/** The pictures of challenges and meal plans. The app asks for some of them with a doubled slash. */
export function planPictureRoutes(app: Hono): void {
  for (const folder of ['massets/dam/engage', 'public/images/dam/engage']) {
    app.get(`/api/:service/${folder}/:file{sme_md_lg_(plan-)?ap.+}`, picture);
    app.get(`/api/:service/${folder}//:file{sme_md_lg_(plan-)?ap.+}`, picture);
  }
}
