import { inBothLanguages } from '@core/content';

export const programs = inBothLanguages((t) => ({
  ajaxPendingText: t('Loading programs...', 'Cargando programas...'),
  featuredPrograms: {
    title: t('Featured Programs', 'Programas destacados'),
    viewAllButton: t('View All', 'Ver Todos'),
  },
  programBottomDrawer: {
    notAvailable: 'NA',
  },
  programDetail: {
    chat: t('Chat With Us', 'Chatear con nosotras'),
    chatHours: t('Chat Hours', 'Horas de chat'),
    contact: t('Contact', 'Contacto'),
    hoursOperationLabel: t('Hours of Operation', 'Horas de Operación'),
    learnMore: t('Learn More', 'Aprende más'),
    na: t('Not Available', 'No Disponible'),
  },
  programsDashboard: {
    bottomContainerTitle: t('Additional Programs', 'Programas Adicionales'),
    topContainerTitle: t('Featured Program', 'Programas Destacados'),
    topContainerTitleV2: t('Featured Programs', 'Programas destacados'),
  },
}));
