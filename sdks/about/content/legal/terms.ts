/*
 * Builds the terms of use as an index page and one page for each clause. A single list of clauses
 * feeds both: its keys and titles become the links of the index, and its titles and blocks become
 * the pages that those links lead to. A clause added to the list therefore gets its link and its
 * page together, and the two cannot drift apart. The texts pass through `t`, so one result holds
 * one language.
 */
import { body, h1, h3, pageLink, type Translate, webLink } from '@core/content';
import type { ContentBlock } from '@core/models';
import { partnerUrl } from '@platform/settings';

import type { LegalContent } from '../../contract';

/**
 * The key comes first, then the title, then as many blocks as the clause needs. The rest element
 * lets the code below take off the first two and keep the others as one array. Key and title are
 * both strings, so the compiler does not notice when they are swapped.
 */
type Clause = [key: string, title: string, ...blocks: ContentBlock[]];

/**
 * The address is used twice: `partnerUrl` turns it into the target, and the second argument passes
 * it on as it is written. Giving it once here keeps the two from differing.
 */
const addressLink = (address: string) => webLink(partnerUrl(address), address);

/**
 * A function and not a constant, since the texts depend on `t`. The order of the list is the order
 * of the links on the index page. Keys must be unique: with a repeated key both links would name
 * the same page, and the later clause would replace the earlier one. The key must not be
 * `termsOfUse` either, because the clause pages are spread after the index and would overwrite it.
 */
const clauses = (t: Translate): Clause[] => [
  [
    'appropriatenessOfContent',
    t('Appropriateness of Content', 'Contenido adecuado'),
    body(
      t(
        'This app is not meant for children under 13, and we do not knowingly collect information from them. Parents should supervise how their children use it.',
        'Esta aplicación no está dirigida a menores de 13 años y no recopilamos información suya a sabiendas. Los padres deben supervisar cómo la usan sus hijos.',
      ),
    ),
  ],
  [
    'changesOfTerms',
    t('Changes to these Terms', 'Cambios a estos Términos'),
    body(
      t(
        'We may change these terms at any time. By using the app after a change, you accept it. These terms were last updated on November 1, 2016.',
        'Podemos cambiar estos términos en cualquier momento. Si usted usa la aplicación después de un cambio, lo acepta. La última actualización fue el 1 de noviembre de 2016.',
      ),
    ),
  ],
  [
    'discountOffers',
    t('Discount Offers', 'Ofertas de descuento'),
    body(
      t(
        'Discounts come from independent vendors and are not part of your health plan. A vendor can change or end them at any time.',
        'Los descuentos los ofrecen proveedores independientes y no forman parte de su plan de salud. Pueden cambiarlos o cancelarlos en cualquier momento.',
      ),
    ),
  ],
  [
    'limitations',
    t('Limitations', 'Limitaciones'),
    body(
      t(
        'The app gives general information and is not medical advice. If it differs from your plan documents, the documents apply.',
        'La aplicación ofrece información general y no es asesoramiento médico. Si difiere de los documentos de su plan, prevalecen los documentos.',
      ),
    ),
  ],
  [
    'linkingToOtherApplications',
    t('Linking to Other Applications', 'Enlaces a otras aplicaciones'),
    body(
      t(
        'Some links lead to websites and apps that others run. We are not responsible for them, and their own terms and privacy policies apply.',
        'Algunos enlaces llevan a sitios web y aplicaciones de terceros. No somos responsables de ellos y se aplican sus propios términos y políticas de privacidad.',
      ),
    ),
  ],
  [
    'symptomCheckerAndVirtualCare',
    t('Symptom Checker and Virtual Care', 'Verificador de síntomas y atención virtual'),
    body(
      t(
        'The symptom checker suggests what kind of care may suit common symptoms. In an emergency, call 911.',
        'El verificador de síntomas sugiere qué tipo de atención puede convenir para síntomas comunes. En una emergencia, llame al 911.',
      ),
    ),
    body(
      t(
        'You must be 18 or older to use it. A parent or guardian may use it for a child.',
        'Debe tener 18 años o más para usarlo. Un padre, madre, tutor o tutora puede usarlo por un menor.',
      ),
    ),
    body(
      t(
        'It gives no diagnosis and does not replace a visit with a doctor.',
        'No ofrece un diagnóstico ni sustituye la consulta con un médico.',
      ),
    ),
    body(
      t(
        'An outside vendor provides the symptom checker, and Pellora Online provides virtual care.',
        'Un proveedor externo ofrece el verificador de síntomas y Pellora Online ofrece la atención virtual.',
      ),
    ),
    body(
      t(
        'By agreeing to these terms, you also agree to theirs.',
        'Al aceptar estos términos, también acepta los suyos.',
      ),
    ),
    body(t('Pellora Online Terms of Use', 'Términos de uso de Pellora Online')),
    addressLink('https://www.pellora.example/terms'),
    body(t('Pellora Online Privacy Policy', 'Política de privacidad de Pellora Online')),
    addressLink('https://www.pellora.example/privacy'),
  ],
  [
    'useOfVoiceEnabledDevices',
    t('Use of Voice-Enabled Devices', 'Uso de dispositivos con control por voz'),
    h3(t('Authorization:', 'Autorización:')),
    body(
      t(
        "By enabling our skill on a voice device, you authorize us to disclose your plan information to the device's maker. From then on, your plan's privacy rules no longer protect that information.",
        'Al activar nuestra función en un dispositivo de voz, usted nos autoriza a compartir la información de su plan con su fabricante. Desde ese momento, las normas de privacidad de su plan dejan de protegerla.',
      ),
    ),
    h3(t('Additional Information: ', 'Información adicional: ')),
    body(
      t(
        'Your enrollment, benefits and payments do not depend on whether you use the skill.',
        'Su inscripción, sus beneficios y sus pagos no dependen de que use esta función.',
      ),
    ),
    body(
      t(
        "You can disable it at any time in the device's own app.",
        'Puede desactivarla en cualquier momento desde la aplicación del dispositivo.',
      ),
    ),
  ],
  [
    'termination',
    t('Termination', 'Terminación'),
    body(
      t(
        'You can stop using the app at any time. We may end your access if you break these terms. Neither changes your coverage.',
        'Puede dejar de usar la aplicación cuando quiera. Podemos retirarle el acceso si incumple estos términos. Ninguna de las dos cosas afecta su cobertura.',
      ),
    ),
  ],
  [
    'questions',
    t('Questions', 'Preguntas'),
    body(
      t(
        'If you have a question about these terms, call customer service at the toll-free number on the back of your ID card.',
        'Si tiene preguntas sobre estos términos, llame a servicio al cliente al número gratuito que figura al dorso de su tarjeta de identificación.',
      ),
    ),
  ],
];

/**
 * Returns the index under `termsOfUse`, which is the key that the landing screen opens, and beside
 * it one entry for each clause. With the nine clauses above, the index has 11 blocks: the title,
 * the introduction and nine links. A clause page starts with its own title as `h1`, so the clauses
 * leave the title out of their blocks. The symptom checker clause, for example, has nine blocks
 * and gives a page of ten.
 */
export function termsSections(t: Translate): LegalContent {
  // Built once and read twice below, so links and pages come from the same keys and titles. The
  // clause `termination` gives a link with that key on the index and a page `[h1, body]` under the
  // same key.
  const all = clauses(t);
  return {
    termsOfUse: [
      h1(t('Terms of Use', 'Términos de uso')),
      body(
        t(
          'By using Tavrin Health, you agree to these terms. Please read each of them.',
          'Al usar Tavrin Health, acepta estos términos. Lea cada uno de ellos.',
        ),
      ),
      ...all.map(([key, title]) => pageLink(title, key)),
    ],
    ...Object.fromEntries(all.map(([key, title, ...blocks]) => [key, [h1(title), ...blocks]])),
  };
}
