/*
 * Builds the wording for adding a provider to a care team and for choosing, confirming and
 * reporting a new primary care provider. Three private builders cover successive parts of that
 * flow, and the exported function joins their sections. Plain labels come straight from the
 * translator, while many longer messages also pass through body. Messages that should offer
 * another doctor go through withSearch, which appends a link marker to both languages and supplies
 * the link under that same name. No state is shared; each builder depends only on the translator
 * it is given.
 */
import { appLink, body, type Translate } from '@core/content';
import { ProviderFinder } from '@core/models';

const { PcpValidationErrorCategory, RelationshipCode } = ProviderFinder;

/** A text that ends in the way to another doctor. */
const withSearch = (t: Translate, english: string, spanish: string) =>
  body(t(`${english} \${link}`, `${spanish} \${link}`), {
    link: appLink(t('Search for another PCP', 'Buscar otro PCP'), 'searchForPcp'),
  });

/**
 * Keeps the step buttons worded alike across the flow. Sections with both buttons spread the
 * result first, so a next or previous key written after the spread would override the shared
 * label. The plan step takes only next and the review step takes only previous, because review
 * ends in its own submit label. Each call returns a new object.
 */
const buttons = (t: Translate) => ({ next: t('Next', 'Siguiente'), previous: t('Previous', 'Anterior') });

/**
 * Inside assignPcpModal, the entries that hold a title and a message sit beside two plain labels,
 * assignPCP and continue, so code that loops over the section must tell them apart. The message
 * builder follows what the member can still do. Where this provider is ruled out or already
 * assigned, withSearch adds the route to another one. Where the text invites the member to
 * continue or try again, as in assignedInFamily, noNewPatients and failed, body is used without a
 * link. Changing addToCareTeam or assignPCP also means changing the sentences in people.ts that
 * quote them.
 */
const before = (t: Translate) => ({
  addCareTeamButton: {
    added: t(
      '${providerName} is now in ${memberName}’s care team.',
      '${providerName} ya está en el equipo de atención de ${memberName}.',
    ),
    addToCareTeam: t('Add to Care Team', 'Agregar al equipo de atención'),
    confirmationQuestion: t(
      'Do you want to add ${providerName} to ${memberName}’s care team?',
      '¿Quiere agregar a ${providerName} al equipo de atención de ${memberName}?',
    ),
    failed: t(
      'The provider was not added to the care team. Try again.',
      'El proveedor no se agregó al equipo de atención. Inténtelo de nuevo.',
    ),
    viewCareTeam: t('View Care Team', 'Ver el equipo de atención'),
    whoseCareTeam: t('Whose Care Team?', '¿El equipo de atención de quién?'),
  },
  assignPcpModal: {
    assigned: {
      message: withSearch(
        t,
        '${providerName} is already ${memberName}’s primary care provider.',
        '${providerName} ya es el proveedor de atención primaria de ${memberName}.',
      ),
      title: t('Already the PCP', 'Ya es el PCP'),
    },
    assignedInFamily: {
      message: body(
        t(
          '${providerName} is already ${memberName}’s primary care provider. Continue to choose them for someone else in the family.',
          '${providerName} ya es el proveedor de atención primaria de ${memberName}. Continúe para elegirlo para otra persona de la familia.',
        ),
      ),
      title: t('Already the PCP', 'Ya es el PCP'),
    },
    assignPCP: t('Assign as PCP', 'Asignar como PCP'),
    continue: t('Continue', 'Continuar'),
    failed: {
      message: body(
        t(
          'We could not check whether ${providerName} can be your PCP. Try again.',
          'No pudimos comprobar si ${providerName} puede ser su PCP. Inténtelo de nuevo.',
        ),
      ),
      title: t('Something Went Wrong', 'Algo salió mal'),
    },
    noNewPatients: {
      message: body(
        t(
          '${providerName} may not be taking new patients. We suggest that you call the office before you continue.',
          'Es posible que ${providerName} no acepte nuevos pacientes. Le sugerimos llamar al consultorio antes de continuar.',
        ),
      ),
      title: t('Call the Office First', 'Llame antes al consultorio'),
    },
    notAvailable: {
      message: withSearch(
        t,
        '${providerName} can’t be a primary care provider in your plan.',
        '${providerName} no puede ser proveedor de atención primaria en su plan.',
      ),
      title: t('Choose Another Provider', 'Elija otro proveedor'),
    },
    refused: {
      message: withSearch(
        t,
        '${providerName} does not take patients like ${memberName}, because of their age or gender.',
        '${providerName} no atiende a pacientes como ${memberName}, por su edad o sexo.',
      ),
      title: t('Choose Another Provider', 'Elija otro proveedor'),
    },
  },
});

/**
 * The relationship texts begin with a space so that they can follow a name directly: "Ana" plus "
 * (Spouse)" gives "Ana (Spouse)". Only three codes have an entry, so looking up another one yields
 * undefined. In pcpSelectMember, one alertDetail serves two titles, the singular for one affected
 * member and the plural for several. labelForActivePlan skips the translator because it holds
 * nothing but markers and punctuation, whereas the future label contains words and needs both
 * languages. unavailablePlans is an array even though it has one paragraph, so readers must treat
 * it as a list.
 */
const choices = (t: Translate) => ({
  assignPcpStack: { title: t('Assign PCP', 'Asignar PCP') },
  memberPcpInfo: {
    currentPcp: t('Current PCP ID: ${currentPcp}', 'ID del PCP actual: ${currentPcp}'),
    relationship: {
      [RelationshipCode.DEPENDENT]: t(' (Dependent)', ' (Dependiente)'),
      [RelationshipCode.SPOUSE]: t(' (Spouse)', ' (Cónyuge)'),
      [RelationshipCode.SUBSCRIBER]: t(' (Subscriber)', ' (Titular)'),
    },
  },
  pcpMessageDrawer: {
    close: t('Close', 'Cerrar'),
    label: t('About this change', 'Acerca de este cambio'),
  },
  pcpSelectChangeReason: {
    ...buttons(t),
    description: t(
      'Your answer helps us understand what members need.',
      'Su respuesta nos ayuda a entender lo que necesitan los miembros.',
    ),
    selectReason: t('Why Are You Changing Your PCP?', '¿Por qué cambia de PCP?'),
  },
  pcpSelectMember: {
    ...buttons(t),
    alertDetail: t(
      'Go back and choose one plan alone to change the PCP of someone who is not on both.',
      'Vuelva y elija un solo plan para cambiar el PCP de alguien que no está en ambos.',
    ),
    alertTitle: t('These Members Are Not on Both Plans', 'Estos miembros no están en ambos planes'),
    alertTitleForOneDisabledMember: t('This Member Is Not on Both Plans', 'Este miembro no está en ambos planes'),
    subtitle: t('Select the member who needs a new PCP.', 'Seleccione al miembro que necesita un nuevo PCP.'),
    title: t('Who Is the PCP For?', '¿Para quién es el PCP?'),
  },
  pcpSelectPlan: {
    ageAlert: body(
      t(
        '${providerName} can’t be the PCP of ${memberName}, because of the ages or genders that the provider sees. Choose another provider.',
        '${providerName} no puede ser el PCP de ${memberName}, por las edades o el sexo de los pacientes que atiende. Elija otro proveedor.',
      ),
    ),
    both: t('Current and upcoming plan', 'Plan actual y próximo plan'),
    cannotAssignPcp: body(
      t(
        '${providerName} can’t be a PCP in this plan. Choose another plan or provider.',
        '${providerName} no puede ser PCP en este plan. Elija otro plan u otro proveedor.',
      ),
    ),
    labelForActivePlan: '${planName} (${coverageStatus})',
    labelForFuturePlan: t('${planName} (starts ${startDate})', '${planName} (comienza el ${startDate})'),
    next: buttons(t).next,
    subtitle: t('Select the plan that the change is for.', 'Seleccione el plan para el que es el cambio.'),
    title: t('Which Plan?', '¿Qué plan?'),
    unavailable: t('Plans that cannot be chosen', 'Planes que no se pueden elegir'),
    unavailablePlans: [
      body(
        t(
          'Some plans have no PCP, or end before a change could start.',
          'Algunos planes no tienen PCP, o terminan antes de que un cambio pueda comenzar.',
        ),
      ),
    ],
  },
});

/**
 * Each validatePcpErrors entry ties a list of codes to one category and message. PCP203, for
 * example, appears only in the second entry, giving OTHER_PHYSICIAN and a message that shows the
 * code and a search link. Keep the lists disjoint, or the result would depend on which entry is
 * searched first. A code in no list matches nothing; pcpValidateApiDefaultErrorMessage has no
 * ${errorCode} marker, so it can be shown without one. In reviewPcpUpdate, late is a plain
 * translated string that takes ${planNames}, while its neighbours use body and ${planName}.
 * notChanged quotes the submit label, so change both together.
 */
const confirmation = (t: Translate) => ({
  pcpSelectPcpId: {
    ...buttons(t),
    defaultChangeReasonLabel: t('Requested by the member', 'Solicitado por el miembro'),
    moreThanOnePcpInfo: t(
      'This provider has more than one PCP ID. Choose the one of the office or group that you want to visit.',
      'Este proveedor tiene más de una identificación de PCP. Elija la del consultorio o grupo que desea visitar.',
    ),
    newPcp: t('New PCP', 'Nuevo PCP'),
    pcpId: t('PCP ID: ${pcpId}', 'ID de PCP: ${pcpId}'),
    pcpValidateApiDefaultErrorMessage: withSearch(
      t,
      'We could not check whether ${providerName} can be the PCP of ${memberName}. Go back and try again later.',
      'No pudimos comprobar si ${providerName} puede ser el PCP de ${memberName}. Vuelva e inténtelo más tarde.',
    ),
    selectPcpId: t('Select a PCP ID', 'Seleccione una identificación de PCP'),
    subTitle: t('Check the provider and choose their ID.', 'Revise el proveedor y elija su identificación.'),
    title: t('Your New PCP', 'Su nuevo PCP'),
    validatePcpErrors: [
      {
        contentBlockMessage: body(
          t(
            'The PCP of ${memberName} can’t be changed in the app (${errorCode}). Call the number for members on your ID card.',
            'El PCP de ${memberName} no se puede cambiar en la aplicación (${errorCode}). Llame al número para miembros de su tarjeta de identificación.',
          ),
        ),
        errorCategory: PcpValidationErrorCategory.PROBLEM,
        errorCodes: ['PCP101', 'PCP102', 'PCP103'],
      },
      {
        contentBlockMessage: withSearch(
          t,
          '${providerName} can’t be the PCP of ${memberName} (${errorCode}).',
          '${providerName} no puede ser el PCP de ${memberName} (${errorCode}).',
        ),
        errorCategory: PcpValidationErrorCategory.OTHER_PHYSICIAN,
        errorCodes: ['PCP201', 'PCP202', 'PCP203', 'PCP204'],
      },
      {
        contentBlockMessage: withSearch(
          t,
          '${providerName} can’t become the PCP of ${memberName} right now (${errorCode}). Try again later.',
          '${providerName} no puede ser el PCP de ${memberName} en este momento (${errorCode}). Inténtelo más tarde.',
        ),
        errorCategory: PcpValidationErrorCategory.TEMPORARY,
        errorCodes: ['PCP501', 'PCP502', 'PCP503'],
      },
    ],
  },
  reviewPcpUpdate: {
    changed: body(
      t(
        '${providerName} is now the PCP of ${memberName} in ${planName}.',
        '${providerName} ya es el PCP de ${memberName} en ${planName}.',
      ),
    ),
    changedFrom: body(
      t(
        '${providerName} will be the PCP of ${memberName} in ${planName} from ${date}.',
        '${providerName} será el PCP de ${memberName} en ${planName} a partir del ${date}.',
      ),
    ),
    currentPcp: t('Current PCP', 'PCP actual'),
    failureTitle: t('Not Everything Was Changed', 'No se cambió todo'),
    heading: t('Is Everything Right?', '¿Está todo correcto?'),
    late: t(
      '${providerName} may not be the PCP of ${memberName} in ${planNames}. Look at the care team before you try again.',
      'Es posible que ${providerName} no sea el PCP de ${memberName} en ${planNames}. Revise el equipo de atención antes de volver a intentarlo.',
    ),
    member: t('Member', 'Miembro'),
    newPcp: t('New PCP', 'Nuevo PCP'),
    notChanged: body(
      t(
        'The PCP of ${memberName} was not changed in ${planName}. Select Assign PCP to try again.',
        'El PCP de ${memberName} no se cambió en ${planName}. Seleccione Asignar PCP para intentarlo de nuevo.',
      ),
    ),
    office: t('Office or Group', 'Consultorio o grupo'),
    plan: 'Plan',
    previous: buttons(t).previous,
    reason: t('Reason', 'Motivo'),
    submit: t('Assign PCP', 'Asignar PCP'),
    successTitle: t('Your PCP Is Changed', 'Su PCP cambió'),
    title: t('Review', 'Revisión'),
    unsettled: body(
      t(
        'We can’t tell whether the PCP of ${memberName} was changed in ${planName}. Look at your care team before you try again.',
        'No podemos saber si el PCP de ${memberName} cambió en ${planName}. Revise su equipo de atención antes de volver a intentarlo.',
      ),
    ),
  },
});

/**
 * The spreads are shallow: if two builders returned the same section name, the later one would
 * replace the whole section rather than merge its texts. The section names are distinct at
 * present, so the order has no effect.
 */
export const primaryDoctor = (t: Translate) => ({ ...before(t), ...choices(t), ...confirmation(t) });
