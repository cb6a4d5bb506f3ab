import { appLink, bodySmall, type Translate } from '@core/content';
import { AppUrl } from '@core/models';
import { outsideUrl, ownUrl } from '@platform/settings';

export const onboarding = (t: Translate) => ({
  welcome: {
    benefitsScreen: {
      communityResources: {
        subtitle: t(
          'Find help with food, housing and more near you.',
          'Encuentre cerca de usted ayuda con alimentos, vivienda y más.',
        ),
        title: t('Community Resources', 'Recursos comunitarios'),
      },
      costsNote: t(
        'Your plan documents have the full details.',
        'Los documentos de su plan tienen todos los detalles.',
      ),
      deductible: t('Deductible', 'Deducible'),
      done: t('Done', 'Listo'),
      effectiveDate: t('Effective date', 'Fecha de inicio'),
      essentialExtras: {
        subtitle: t('Choose an extra benefit at no cost.', 'Elija un beneficio adicional sin costo.'),
        title: t('Essential Extras', 'Extras Esenciales'),
      },
      groupNumber: t('Group number', 'Número de grupo'),
      heading: t('Welcome to your new plan', 'Le damos la bienvenida a su nuevo plan'),
      idNumber: t('ID number', 'Número de ID'),
      medicareHeading: t('Welcome to Medicare', 'Le damos la bienvenida a Medicare'),
      moreBenefits: t('More for You', 'Más para usted'),
      outOfPocketMaximum: t('Out-of-pocket maximum', 'Máximo de gastos de bolsillo'),
      planName: t('Plan', 'Plan'),
      rxHomeDelivery: {
        subtitle: t(
          'Have your regular prescriptions sent to your door.',
          'Reciba sus medicamentos habituales en su puerta.',
        ),
        title: t('Prescription Home Delivery', 'Medicamentos a domicilio'),
      },
      yourCosts: t('Your Costs', 'Sus costos'),
      yourPlan: t('Your Plan', 'Su plan'),
      videoThumbnailUrl: outsideUrl(ownUrl('/onboarding/welcome.png', 'media')),
      videoTitle: t('Welcome to your health plan', 'Le damos la bienvenida a su plan de salud'),
    },
  },
  medicaidOnboarding: {
    description: t(
      'Your plan is always within reach. Here are five things you can do in the app.',
      'Su plan siempre está a su alcance. Estas son cinco cosas que puede hacer en la aplicación.',
    ),
    section: {
      liveChat: {
        title: t('Get answers from us', 'Obtenga respuestas'),
        liveChatSectionContent: [
          bodySmall(
            t(
              'Member Services can help with your benefits, rides and more. Chat with us or send a secure message.',
              'Servicios para Miembros puede ayudarle con sus beneficios, el transporte y más. Chatee con nosotros o envíenos un mensaje seguro.',
            ),
          ),
        ],
        noChatSectionContent: [
          bodySmall(
            t(
              'Member Services can help with your benefits, rides and more. Call us or send a secure message.',
              'Servicios para Miembros puede ayudarle con sus beneficios, el transporte y más. Llámenos o envíenos un mensaje seguro.',
            ),
          ),
        ],
      },
      pcp: {
        title: t('Know your primary care provider', 'Conozca a su proveedor de atención primaria'),
        pcpSectionContent: [
          bodySmall(
            t(
              'Your primary care provider (PCP) is your main doctor for checkups and referrals. You can change your PCP at no cost.',
              'Su proveedor de atención primaria (PCP) es su médico principal para chequeos y referidos. Puede cambiarlo sin costo.',
            ),
          ),
        ],
      },
      claims: {
        title: t('Follow your claims', 'Consulte sus reclamaciones'),
        claimsSectionContent: [
          bodySmall(
            t(
              'See the care your providers billed and what your plan paid.',
              'Vea los servicios que facturaron sus proveedores y lo que pagó su plan.',
            ),
          ),
        ],
      },
      reroRaro: {
        title: t('Find care near you', 'Encuentre atención cerca de usted'),
        reroRaroSectionContent: [
          bodySmall(
            t(
              'Look for doctors, urgent care centers and pharmacies in your plan.',
              'Busque médicos, centros de atención de urgencia y farmacias de su plan.',
            ),
          ),
        ],
      },
      idCard: {
        title: t('Keep your ID card handy', 'Tenga a mano su tarjeta de identificación'),
        idCardSectionContent: [
          bodySmall(
            t(
              'Show your card from your phone at the doctor or the pharmacy.',
              'Muestre su tarjeta desde su teléfono en el consultorio o en la farmacia.',
            ),
          ),
          appLink(t('View ID Card', 'Ver tarjeta de identificación'), AppUrl.IDCARD_LANDING),
        ],
      },
    },
  },
});
