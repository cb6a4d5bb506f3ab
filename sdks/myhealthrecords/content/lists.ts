import type { Translate } from '@core/content';

export const listTexts = (t: Translate) => ({
  healthConditions: {
    category: t('Type', 'Tipo'),
    code: t('Code', 'Código'),
    details: t('Details', 'Detalles'),
    title: t('Health Conditions', 'Afecciones'),
  },
  immunizations: {
    completed: t('Completed', 'Completada'),
    title: t('Immunizations and Vaccines', 'Inmunizaciones y vacunas'),
  },
  medications: {
    code: t('Code', 'Código'),
    days: t('${duration} days', '${duration} días'),
    details: t('Details', 'Detalles'),
    filled: t('Filled ${date}', 'Surtido el ${date}'),
    prepared: t('Prepared', 'Preparado'),
    quantity: t('Quantity', 'Cantidad'),
    supply: t('Supply', 'Suministro'),
    title: t('Medications', 'Medicamentos'),
  },
  practitionerInfo: {
    fax: t('Fax', 'Fax'),
    open: t('Details about ${name}', 'Datos de ${name}'),
    phone: t('Phone', 'Teléfono'),
  },
});
