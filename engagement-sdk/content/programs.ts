/*
 * Builds the English and Spanish wording for health programs: lists, a program's detail, a
 * dashboard and opening hours. One builder receives `t`, uses it for its own pairs and hands it on
 * to `cancerInformation` and `preventiveGuidelines`, so the text they contribute comes from the
 * same `t`. The result is one exported object of nested groups.
 */
import { inBothLanguages } from '@core/content';

import { cancerInformation } from './cancerInformation';
import { preventiveGuidelines } from './preventiveGuidelines';

/**
 * Arguments to `t` go English first, then Spanish; swapping them would swap the languages. Keys
 * stay English in both, so a lookup such as `hours.days.Monday` reaches 'Lunes' in Spanish. In
 * `phgProgram` the spread comes first, so `age`, `female`, `gender` and `male` win over keys of
 * the same name from `preventiveGuidelines`.
 */
export const programs = inBothLanguages((t) => ({
  ajaxPendingText: t('Loading programs...', 'Cargando programas...'),
  cancerProgram: {
    fieldLabel: t('Kind of cancer', 'Tipo de cáncer'),
    infoList: cancerInformation(t),
    moreTips: t('More tips', 'Más consejos'),
    view: t('View', 'Ver'),
  },
  featuredPrograms: {
    title: t('Featured Programs', 'Programas destacados'),
    viewAllButton: t('View All', 'Ver Todos'),
  },
  /** For what the editors' labels of opening hours lack. */
  hours: {
    closed: t('Closed', 'Cerrado'),
    days: {
      Friday: t('Friday', 'Viernes'),
      Monday: t('Monday', 'Lunes'),
      Saturday: t('Saturday', 'Sábado'),
      Sunday: t('Sunday', 'Domingo'),
      Thursday: t('Thursday', 'Jueves'),
      Tuesday: t('Tuesday', 'Martes'),
      Wednesday: t('Wednesday', 'Miércoles'),
    },
    to: t('to', 'a'),
  },
  phgProgram: {
    ...preventiveGuidelines(t),
    age: t('Age', 'Edad'),
    female: t('Female', 'Mujer'),
    gender: t('Gender', 'Sexo'),
    male: t('Male', 'Hombre'),
  },
  programBottomDrawer: {
    continue: t('Continue', 'Continuar'),
    notAvailable: 'NA',
  },
  programDetail: {
    call: t('Call', 'Llamar'),
    chat: t('Chat With Us', 'Chatear con nosotras'),
    chatHours: t('Chat Hours', 'Horas de chat'),
    contact: t('Contact', 'Contacto'),
    hoursOperationLabel: t('Hours of Operation', 'Horas de Operación'),
    learnMore: t('Learn More', 'Aprende más'),
    na: t('Not Available', 'No Disponible'),
    notFound: t('You do not have this program.', 'Usted no tiene este programa.'),
    seeAll: t('See Your Programs', 'Ver sus programas'),
  },
  programsDashboard: {
    bottomContainerTitle: t('Additional Programs', 'Programas Adicionales'),
    empty: t('There are no programs for you yet.', 'Todavía no hay programas para usted.'),
    topContainerTitle: t('Featured Program', 'Programas Destacados'),
    topContainerTitleV2: t('Featured Programs', 'Programas destacados'),
  },
}));
