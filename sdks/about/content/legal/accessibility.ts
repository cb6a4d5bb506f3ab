/*
 * Builds the accessibility part of the legal content in the language that `t` chooses. The result
 * maps section keys to lists of content blocks: `accessibility` is a menu of page links, and the
 * other entries are the pages that those links name by key. A new page therefore needs both a link
 * in the menu and an entry under the same key. Web addresses aren't written into the sentences but
 * put in through a placeholder.
 */
import { body, bullets, h1, pageLink, type Translate, webLink } from '@core/content';
import { ContentBlockKey as Key } from '@core/models';
import { partnerUrl } from '@platform/settings';

import type { LegalContent } from '../../contract';

/**
 * Makes the values for a text that contains `${website}`. Those texts are ordinary quoted strings,
 * not template literals, so the placeholder reaches `body` as it is, and its name has to match
 * this key in both languages. The label shows what partnerUrl makes of the address, followed by
 * the remark, while the link itself gets the address as written. A remark thus changes what is
 * read, not where the link leads.
 */
const website = (address: string, remark = '') => ({ website: webLink(`${partnerUrl(address)}${remark}`, address) });

export function accessibilitySections(t: Translate): LegalContent {
  // Tells Spanish readers that the linked guidelines are in English. The space at its start is
  // needed because `website` appends the remark directly to the address. The links about PDFs are
  // given no remark.
  const inEnglish = t('', ' (en inglés)');
  // One block shared by the pages on mobile and website accessibility, so a change of wording
  // reaches both. The page on alternative formats has the phone instructions in a sentence of its
  // own, which has to be changed separately.
  const askForHelp = body(
    t(
      'If something is hard to use, call Member Services at the number on your ID card (TTY 711).',
      'Si algo le resulta difícil de usar, llame a Servicios para Miembros al número de su tarjeta de identificación (TTY 711).',
    ),
  );

  // The menu's key is the plain word `accessibility`, by which the navigator's title table also
  // knows the section. Each page's title is written twice, in its link here and in the page's own
  // `h1`, so a renamed page needs both changed in both languages.
  return {
    accessibility: [
      pageLink(t('General Accessibility', 'Accesibilidad general'), Key.GENERAL_ACCESSIBILITY),
      pageLink(t('Mobile Accessibility', 'Accesibilidad móvil'), Key.ACCESSIBILITY_MOBILE),
      pageLink(t('Website Accessibility', 'Accesibilidad del sitio web'), Key.WEBSITE_ACCESSIBILITY),
      pageLink(
        t('PDF (Portable Document Format) Accessibility', 'Accesibilidad PDF (formato de documento portátil)'),
        Key.PDF_ACCESSIBILITY,
      ),
      pageLink(t('Alternative Formats', 'Formatos alternativos'), Key.ALTERNATIVE_FORMATS),
    ],
    [Key.GENERAL_ACCESSIBILITY]: [
      h1(t('General Accessibility', 'Accesibilidad general')),
      body(
        t(
          'We want everyone to be able to manage their health plan. We have adopted the Web Content Accessibility Guidelines 2.0, level AA, and Section 508 as our standards.',
          'Queremos que todas las personas puedan administrar su plan de salud. Nos regimos por las Pautas de Accesibilidad para el Contenido Web 2.0, nivel AA, y por la Sección 508.',
        ),
      ),
      body(
        t('Read about the guidelines at ${website}', 'Consulte las pautas en ${website}'),
        website('https://www.w3.org/WAI/', inEnglish),
      ),
      body(
        t('See how they apply to phones at ${website}', 'Descubra cómo se aplican a los teléfonos en ${website}'),
        website('https://www.w3.org/WAI/standards-guidelines/mobile/', inEnglish),
      ),
    ],
    [Key.ACCESSIBILITY_MOBILE]: [
      h1(t('Mobile Accessibility', 'Accesibilidad móvil')),
      body(
        t(
          "This app works with your phone's screen reader and follows its text size. You can change both in your phone's accessibility settings.",
          'Esta aplicación funciona con el lector de pantalla de su teléfono y respeta el tamaño del texto. Puede cambiar ambos en los ajustes de accesibilidad.',
        ),
      ),
      askForHelp,
    ],
    [Key.WEBSITE_ACCESSIBILITY]: [
      h1(t('Website Accessibility', 'Accesibilidad del sitio web')),
      body(
        t(
          'You can use our website with a keyboard or a screen reader, and enlarge its pages in your browser.',
          'Puede usar nuestro sitio web con el teclado o con un lector de pantalla, y ampliar sus páginas en el navegador.',
        ),
      ),
      askForHelp,
    ],
    [Key.PDF_ACCESSIBILITY]: [
      h1(t('PDF (Portable Document Format) accessibility', 'Accesibilidad PDF (formato de documento portátil)')),
      body(
        t(
          'We prepare our PDF documents for screen readers. They have:',
          'Preparamos nuestros documentos PDF para los lectores de pantalla. Incluyen:',
        ),
      ),
      bullets(
        body(
          t('Tags for table headings and structure', 'Etiquetas para los encabezados y la estructura de las tablas'),
        ),
        body(t('Alternative text for pictures', 'Texto alternativo para las imágenes')),
        body(t('A logical reading and tabbing order', 'Un orden lógico de lectura y tabulación')),
        body(t('The language of each passage', 'El idioma de cada pasaje')),
        body(t('Linked tables of contents and bookmarks', 'Índices con enlaces y marcadores')),
        body(t('A label for every form field', 'Una etiqueta para cada campo de formulario')),
      ),
      body(
        t(
          'Older documents may lack some of these. Ask Member Services, and we will send one in another format.',
          'A los documentos antiguos puede faltarles algo de esto. Pídalos a Servicios para Miembros y se los enviaremos en otro formato.',
        ),
      ),
      body(
        t(
          'Learn more about accessible PDFs at ${website}',
          'Obtenga más información sobre los PDF accesibles en ${website}',
        ),
        website('https://www.pdf-reader.example/accessibility'),
      ),
      body(
        t('Get a free PDF reader at ${website}', 'Descargue un lector de PDF gratuito en ${website}'),
        website('https://www.pdf-reader.example/download'),
      ),
    ],
    [Key.ALTERNATIVE_FORMATS]: [
      h1(t('Alternative Formats', 'Formatos alternativos')),
      body(
        t(
          'You can get any plan document in large print, braille or audio at no cost. Call Member Services at the number on your ID card (TTY 711).',
          'Puede recibir sin costo cualquier documento del plan en letra grande, braille o audio. Llame a Servicios para Miembros al número de su tarjeta de identificación (TTY 711).',
        ),
      ),
    ],
  };
}
