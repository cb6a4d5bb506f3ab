import { body, phone, type Translate } from '@core/content';
import type { AuthorizationRule } from '@core/features';
import { AppUrl, MessageCenter } from '@core/models';
import { BenefitsFeatures } from '@sdks/benefits/contract';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { ProviderFinderFeatures } from '@sdks/providerfinder/contract';

import { MessageCenterFeatures, Screen } from '../contract';

const { MessageSubjectID: Id } = MessageCenter;

export interface RedirectionDrawerContent {
  /** An `AppUrl`, or the first screen of a grievance. */
  destination: string;
  message: string;
  primaryButton: string;
  title: string;
}

/** Subjects that another part of the app answers better than a message. */
export interface Redirection extends RedirectionDrawerContent {
  categoryIds: string[];
  feature?: MessageCenterFeatures;
  rule?: AuthorizationRule;
}

const messageCenterRedirection = (t: Translate): Redirection[] => [
  {
    categoryIds: [Id.ID_CARD_REQUEST],
    feature: MessageCenterFeatures.IDCARD,
    destination: AppUrl.IDCARD_LANDING,
    title: t('Get your ID card now', 'Obtenga su tarjeta ahora'),
    message: t(
      'You can view, share or order your card right in the app.',
      'Puede ver, compartir o pedir su tarjeta en la aplicación.',
    ),
    primaryButton: t('Go to ID cards', 'Ir a las tarjetas'),
  },
  {
    categoryIds: [Id.BENEFIT_INQUIRY, Id.ENROLLMENT_STATUS],
    rule: [['or', ChatbotFeatures.BENEFITS, BenefitsFeatures.BENEFITS_STATIC]],
    destination: AppUrl.BENEFITS_LANDING,
    title: t('See your coverage now', 'Vea su cobertura ahora'),
    message: t(
      'Your plans, their dates and what they cover are in Benefits.',
      'Sus planes, sus fechas y lo que cubren están en Beneficios.',
    ),
    primaryButton: t('Go to Benefits', 'Ir a Beneficios'),
  },
  {
    categoryIds: [Id.AUTHORIZATION_INQUIRY],
    destination: AppUrl.PRIOR_AUTHORIZATION,
    title: t('Check an authorization', 'Consulte una autorización'),
    message: t(
      'You can see where each request stands without waiting for us.',
      'Puede ver el estado de cada solicitud sin esperar nuestra respuesta.',
    ),
    primaryButton: t('Go to authorizations', 'Ir a las autorizaciones'),
  },
  {
    categoryIds: [Id.PCP_CHANGE_REQUEST],
    destination: AppUrl.PRIMARY_CARE_PROVIDER,
    title: t('Change your primary doctor', 'Cambie su médico primario'),
    message: t(
      'You can choose another doctor yourself in a few steps.',
      'Puede elegir otro médico por su cuenta en pocos pasos.',
    ),
    primaryButton: t('Choose a doctor', 'Elegir un médico'),
  },
  {
    categoryIds: [Id.PROVIDER_SEARCH],
    rule: [['and', ProviderFinderFeatures.PROVIDER_FINDER]],
    destination: AppUrl.FIND_CARE_SEARCH,
    title: t('Find a doctor now', 'Busque un médico ahora'),
    message: t('Search for doctors and hospitals in your network.', 'Busque médicos y hospitales de su red.'),
    primaryButton: t('Find care', 'Buscar atención'),
  },
  {
    categoryIds: [Id.GRIEVANCES_APPEALS, ...MessageCenter.getSubcategories(Id.GRIEVANCES_APPEALS)],
    destination: Screen.GRIEVANCE_APPEAL_OVERVIEW,
    title: t('File a grievance or appeal', 'Presente una queja o apelación'),
    message: t(
      'A short form makes sure that we have all we need to review it.',
      'Un breve formulario nos da todo lo necesario para revisarla.',
    ),
    primaryButton: t('Start the form', 'Empezar el formulario'),
  },
];

const callUs = (t: Translate, title: string, message: string): RedirectionDrawerContent => ({
  destination: AppUrl.CONTACT_US,
  message,
  primaryButton: t('Contact us', 'Contáctenos'),
  title,
});

export const composeTexts = (t: Translate) => ({
  subject: t('Subject', 'Asunto'),
  subcategory: t('Topic', 'Tema'),
  choose: t('Choose one', 'Elija una opción'),
  message: t('Message', 'Mensaje'),
  placeholder: t('Write your message here', 'Escriba su mensaje aquí'),
  characterLimit: t('${messageLength} of ${maxMessageLength}', '${messageLength} de ${maxMessageLength}'),
  characterLimitAccessibilityLabel: t(
    '${messageLength} of ${maxMessageLength} characters used',
    '${messageLength} de ${maxMessageLength} caracteres usados',
  ),
  emergency: t(
    'In an emergency, call 911. Do not send a message.',
    'En caso de emergencia, llame al 911. No envíe un mensaje.',
  ),
  noSubjectsTitle: t("You can't write to us right now", 'No puede escribirnos en este momento'),
  noSubjectsBody: t('Member Services can still help you.', 'Servicios para Miembros aún puede ayudarle.'),
  closeButton: t('Choose another subject', 'Elegir otro asunto'),
  liveChatButton: t('Start a live chat', 'Iniciar un chat en vivo'),
  messageCenterRedirection: messageCenterRedirection(t),
  idCardNotSupported: callUs(
    t,
    t('ID cards are not available here', 'Las tarjetas no están disponibles aquí'),
    t(
      'Your plan does not offer ID cards in the app. Member Services can send you one.',
      'Su plan no ofrece tarjetas en la aplicación. Servicios para Miembros puede enviarle una.',
    ),
  ),
  unsupported: callUs(
    t,
    t("We can't help with this by message", 'No podemos ayudarle con esto por mensaje'),
    t(
      'Member Services will be glad to help you with this subject.',
      'Servicios para Miembros le ayudará con gusto con este asunto.',
    ),
  ),
  reinstatePolicy: {
    title: t('We have received your request', 'Recibimos su solicitud'),
    message: [
      body(
        t(
          'Brevant must tell you that an expedited grievance has been filed and will be reviewed. We will mail you a letter with the outcome within 3 calendar days. You may also go directly to the Department of Managed Health Care, at ${phone}.',
          'Brevant debe informarle que se presentó una queja acelerada y que será revisada. Le enviaremos por correo una carta con el resultado en un plazo de 3 días calendario. También puede acudir directamente al Departamento de Atención Médica Administrada, al ${phone}.',
        ),
        { phone: phone('1-888-466-2219') },
      ),
    ],
    primaryButton: t('OK', 'Aceptar'),
  },
});
