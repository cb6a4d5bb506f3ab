/*
 * Holds the texts of the two care team screens in English and Spanish. `t` takes the English text
 * first and the Spanish one second, so a swapped pair would compile and show the wrong language.
 * Each top-level key is a section name that a screen's hook passes to `useCareTeamContext` to get
 * its own texts.
 */
import { inBothLanguages } from '@core/content';

export const defaultContent = inBothLanguages((t) => ({
  careTeamLanding: {
    title: t('My Care Team', 'Mi equipo de atención'),
    primaryDoctor: t('Your primary doctor', 'Su médico primario'),
    coordinators: t('Your care coordinators', 'Quienes coordinan su atención'),
    coordinatorsDescription: t(
      'They help you get appointments, rides and services.',
      'Le ayudan a conseguir citas, transporte y servicios.',
    ),
    mainCoordinator: t('Main coordinator', 'Coordinación principal'),
    otherCoordinator: t('Also coordinates your care', 'También coordina su atención'),
    searchDoctor: t('Search for a doctor', 'Buscar un médico'),
    emptyTitle: t("You don't have a care team yet", 'Aún no tiene un equipo de atención'),
    emptyBody: t(
      'It begins with a primary doctor, who sees you for checkups and when you feel sick.',
      'Comienza con un médico primario, que le atiende en sus chequeos y cuando se siente mal.',
    ),
  },
  careTeamProviderDetail: {
    title: t('Care Team Member', 'Miembro de su equipo'),
    primaryDoctor: t('Primary doctor', 'Médico primario'),
    coordinator: t('Care coordinator', 'Coordinación de la atención'),
    mainCoordinator: t('Main care coordinator', 'Coordinación principal de la atención'),
    call: t('Call', 'Llamar'),
    email: t('Send an email', 'Enviar un correo electrónico'),
    directions: t('Get directions', 'Cómo llegar'),
    message: t('Send a message', 'Enviar un mensaje'),
    messageDescription: t('Through the app, privately', 'En la aplicación y en privado'),
    changeDoctor: t('Change your doctor', 'Cambiar de médico'),
  },
}));

/**
 * Taken from the English side, so a key added to or dropped from the object above changes this
 * type with it.
 */
export type CareTeamContent = typeof defaultContent.EN;
