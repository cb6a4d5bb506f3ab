import type { Translate } from '@core/content';
import { Documents } from '@core/models';

const { NoticeType } = Documents;

export const noticeTexts = (t: Translate) => ({
  noticesOfAction: {
    description: t(
      'A notice of action tells you about a decision on your services and what you can do next.',
      'Un aviso de acción le informa de una decisión sobre sus servicios y de lo que puede hacer después.',
    ),
    banner: t(
      'If you disagree with a decision, you can appeal. Each notice explains how, and by when.',
      'Si no está de acuerdo con una decisión, puede apelar. Cada aviso explica cómo y hasta cuándo.',
    ),
    search: t('Search notices', 'Buscar avisos'),
    emptyTitle: t('You have no notices', 'No tiene avisos'),
    emptyBody: t(
      'When we make a decision about your services, its notice will appear here.',
      'Cuando tomemos una decisión sobre sus servicios, el aviso aparecerá aquí.',
    ),
    noMatchesTitle: t('No notices found', 'No se encontraron avisos'),
    noMatchesBody: t(
      'Try a longer period, or search by provider, type or reference number.',
      'Pruebe con un período más largo o busque por proveedor, tipo o número de referencia.',
    ),
  },
  noticesFilter: {
    title: t('Filter by date', 'Filtrar por fecha'),
    applyFilter: t('Apply', 'Aplicar'),
    threeMonths: t('Last 3 months', 'Últimos 3 meses'),
    sixMonths: t('Last 6 months', 'Últimos 6 meses'),
    twelveMonths: t('Last 12 months', 'Últimos 12 meses'),
  },
  noticesCard: {
    downloadedFileName: t('Notice of Action', 'Aviso de acción'),
    downloadCompleteNotification: t('Your notice was downloaded.', 'Su aviso se descargó.'),
    viewNotice: t('View notice', 'Ver aviso'),
    viewNoticeAccessibilityLabel: t('View notice ${referenceNumber}', 'Ver aviso ${referenceNumber}'),
    noticeDate: {
      title: t('Notice date', 'Fecha del aviso'),
      body: t(
        'The day we sent the notice. The time you have to appeal counts from this date.',
        'El día en que enviamos el aviso. El plazo para apelar se cuenta desde esta fecha.',
      ),
    },
    noticeType: {
      title: t('Notice type', 'Tipo de aviso'),
      body: t(
        'What the notice is about, such as an approval, a denial or an appeal.',
        'El tema del aviso, como una aprobación, una denegación o una apelación.',
      ),
    },
    referenceNumber: {
      title: t('Reference', 'Referencia'),
      body: t(
        'Have this number at hand when you call us about the notice.',
        'Tenga este número a mano cuando nos llame por el aviso.',
      ),
    },
    serviceProvider: {
      title: t('Provider', 'Proveedor'),
      body: t(
        'The doctor or facility that asked for the service or provided it.',
        'El médico o centro que solicitó o prestó el servicio.',
      ),
    },
    noticeTypes: {
      [NoticeType.APPEAL_APPROVAL]: t('Appeal approved', 'Apelación aprobada'),
      [NoticeType.APPEAL_DENIAL]: t('Appeal denied', 'Apelación denegada'),
      [NoticeType.APPEAL_NOTICE]: t('Appeal notice', 'Aviso de apelación'),
      [NoticeType.APPEAL_RECEIVED]: t('Appeal received', 'Apelación recibida'),
      [NoticeType.COMPLAINT_RECEIVED]: t('Complaint received', 'Queja recibida'),
      [NoticeType.COMPLAINT_RESOLUTION]: t('Complaint resolved', 'Queja resuelta'),
      [NoticeType.INFORMATION_REQUESTED]: t('Information requested', 'Información solicitada'),
      [NoticeType.OTHER]: t('Other', 'Otro'),
      [NoticeType.SERVICE_APPROVAL]: t('Service approved', 'Servicio aprobado'),
      [NoticeType.SERVICE_CHANGE]: t('Service changed', 'Servicio modificado'),
      [NoticeType.SERVICE_DENIAL]: t('Service denied', 'Servicio denegado'),
    },
  },
});
