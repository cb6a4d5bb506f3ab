/*
 * Builds the privacy policy page and the notices that it links to, all from one list. Each notice
 * is a tuple of its key, its title and its blocks. privacySections goes through the list twice,
 * once for the links on the policy page and once for the pages behind them, so a notice can't have
 * a link without a page, and its title is written in one place. To add a notice, add a tuple;
 * nothing else here has to change.
 */
import { body, bullets, h1, h5, pageLink, spacing, type Translate, webLink } from '@core/content';
import { type ContentBlock, ContentBlockKey as Key } from '@core/models';
import { ownUrl } from '@platform/settings';

import type { LegalContent } from '../../contract';

/**
 * Takes the bare file name, without folder or ending: `california-residents` becomes the path
 * `/privacy/california-residents.pdf`, which ownUrl turns into an address. A name changed here has
 * to match the document that is served there.
 */
const notice = (name: string) => ownUrl(`/privacy/${name}.pdf`);

/**
 * The key and the title are required and come first; any number of blocks may follow, even none.
 * privacySections takes the tuple apart by position, so the order matters. The title is a plain
 * string rather than a block because it serves both as a link's label and as a page's heading.
 */
type Notice = [key: Key, title: string, ...blocks: ContentBlock[]];

/**
 * A function rather than a constant, because the texts depend on `t`. The order of the list is the
 * order of the links on the policy page. Keys have to differ: with a repeated key both links would
 * appear, but both would lead to the later notice. The blocks leave out the title, since
 * privacySections puts it above them as an `h1`. Both the English and the Spanish PDF of the HIPAA
 * notice are offered whichever language is chosen, so their labels say which is which.
 */
const notices = (t: Translate): Notice[] => [
  [
    Key.PERSONAL_INFORMATION,
    t(
      'Personal Information (including Social Security Number) Privacy Protection Policy',
      'Política de Protección de la Privacidad de la Información Personal',
    ),
    body(
      t(
        'We collect personal information, such as your name, address and Social Security number, only when we need it to run your plan.',
        'Recopilamos información personal, como su nombre, dirección y número de Seguro Social, solo cuando la necesitamos para administrar su plan.',
      ),
    ),
    body(
      t(
        'Only the people who need it for their work can see it. We protect it while we hold it, and destroy it safely when we no longer need it.',
        'Solo pueden verla quienes la necesitan para su trabajo. La protegemos mientras la conservamos y la destruimos de forma segura cuando ya no hace falta.',
      ),
    ),
  ],
  [
    Key.HIPAA_PRIVACY_PRACTICES,
    t('HIPAA Notice of Privacy Practices', 'Aviso de prácticas de privacidad de HIPAA'),
    h5(
      t(
        'HEALTH INSURANCE PORTABILITY AND ACCOUNTABILITY ACT',
        'LEY DE PORTABILIDAD Y RESPONSABILIDAD DEL SEGURO MÉDICO',
      ),
    ),
    webLink(
      t('Notice of Privacy Practices (PDF)', 'Aviso de prácticas de privacidad en inglés (PDF)'),
      notice('notice-of-privacy-practices'),
    ),
    webLink(
      t('Notice of Privacy Practices in Spanish (PDF)', 'Aviso de prácticas de privacidad en español (PDF)'),
      notice('aviso-de-practicas-de-privacidad'),
    ),
    h5(
      t(
        'The California consumer privacy notice does not apply to your health plan.',
        'El aviso de privacidad del consumidor de California no se aplica a su plan de salud.',
      ),
    ),
    webLink(
      t('Privacy Notice for California Residents (PDF)', 'Aviso de privacidad para residentes de California (PDF)'),
      notice('california-residents'),
    ),
  ],
  [
    Key.CONTACTING_YOU,
    t('Contacting You', 'Maneras de contactarlo'),
    body(
      t(
        'We may send automated calls or texts about your plan and your care to the numbers you give us, as the Telephone Consumer Protection Act allows. To opt out, reply STOP to a text or call Member Services.',
        'Podemos hacer llamadas o enviar mensajes de texto automáticos sobre su plan y su atención a los números que nos dé, según lo permite la Ley de Protección al Consumidor Telefónico. Para dejar de recibirlos, responda STOP a un mensaje o llame a Servicios para Miembros.',
      ),
    ),
  ],
  [
    Key.WEB_PRIVACY_STATEMENT,
    t('Web Privacy Statement', 'Declaración de privacidad web'),
    body(
      t(
        'When you use our app or website, we record which pages you open and what kind of device you use. This helps us keep your account safe and improve our services.',
        'Cuando usted usa nuestra aplicación o sitio web, registramos qué páginas abre y qué tipo de dispositivo usa. Esto nos ayuda a proteger su cuenta y mejorar nuestros servicios.',
      ),
    ),
    body(t('We do not sell your information.', 'No vendemos su información.')),
  ],
  [
    Key.HEALTH_INFORMATION_EXCHANGES,
    t('Health Information Exchanges', 'Intercambios de información de salud'),
    body(
      t(
        'An exchange lets your doctors, hospitals and plan share health records securely, so that those who treat you have what they need. To keep your records out of an exchange, call Member Services.',
        'Un intercambio permite que sus médicos, hospitales y plan compartan expedientes de forma segura, para que quienes le atienden tengan lo que necesitan. Si no quiere que se compartan los suyos, llame a Servicios para Miembros.',
      ),
    ),
  ],
  [
    Key.CONSUMER_PRIVACY_PROTECTION,
    t('Consumer Privacy Protection', 'Protección de la privacidad del consumidor'),
    bullets(webLink(t('Federal Trade Commission (FTC)', 'Comisión Federal de Comercio (FTC)'), 'https://www.ftc.gov/')),
    h5(t('Identity Theft:', 'Robo de identidad:')),
    bullets(
      webLink(
        t('California Office of Privacy Protection', 'Oficina de Protección de la Privacidad de California'),
        'https://oag.ca.gov/privacy',
      ),
      webLink(t('Identity Theft', 'Robo de identidad'), 'https://www.identitytheft.gov/'),
    ),
  ],
  [
    Key.HOME_DELIVERY_PHARMACY_NOTICE,
    t(
      'KestrovaRx Mail Notice of Privacy Practices',
      'Aviso de prácticas de privacidad de la farmacia de entrega a domicilio de KestrovaRx',
    ),
    body(
      t(
        'The home delivery pharmacy uses your health information to fill, ship and bill your prescriptions. Its notice explains your rights.',
        'La farmacia de entrega a domicilio usa su información de salud para surtir, enviar y facturar sus recetas. En el aviso se explican sus derechos.',
      ),
    ),
    webLink(t('Read the notice (PDF)', 'Leer el aviso (PDF)'), notice('home-delivery-pharmacy')),
  ],
  [
    Key.SPECIALTY_PHARMACY_NOTICE,
    t(
      'KestrovaRx Specialty Pharmacy Notice of Privacy Practices',
      'Aviso de prácticas de privacidad de la farmacia especializada de KestrovaRx',
    ),
    body(
      t(
        'The specialty pharmacy uses your health information to supply your medicines and support your treatment. Its notice explains your rights.',
        'La farmacia especializada usa su información de salud para suministrar sus medicamentos y acompañar su tratamiento. En el aviso se explican sus derechos.',
      ),
    ),
    webLink(t('Read the notice (PDF)', 'Leer el aviso (PDF)'), notice('specialty-pharmacy')),
  ],
];

/**
 * Returns the policy page under its own key and each notice under its key. For the introduction
 * `t` is given whole blocks instead of strings, so both are built and one is used.
 */
export function privacySections(t: Translate): LegalContent {
  // Built once, so that the links and the pages come from the same tuples.
  const all = notices(t);
  // For example, the tuple of CONTACTING_YOU, 'Contacting You' and one body gives a page link with
  // that label and key, and an entry under that key with the `h1` 'Contacting You' followed by the
  // body. The notices are spread last, so one that used PRIVACY_POLICY as its key would replace
  // the policy page. Object.fromEntries also hides from the compiler which keys are present, so it
  // won't report a notice that was left out.
  return {
    [Key.PRIVACY_POLICY]: [
      h1(t('Privacy Policy', 'Política de privacidad')),
      t(
        body(
          'Your information is yours. These notices explain what we collect, how we use it and what choices you have.',
        ),
        h5('Su información es suya. Estos avisos explican qué recopilamos, cómo lo usamos y qué opciones tiene.'),
      ),
      spacing(30),
      ...all.map(([key, title]) => pageLink(title, key)),
    ],
    ...Object.fromEntries(all.map(([key, title, ...blocks]) => [key, [h1(title), ...blocks]])),
  };
}
