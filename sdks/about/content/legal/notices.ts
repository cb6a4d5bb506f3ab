/*
 * Builds the sections about the company, nondiscrimination, and waste, fraud and abuse, each as a
 * list of content blocks under its section key. Two of them follow the language that `t` chooses,
 * while the nondiscrimination notice is one constant that ignores it.
 */
import { body, h1, h3, type Translate, webLink } from '@core/content';

import type { LegalContent } from '../../contract';

// The notice is for readers of any language, so it reads the same in all.
const nonDiscrimination = [
  h3('Language Access Services - (TTY/TDD: 711)'),
  body(
    [
      '(Spanish) Puede recibir ayuda gratuita en su idioma. Llame al número de Servicios para Miembros que figura en su tarjeta de identificación.',
      '(Chinese) 您可以免費獲得中文協助。請撥打會員卡上的會員服務電話。',
      'We follow federal civil rights law. We do not exclude anyone, or treat anyone differently, because of race, color, national origin, sex, age or disability.',
    ].join('\n\n'),
  ),
];

export const noticeSections = (t: Translate): LegalContent => ({
  aboutUs: [
    body(
      t(
        'Tavrin Health is offered on behalf of your health plan through an arrangement with Tavrin Digital Platforms, a separate company. © 2020–${year}',
        'Tavrin Health se ofrece en nombre de su plan de salud mediante un acuerdo con Tavrin Digital Platforms, una compañía independiente. © 2020–${year}',
      ),
      { year: body(String(new Date().getFullYear())) },
    ),
  ],
  nonDiscrimination,
  wasteFraudAbuse: [
    h1(t('Report waste, fraud or abuse', 'Denuncie el despilfarro, el fraude o el abuso')),
    body(
      t(
        'Tell us if you are billed for care that you did not get, or if someone else uses your ID card. You do not have to give your name.',
        'Avísenos si le facturan una atención que no recibió o si otra persona usa su tarjeta de identificación. No tiene que dar su nombre.',
      ),
    ),
    webLink(t('Make a report', 'Hacer una denuncia'), 'https://www.report-health-fraud.example/'),
  ],
});
