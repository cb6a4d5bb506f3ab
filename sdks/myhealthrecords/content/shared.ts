import type { Translate } from '@core/content';

export const sharedTexts = (t: Translate) => ({
  error: {
    title: t('Something went wrong', 'Algo salió mal'),
    message: t('Your favorites have not changed. Please try again.', 'Sus favoritos no cambiaron. Inténtelo de nuevo.'),
    button: t('OK', 'Aceptar'),
  },
  loadMore: t('Load more', 'Cargar más'),
  shared: {
    bottomDisclaimer: t(
      'These records come from your claims, your doctors and the laboratories that work with us. They may be incomplete. Talk to your doctor before you make a decision about your health.',
      'Estos datos provienen de sus reclamaciones, sus médicos y los laboratorios que trabajan con nosotros. Pueden estar incompletos. Hable con su médico antes de tomar una decisión sobre su salud.',
    ),
    datePicker: {
      pickDate: t('Pick a date', 'Elija una fecha'),
      selectDate: t('Select date', 'Seleccionar fecha'),
    },
    labResults: { viewDetailsTextLink: t('View details', 'Ver detalles') },
    memberInfo: {
      age: t('Age ${age}', 'Edad ${age}'),
      dateOfBirth: t('Date of birth ${dateOfBirth}', 'Fecha de nacimiento ${dateOfBirth}'),
      dateOfBirthAccessibilityLabel: t(
        'Date of birth ${dateOfBirth}, ${age} years old',
        'Fecha de nacimiento ${dateOfBirth}, ${age} años',
      ),
    },
    noDataCard: {
      checkBack: t(
        'New records appear here once your doctor or pharmacy has reported them.',
        'Los datos nuevos aparecen aquí cuando su médico o su farmacia los informa.',
      ),
      noData: t('No records yet', 'Aún no hay datos'),
    },
    userToggle: {
      defaultTitle: t('Family member', 'Miembro de la familia'),
      drawerTitle: t('Whose records would you like to see?', '¿De quién quiere ver los datos?'),
    },
  },
});
