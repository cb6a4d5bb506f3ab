/*
 * Holds the wording for a provider's general details: coverage types, network status, pharmacy
 * features, identifiers and tooltips. Coverage and status texts are keyed by the model's own
 * values, so a caller can look up a label with the value it already has. Several texts are
 * patterns whose placeholders are filled after this function has run.
 */
import type { Translate } from '@core/content';
import { CoverageType, ProviderFinder } from '@core/models';

/**
 * The status codes serve as computed keys below, so the texts follow the model if a code's value
 * changes.
 */
const { NetworkStatusCodes } = ProviderFinder;

/**
 * Status patterns take a coverage name and, except for TP_INNETWORK, a date: “Dental” and “May 1”
 * turn TP_UNTIL into “In Your Dental Plan’s Network until May 1”. The Spanish patterns already
 * have the article before the date, so the value must not bring its own. partOf opens with a comma
 * because it continues a text before it, as in “Lake Clinic, part of North Group”. The line break
 * in npi puts the number below its label. “Dental” is spelled alike in both languages and needs no
 * t.
 */
export const generalInfo = (t: Translate) => ({
  acceptingNewPatients: t('Accepting New Patients', 'Acepta nuevos pacientes'),
  connectNow: t('Connect Now', 'Conéctate ahora'),
  coverageType: {
    [CoverageType.DENTAL]: 'Dental',
    [CoverageType.MEDICAL]: t('Medical', 'Médico'),
    [CoverageType.PHARMACY]: t('Pharmacy', 'Farmacia'),
    [CoverageType.VISION]: t('Vision', 'Visión'),
  },
  features: t('Features:', 'Características:'),
  korvithProvider: t('Brevant Korvith Provider', 'Proveedor de Brevant Korvith'),
  networkStatus: {
    [NetworkStatusCodes.NOT_INNTWK_ASOF]: t(
      'Not In Your ${coverageType} Plan’s Network as of ${date}',
      'No en la red de su plan ${coverageType} a partir del ${date}',
    ),
    [NetworkStatusCodes.TP_ASOF]: t(
      'In Your ${coverageType} Plan’s Network starting ${date}',
      'En la red de su plan ${coverageType} a partir del ${date}',
    ),
    [NetworkStatusCodes.TP_INNETWORK]: t(
      'In Your ${coverageType} Plan’s Network',
      'En la red de su plan ${coverageType}',
    ),
    [NetworkStatusCodes.TP_UNTIL]: t(
      'In Your ${coverageType} Plan’s Network until ${date}',
      'En la red de su plan ${coverageType} hasta el ${date}',
    ),
  },
  npi: t('National Provider Identifier (NPI)\n${npi}', 'Identificador de proveedor nacional (NPI)\n${npi}'),
  partOf: t(', part of ${group}', ', parte de ${group}'),
  pcpId: t('PCP ID: ${pcpId}', 'Identificación de PCP: ${pcpId}'),
  pharmacyFeatures: {
    bloodPressureScreening: t('Blood-pressure Screenings', 'Exámenes de presión arterial'),
    dme: t('Durable Medical Equipment', 'Equipo médico duradero'),
    driveThru: t('Drive Thru Service', 'Servicio de autoservicio'),
    homeDelivery: t('Home Delivery', 'Entrega a domicilio'),
    maintenanceChoice: t('Maintenance Choice', 'Opción de mantenimiento'),
    ninetyDayRetail: t('Retail 90', 'Venta al por menor 90'),
    onsiteMedicalClinic: t('On-site Medical Clinic', 'Clínica médica en el lugar'),
    open24HoursADay: t('Open 24 Hours A Day', 'Abierta las 24 horas del día'),
    preferred: t('Preferred', 'Privilegiada'),
    preparesCompounds: t('Compound Medications', 'Medicamentos compuestos'),
    providesFluShots: t('Flu Shots', 'Vacunas contra la gripe'),
    rxM90Pharmacy: t('Rx Maintenance 90', 'Mantenimiento de recetas 90'),
    vaccinationIndicator: t('Vaccinations', 'Vacunas'),
  },
  recognition: t('Recognition', 'Reconocimiento'),
  tooltip: {
    acceptNewPatients: {
      description: t(
        'Doctors tell us for each plan whether they accept new patients. Select a plan for the most accurate results.',
        'Los médicos nos informan, para cada plan, si aceptan nuevos pacientes. Seleccione un plan para obtener los resultados más precisos.',
      ),
      title: t('Accepts New Patients', 'Acepta nuevas pacientes'),
    },
    pcpIds: {
      description: t(
        'Confirm the number in the affiliations section. A primary care provider who belongs to a group may have an ID for each office. Choose the ID of the office that you want to visit.',
        'Confirme el número en la sección de afiliaciones. Un proveedor de atención primaria que pertenece a un grupo puede tener una identificación por consultorio. Elija la identificación del consultorio que desea visitar.',
      ),
      title: t('PCP IDs', 'ID de PCP'),
    },
  },
  viewAllFeatures: t('View All Features', 'Ver todas las características'),
  viewAllPcp: t('View All PCP IDs', 'Ver todas las identificaciones de PCP'),
});
