/*
 * Builds the wording for viewing, editing and explaining a care team, grouped into one section per
 * key. Each call runs the passed translator again, so the result belongs to that translator and no
 * state is kept between calls. The texts are in plain quotes, so a marker such as ${name} stays in
 * the string as literal characters, and whoever displays the text has to supply the value. Some
 * sentences quote button labels that primaryDoctor.ts defines, which ties the wording of the two
 * together.
 */
import type { Translate } from '@core/content';

/**
 * Both languages must spell a marker alike, though its place may differ: with Ana as ${name}, the
 * careTeamMembers title reads "Ana’s Care Team" or "Equipo de atención de Ana". The topics call
 * passes two whole arrays, so keep them equally long and in the same order; importantPoints
 * instead translates each title and description separately. In careTeamList, emptyBody quotes the
 * addToCareTeam label and pcpStays quotes the assignPCP label, in both languages. Renaming either
 * button without these sentences would send members looking for words that are no longer on
 * screen.
 */
export const people = (t: Translate) => ({
  careTeamAdvocates: {
    advocate: t('Care Advocate', 'Asesoría de atención'),
    connectInfo: t('Answers questions about your care and your plan', 'Responde preguntas sobre su atención y su plan'),
    manager: t('Care Manager', 'Coordinación de la atención'),
  },
  careTeamDetailsDrawer: {
    close: t('Close', 'Cerrar'),
    contact: t('How to Reach Them', 'Cómo comunicarse'),
    helpsWith: t('They Can Help You', 'Le puede ayudar a'),
    topics: t(
      ['Find the right doctor', 'Prepare for a visit or a stay in hospital', 'Understand what your plan covers'],
      [
        'Encontrar el médico adecuado',
        'Prepararse para una visita o una hospitalización',
        'Entender lo que cubre su plan',
      ],
    ),
  },
  careTeamHeader: { changePlanButtonAccessibilityLabel: t('Change Plan', 'Cambiar el plan') },
  careTeamItem: {
    healthSystem: t('About ${name}', 'Acerca de ${name}'),
    pcp: 'PCP',
  },
  careTeamList: {
    added: t('Added by You', 'Agregados por usted'),
    advocates: t('Here to Help', 'Para ayudarle'),
    done: t('Done', 'Listo'),
    emptyBody: t(
      'Find a provider, open their details and select Add to Care Team.',
      'Busque un proveedor, abra sus detalles y seleccione Agregar al equipo de atención.',
    ),
    emptyTitle: t('Nobody Here Yet', 'Aún no hay nadie'),
    keep: t('Keep', 'Conservar'),
    pcps: t('Primary Care', 'Atención primaria'),
    pcpStays: t(
      'To change this provider, find another one, open their details and select Assign as PCP.',
      'Para cambiar este proveedor, busque otro, abra sus detalles y seleccione Asignar como PCP.',
    ),
    remove: t('Remove', 'Quitar'),
    removeFailed: t(
      'The provider is still in the care team. Try again.',
      'El proveedor sigue en el equipo de atención. Inténtelo de nuevo.',
    ),
    removeMessage: t(
      'Do you want to remove ${name} from the care team?',
      '¿Quiere quitar a ${name} del equipo de atención?',
    ),
    removeTitle: t('Remove from Care Team', 'Quitar del equipo de atención'),
    rename: t('Rename', 'Cambiar nombre'),
  },
  careTeamMembers: {
    infoCardDescription: t(
      'Keep the providers you see in one place. Find one and add them to your care team.',
      'Tenga en un solo lugar a los proveedores que visita. Busque uno y agréguelo a su equipo de atención.',
    ),
    moreInfo: t('Why Have a Primary Care Provider?', '¿Por qué tener un proveedor de atención primaria?'),
    title: t('${name}’s Care Team', 'Equipo de atención de ${name}'),
    viewCareTeam: t('View Care Team', 'Ver el equipo de atención'),
  },
  careTeamPhoneLink: {
    advocateContactIdCard: t(
      'Call the number for members on the back of your ID card.',
      'Llame al número para miembros que está al dorso de su tarjeta de identificación.',
    ),
    advocateContactPhone: t('Call your advocate directly:', 'Llame directamente a quien le asesora:'),
    callPhone: t('Call ${phone}', 'Llamar al ${phone}'),
    idCard: t('View ID Card', 'Ver la tarjeta de identificación'),
  },
  editCareTeam: { editCareTeam: t('Edit Care Team', 'Editar el equipo de atención') },
  myCareTeam: {
    description: t(
      'Everyone who looks after ${name}’s health, in one place.',
      'Todos los que cuidan la salud de ${name}, en un solo lugar.',
    ),
    edit: t('Edit Care Team', 'Editar el equipo de atención'),
    title: t('My Care Team', 'Mi equipo de atención'),
    whyPcp: t('Why Have a Primary Care Provider?', '¿Por qué tener un proveedor de atención primaria?'),
  },
  pcpInfoDrawer: {
    descriptionOne: t(
      'A primary care provider, or PCP, is the doctor or nurse practitioner whom you see first.',
      'Un proveedor de atención primaria, o PCP, es la persona a quien consulta primero, sea de medicina o de enfermería especializada.',
    ),
    descriptionTwo: t(
      'Some plans ask you to have one. It is a good idea in every plan.',
      'Algunos planes exigen tener uno. Es una buena idea en cualquier plan.',
    ),
    importantPoints: [
      {
        description: t(
          'They know your history, your medicines and what matters to you.',
          'Conoce su historia, sus medicamentos y lo que le importa.',
        ),
        title: t('Someone Who Knows You', 'Alguien que le conoce'),
      },
      {
        description: t(
          'Checkups, screenings and vaccines find or prevent problems early.',
          'Los chequeos, los exámenes y las vacunas detectan o previenen problemas a tiempo.',
        ),
        title: t('Preventive Care', 'Atención preventiva'),
      },
      {
        description: t(
          'They refer you to the right specialist and keep everyone informed.',
          'Le refiere al especialista adecuado y mantiene informados a todos.',
        ),
        title: t('Care That Fits Together', 'Atención coordinada'),
      },
    ],
    searchForPcp: t('Search for a PCP', 'Buscar un PCP'),
    subTitle: t('Why It Matters', 'Por qué es importante'),
    title: t('Primary Care Providers', 'Proveedores de atención primaria'),
  },
  renameProviderDrawer: {
    failed: t('The name was not saved. Try again.', 'El nombre no se guardó. Inténtelo de nuevo.'),
    nickName: t('Your Name for Them', 'Su nombre para este proveedor'),
    save: t('Save', 'Guardar'),
    title: t('Rename Provider', 'Cambiar el nombre del proveedor'),
  },
});
