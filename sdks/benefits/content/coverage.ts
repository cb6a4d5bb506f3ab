import type { Translate } from '@core/content';
import { outsideUrl } from '@platform/settings';

import { codeMap } from './codeMap';

const EAP_ANALYTICS_TEXT = 'eapBenefitsLink';

function employeeAssistanceProgram(t: Translate) {
  const text = t('Go to Website', 'Ir al sitio web');
  const linkTo = (address: string) => ({ link: outsideUrl(address), text });
  return {
    analyticsText: EAP_ANALYTICS_TEXT,
    blockedGroups: ['280417663'],
    defaultLink: {
      analyticsText: EAP_ANALYTICS_TEXT,
      employeeAssistanceProgramId: '1631',
      link: '{host}member/my-health-dashboard/sso-launcher?displayProgId=EAP',
      text,
      usePost: '1',
    },
    descriptionText: t(
      'Access confidential counseling and tools with the Employee Assistance Program. For more information visit the EAP site.',
      'Accede a consejería confidencial y herramientas con el Programa de Asistencia al Empleado. Para más información, visita el sitio de EAP.',
    ),
    goBackButtonAccessibilityLabel: t('Previous page', 'Página anterior'),
    goForwardButtonAccessibilityLabel: t('Next page', 'Página siguiente'),
    groupLinks: [
      {
        groupIds: ['174520101', '174520102', '174520103', '174520104', '174520105', '174520106'],
        linkInfo: linkTo('https://www.employee-assistance.example/harbor-transit'),
      },
      { groupIds: ['36019244'], linkInfo: linkTo('https://www.work-life.example/resources') },
    ],
    headerTitle: t('Employee Assistance Program', 'Programa de asistencia al empleado'),
    linkInfo: linkTo('https://www.employee-assistance.example/employer-select'),
  };
}

export const coverage = (t: Translate) => ({
  coverageSelection: {
    coverageCodeNames: codeMap({
      ADD_SADD: t('AD&D', 'Muerte accidental y desmembramiento (AD&D)'),
      DEN: t('Dental', 'Odontología'),
      DISABILITY: t('Disability', 'Discapacidad'),
      EAP: t('Employee Assistance Program', 'Programa de Asistencia al Empleado'),
      LIF: t('Life', 'Vida'),
      LIF_SUPP_ADD_SADD: t('Life/AD&D', 'Vida/ Muerte accidental y desmembramiento (AD&D)'),
      LTD: t('Long Term Disability', 'Discapacidad a largo plazo'),
      MED: t('Medical', 'Médico'),
      PHAR: t('Pharmacy', 'De farmacia'),
      SAE: t('Accidental Coverage', 'Cobertura por accidente'),
      SCE: t('Critical Illness (Employer Paid)', 'Enfermedad críticas (pagada por el empleador)'),
      SHA: t('Accidental Coverage', 'Cobertura por accidente'),
      SHC: t('Critical Illness (Self Paid)', 'Enfermedad críticas (pago por cuenta propia)'),
      SHE: t('Hospital Indemnity', 'Indemnización hospitalaria'),
      SHH: t('Hospital Indemnity ', 'Indemnización hospitalaria'),
      STD: t('Short Term Disability', 'Discapacidad a corto plaz'),
      SUPPLEMENTAL: t('Supplemental Benefits', 'Beneficios suplementarios'),
      VLTD: t('Voluntary Long Term Disability', 'Discapacidad Voluntaria a Largo Plazo'),
      VSN: t('Vision', 'Visión'),
      VSTD: t('Voluntary Short Term Disability', 'Discapacidad Voluntaria a Corto Plazo'),
    }),
    doneButton: t('Done', 'Hecho'),
    selectCoverageType: t('Select a Coverage Type', 'Selecciona el tipo de cobertura'),
  },
  employeeAssistanceProgram: employeeAssistanceProgram(t),
});
