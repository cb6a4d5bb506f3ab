import { body, bodySmall, bullets, h1, h3, h5, type Translate, webLink } from '@core/content';
import type { ContentBlock } from '@core/models';
import { outsideUrl, ownUrl } from '@platform/settings';

import { codeMap } from './codeMap';

const website = (text: string, address: string) => ({ website: webLink(text, address) });

function memberDetails(t: Translate): ContentBlock[] {
  const partner = outsideUrl('https://www.spending-partner.example');
  return t(
    [
      h5(
        'Please select this link to access your 2020 FSA Spending Account details ${website}',
        website('here', partner),
      ),
      body(
        'Your account is managed by one of our trusted partners. We do not manage this information and cannot guarantee its accuracy.',
      ),
      h5('Need help? We’re here to assist. ${website}', website('Contact Us.', partner)),
    ],
    [
      h3('Plan FSA'),
      h5(
        'Selecciona este enlace para acceder a los detalles de tu cuenta de gastos FSA 2020 ${website}',
        website('aquí (en inglés).', partner),
      ),
      body(
        'Tu cuenta es administrada por uno de nuestros socios de confianza. No manejamos esa información y no podemos garantizar su exactitud.',
      ),
      h5(
        '¿Necesitas ayuda? Estamos aquí para ayudarte. ${website}',
        website('Contáctanos.', outsideUrl(ownUrl('/member/contact-us'))),
      ),
    ],
  );
}

function memberResource(t: Translate): ContentBlock[] {
  const finder = t('Emergency Room Alternative Finder', 'Buscador de alternativas a las salas de emergencias');
  return [
    h1(t('Member Resources', 'Recursos para miembros')),
    h5(finder),
    body(
      t(
        'Know where to go for basic, urgent and emergency care, prepare for a doctor’s appointment, and get your own preventive care milestones from the Preventive Health Calendar.',
        'Infórmese sobre dónde recibir atención básica, de urgencia y de emergencia, prepárese para una cita médica y obtenga sus metas de atención preventiva en el Calendario de salud preventiva.',
      ),
    ),
    h5('${website}', website(finder, outsideUrl(ownUrl('/what-to-know/')))),
  ];
}

function partBNotice(t: Translate, service: string): ContentBlock[] {
  return [
    body(
      t(
        `Your Medicare Advantage plan may cover some prescriptions and medical supplies. KestrovaRx is an independent company that manages pharmacy benefits for your plan. Its ${service} is for Part B medications and supplies that you need on an ongoing basis, such as:`,
        `Su plan Medicare Advantage puede cubrir algunos medicamentos recetados y suministros médicos. KestrovaRx es una compañía independiente que administra los beneficios de farmacia de su plan. Su ${service} es para medicamentos y suministros de la Parte B que necesita de forma continua, como:`,
      ),
    ),
    bullets(
      body(t('Blood glucose testing supplies', 'Suministros para medir la glucosa en la sangre')),
      body(t('Insulin used with an insulin infusion pump', 'Insulina que se usa con una bomba de infusión')),
      body(t('Some oral chemotherapy drugs', 'Algunos medicamentos orales de quimioterapia')),
    ),
    h5(
      t(
        'This coverage is in addition to your prescription drug plan for your Part D prescriptions.',
        'Esta cobertura es adicional a su plan de medicamentos recetados de la Parte D.',
      ),
    ),
    body(
      t(
        'To ensure you get the most out of your benefits, please follow these two simple steps:',
        'Para aprovechar al máximo sus beneficios, siga estos dos sencillos pasos:',
      ),
    ),
    bullets(
      body(
        t(
          'Bring both your Medicare Advantage card and your prescription drug plan card to every pick-up or infusion.',
          'Lleve su tarjeta de Medicare Advantage y la de su plan de medicamentos cada vez que recoja un medicamento o reciba una infusión.',
        ),
      ),
      body(
        t(
          'Remind the pharmacy, supplier or infusion site to check the benefits on your Medicare Advantage card as well.',
          'Recuérdele a la farmacia, al proveedor o al centro de infusión que también verifique los beneficios de su tarjeta de Medicare Advantage.',
        ),
      ),
    ),
    body(
      t(
        'To learn more or set up home delivery, call Member Services at the number on the back of your ID card.',
        'Para obtener más información o solicitar la entrega a domicilio, llame a Servicios para Miembros al número del reverso de su tarjeta de identificación.',
      ),
    ),
  ];
}

const groupIdContent = (t: Translate) => [
  body(t('Prescriptions and Medical Supplies', 'Medicamentos recetados y suministros médicos')),
  h3(t('Part B Medical Drugs and Supplies.', 'Medicamentos y suministros médicos de la Parte B.')),
  ...partBNotice(t, t('Mail service', 'servicio por correo')),
  h3(t('Other Prescription Drug Coverage.', 'Otra cobertura de medicamentos recetados.')),
  body(
    t(
      'This plan does not provide Part D pharmacy coverage. Your pharmacy ID card tells you how to reach your prescription drug carrier.',
      'Este plan no ofrece cobertura de farmacia de la Parte D. Su tarjeta de farmacia indica cómo comunicarse con su aseguradora de medicamentos.',
    ),
  ),
];

const groupIdresourcesContent = (t: Translate) => [
  h1(t('Part B Drugs and Supplies', 'Recetas y suministros de la Parte B')),
  ...partBNotice(t, t('home delivery service', 'servicio de entrega a domicilio')),
];

const tieredNetwork = (t: Translate) => [
  h5(t('Your Preferred Provider Network', 'Su red de proveedores preferidos')),
  bodySmall(
    t(
      'You pay less with the doctors and hospitals on your employer’s list. ${website}',
      'Usted paga menos con los médicos y hospitales de la lista de su empleador. ${website}',
    ),
    website(t('Download the list', 'Descargue la lista'), 'resources/Preferred_Providers.pdf'),
  ),
];

export const employerResources = (t: Translate) => ({
  benefitEmployerResources: {
    downloadSuccessMessage: t('Download Successful', 'Descarga exitosa'),
    /** By group id, or by group and subgroup id joined with "_". */
    groups: codeMap({
      '174520101': { content: memberDetails(t) },
      '174520102': { content: memberResource(t) },
      G20418: { content: tieredNetwork(t) },
      R30562: { content: groupIdresourcesContent(t) },
      R30562_0002: { content: groupIdContent(t) },
    }),
  },
});
