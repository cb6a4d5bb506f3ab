import { body, bullets, h1, h5, pageLink, spacing, type Translate, webLink } from '@core/content';
import { type ContentBlock, ContentBlockKey as Key } from '@core/models';

import type { LegalContent } from '../../contract';

const notice = (name: string) => `https://www.tavrin.example/privacy/${name}.pdf`;

type Notice = [key: Key, title: string, ...blocks: ContentBlock[]];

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
        'Recopilamos información personal, como tu nombre, dirección y número de Seguro Social, solo cuando la necesitamos para administrar tu plan.',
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
        'El aviso de privacidad del consumidor de California no se aplica a tu plan de salud.',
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
        'Podemos enviar llamadas o mensajes de texto automáticos sobre tu plan y tu atención a los números que nos des, según lo permite la Ley de Protección al Consumidor Telefónico. Para dejar de recibirlos, responde STOP a un mensaje o llama a Servicios para Miembros.',
      ),
    ),
  ],
  [
    Key.WEB_PRIVACY_STATEMENT,
    t('Web Privacy Statement', 'Declaración de privacidad web'),
    body(
      t(
        'When you use our app or website, we record which pages you open and what kind of device you use. This helps us keep your account safe and improve our services.',
        'Cuando usas nuestra aplicación o sitio web, registramos qué páginas abres y qué tipo de dispositivo usas. Esto nos ayuda a proteger tu cuenta y mejorar nuestros servicios.',
      ),
    ),
    body(t('We do not sell your information.', 'No vendemos tu información.')),
  ],
  [
    Key.HEALTH_INFORMATION_EXCHANGES,
    t('Health Information Exchanges', 'Intercambios de información de salud'),
    body(
      t(
        'An exchange lets your doctors, hospitals and plan share health records securely, so that those who treat you have what they need. To keep your records out of an exchange, call Member Services.',
        'Un intercambio permite que tus médicos, hospitales y plan compartan expedientes de forma segura, para que quienes te atienden tengan lo que necesitan. Si no quieres que se compartan los tuyos, llama a Servicios para Miembros.',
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
        'La farmacia de entrega a domicilio usa tu información de salud para surtir, enviar y facturar tus recetas. Su aviso explica tus derechos.',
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
        'La farmacia especializada usa tu información de salud para suministrar tus medicamentos y acompañar tu tratamiento. Su aviso explica tus derechos.',
      ),
    ),
    webLink(t('Read the notice (PDF)', 'Leer el aviso (PDF)'), notice('specialty-pharmacy')),
  ],
];

export function privacySections(t: Translate): LegalContent {
  const all = notices(t);
  return {
    [Key.PRIVACY_POLICY]: [
      h1(t('Privacy Policy', 'Política de privacidad')),
      t(
        body(
          'Your information is yours. These notices explain what we collect, how we use it and what choices you have.',
        ),
        h5('Tu información es tuya. Estos avisos explican qué recopilamos, cómo lo usamos y qué opciones tienes.'),
      ),
      spacing(30),
      ...all.map(([key, title]) => pageLink(title, key)),
    ],
    ...Object.fromEntries(all.map(([key, title, ...blocks]) => [key, [h1(title), ...blocks]])),
  };
}
