/*
 * Supplies the flags that decide which entries the about screen offers, and serves a bilingual
 * page about the new name. Signed-in members get the rows for their line of business, while one
 * flag is given out without an account.
 */
import { html } from 'hono/html';

import { Business } from '@core/models';
import { AboutFeatures } from '@sdks/about/contract';
import { ColdStateFeatures } from '@sdks/coldstate/contract';

import type { SandboxFeature } from '../backend/feature';
import { page } from '../web/page';

const ROWS = [
  AboutFeatures.ABOUT_US,
  AboutFeatures.PRIVACY,
  AboutFeatures.LEGAL,
  AboutFeatures.NONDISCRIMINATION,
  AboutFeatures.ACCESSIBILITY,
  AboutFeatures.GRIEVANCE,
  AboutFeatures.WASTE_FRAUD_ABUSE,
];

export const about: SandboxFeature = {
  // Tolva members get one more row, in a new array, because `ROWS` is shared by all accounts and
  // must not grow.
  flags: ({ business }) =>
    business === Business.TOLVA ? [...ROWS, AboutFeatures.NONDISCRIMINATION_EXTERNAL_HOT] : ROWS,
  publicFlags: () => [ColdStateFeatures.ABOUT_US],
  routes: (app) =>
    void app.get('/web/www.tavrin.example/faq/our-new-name', (c) =>
      c.html(
        page(
          'Our new name · Nuestro nuevo nombre',
          html`<p class="card">
            Only the name has changed. Your benefits, doctors and ID card stay the same, and you need do nothing.
            <span class="quiet" lang="es">
              Solo cambió el nombre. Sus beneficios, médicos y tarjeta siguen igual, y no tiene que hacer nada.
            </span>
          </p>`,
        ),
      ),
    ),
};
