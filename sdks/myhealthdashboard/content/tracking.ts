/*
 * Builds the English and Spanish wording for activity tracking and for the devices that feed it.
 * The texts fall into three groups: the measurements with their graph and conversion chart, the
 * connecting and removing of devices, and the instructions for setting up a phone. trackingTexts
 * merges the groups into one flat object. The conversion chart's rows come ready-made in both
 * languages from the neighbouring module, and the translate function is given the whole arrays,
 * just as it is given strings elsewhere. Placeholders such as ${integration} are left in the text
 * for later code to fill.
 */
import type { Translate } from '@core/content';
import { Engagement } from '@core/models';

import { stepConversionDataEN, stepConversionDataES } from './stepConversion';

/**
 * The two enums divide the data differently. There are five categories here but six types, since
 * dental care is one tab with two measurements, brushing and flossing. Maps for a tab or header
 * use MetricCategory, and maps for a single measurement use MetricType; mixing them up makes
 * lookups miss.
 */
const { MetricCategory, MetricType } = Engagement;

/**
 * Sleep is the one unit that takes two values: 7 hours and 30 minutes give "7h 30m", where the
 * others take a single ${value}. oneUnit lists only the measurements whose wording changes at one,
 * so 1 step reads "1 step" and not "1 steps"; for calories, sleep and weight the lookup gives
 * undefined, and the text in units serves for one as well. The chart's activities are arrays built
 * once when their module loads, so callers share them: sort or change a copy, not the array
 * itself.
 */
const metricTexts = (t: Translate) => ({
  activityTrackingGraph: {
    metrics: {
      [MetricType.Brush]: t('Brushing', 'Cepillado'),
      [MetricType.Calories]: t('Calories', 'Calorías'),
      [MetricType.Floss]: t('Flossing', 'Hilo dental'),
      [MetricType.Sleep]: t('Sleep', 'Sueño'),
      [MetricType.Steps]: t('Steps', 'Pasos'),
      [MetricType.Weight]: t('Weight', 'Peso'),
    },
    month: t('Month', 'Mes'),
    next: t('Next', 'Siguiente'),
    noData: t('No data for this time', 'Sin datos de este período'),
    noValue: t('no data', 'sin datos'),
    oneUnit: {
      [MetricType.Brush]: t('1 time', '1 vez'),
      [MetricType.Floss]: t('1 time', '1 vez'),
      [MetricType.Steps]: t('1 step', '1 paso'),
    },
    period: t('Period', 'Período'),
    previous: t('Previous', 'Anterior'),
    units: {
      [MetricType.Brush]: t('${value} times', '${value} veces'),
      [MetricType.Calories]: t('${value} kcal', '${value} kcal'),
      [MetricType.Floss]: t('${value} times', '${value} veces'),
      [MetricType.Sleep]: t('${hours}h ${minutes}m', '${hours} h ${minutes} min'),
      [MetricType.Steps]: t('${value} steps', '${value} pasos'),
      [MetricType.Weight]: t('${value} lb', '${value} lb'),
    },
    week: t('Week', 'Semana'),
    year: t('Year', 'Año'),
  },
  activityTrackingMetricsHeader: {
    brushed: t('Brushed', 'Cepillado'),
    // The newest value can be of any day, and need not be there.
    categoryDescriptions: {
      [MetricCategory.Calories]: t('Calories eaten', 'Calorías consumidas'),
      [MetricCategory.Dental]: t('Dental care', 'Cuidado dental'),
      [MetricCategory.Sleep]: t('Time asleep', 'Tiempo de sueño'),
      [MetricCategory.Steps]: t('Steps', 'Pasos'),
      [MetricCategory.Weight]: t('Pounds', 'Libras'),
    },
    flossed: t('Flossed', 'Hilo dental'),
  },
  activityTrackingLanding: {
    badges: t('My badges', 'Mis insignias'),
    tabs: {
      [MetricCategory.Calories]: t('Nutrition', 'Nutrición'),
      [MetricCategory.Dental]: t('Dental', 'Dental'),
      [MetricCategory.Sleep]: t('Sleep', 'Sueño'),
      [MetricCategory.Steps]: t('Steps', 'Pasos'),
      [MetricCategory.Weight]: t('Weight', 'Peso'),
    },
    title: t('Activity Tracking', 'Seguimiento de actividad'),
  },
  activityTrackingModule: {
    subtitle: t('Your steps, sleep, weight and more', 'Sus pasos, sueño, peso y más'),
    title: t('Activity Tracking', 'Seguimiento de actividad'),
  },
  missingDataLink: {
    drawerTitle: t('Is something missing?', '¿Falta algo?'),
    explanation: t(
      'It can take a few hours until your device has sent us everything. Open its app once, and then ask for your data again.',
      'Su dispositivo puede tardar unas horas en enviarnos todo. Abra su aplicación una vez y vuelva a pedir sus datos.',
    ),
    failed: t('We couldn’t get your data. Try again later.', 'No pudimos obtener sus datos. Intente más tarde.'),
    linkLabel: t('Missing data?', '¿Faltan datos?'),
    resyncButton: t('Get my data again', 'Pedir mis datos de nuevo'),
  },
  stepsConversionChart: {
    activities: t(stepConversionDataEN, stepConversionDataES),
    activity: t('Activity', 'Actividad'),
    duration: t('Minutes', 'Minutos'),
    linkLabel: t('Activity to Steps Conversion Chart', 'Tabla de actividades en pasos'),
    steps: t('Steps', 'Pasos'),
    title: t('Activities as steps', 'Actividades en pasos'),
  },
});

/**
 * The names in nativeIntegrationName skip the translate function because product names stay the
 * same in Spanish. They suit the ${integration} slots: "Apple Health" gives "Connect Apple Health"
 * and "Conectar Apple Health". Several messages describe outcomes that are easy to confuse.
 * summaryLoadWarning means that the connection worked but its data has not arrived, while
 * deviceAddedError means that there is no connection. Likewise, refused tells the member that the
 * phone grants no access and where to change that, while failed only asks for another try. The
 * metric names repeat those of activityTrackingGraph, so change them in both places.
 */
const deviceTexts = (t: Translate) => ({
  connectedIntegrations: {
    addDevice: t('Add or remove a device', 'Agregar o quitar un dispositivo'),
    title: t('Your devices and apps', 'Sus dispositivos y aplicaciones'),
  },
  integrationConflict: {
    description: t(
      '${integration} can also measure what another device tells us already. Choose which one counts, so that nothing counts twice.',
      '${integration} también puede medir lo que ya nos dice otro dispositivo. Elija cuál cuenta, para que nada cuente dos veces.',
    ),
    failed: t('We couldn’t save your choice. Try again.', 'No pudimos guardar su elección. Intente de nuevo.'),
    header: t('Which device counts?', '¿Qué dispositivo cuenta?'),
    metrics: {
      [MetricType.Brush]: t('Brushing', 'Cepillado'),
      [MetricType.Calories]: t('Calories', 'Calorías'),
      [MetricType.Floss]: t('Flossing', 'Hilo dental'),
      [MetricType.Sleep]: t('Sleep', 'Sueño'),
      [MetricType.Steps]: t('Steps', 'Pasos'),
      [MetricType.Weight]: t('Weight', 'Peso'),
    },
    save: t('Save', 'Guardar'),
    title: t('Devices', 'Dispositivos'),
  },
  integrationItem: {
    androidSettings: t('How to set up Health Connect', 'Cómo configurar Health Connect'),
    settings: t('Change what you share', 'Cambiar lo que comparte'),
    tooltip: t(
      'We read your steps, sleep, weight and meals from this phone, and only what you allow.',
      'Leemos sus pasos, sueño, peso y comidas en este teléfono, y solo lo que usted permite.',
    ),
    tooltipTitle: t('About ${integration}', 'Acerca de ${integration}'),
  },
  manageHealthIntegrations: {
    deviceAdded: t('${integration} is connected.', '${integration} está conectado.'),
    deviceAddedError: t(
      'We couldn’t add ${integration}. Try again later.',
      'No pudimos agregar ${integration}. Intente más tarde.',
    ),
    deviceAddedErrorTitle: t('Not connected', 'Sin conectar'),
    deviceAddedTitle: t('Device added', 'Dispositivo agregado'),
    disclaimerLink: t('Privacy policy', 'Política de privacidad'),
    error: t('Something went wrong', 'Algo salió mal'),
    header: t('Devices and apps', 'Dispositivos y aplicaciones'),
    integrationRemovedFailure: t(
      'We couldn’t remove ${integration}. Try again later.',
      'No pudimos quitar ${integration}. Intente más tarde.',
    ),
    integrationRemovedSuccess: t('${integration} was removed.', 'Se quitó ${integration}.'),
    nativeIntegrationName: { android_health_connect: 'Health Connect', apple_health: 'Apple Health' },
    privacyDisclaimer: t(
      'You decide what you share, and you can stop at any time.',
      'Usted decide qué comparte y puede dejar de hacerlo en cualquier momento.',
    ),
    subtitle: t(
      'Connect what you wear or use, and your data comes to your plans by itself.',
      'Conecte lo que usa, y sus datos llegarán solos a sus planes.',
    ),
    success: t('Done', 'Listo'),
    summaryLoadWarning: t(
      '${integration} is connected, but its data isn’t here yet.',
      '${integration} está conectado, pero sus datos aún no han llegado.',
    ),
    summaryLoadWarningTitle: t('Almost there', 'Casi listo'),
    title: t('Devices', 'Dispositivos'),
  },
  validicIntegration: {
    body: t(
      'Let us read your steps, sleep, weight and meals from ${integration}. Your phone asks you next what you want to share.',
      'Permítanos leer sus pasos, sueño, peso y comidas en ${integration}. Su teléfono le preguntará qué desea compartir.',
    ),
    connect: t('Connect', 'Conectar'),
    failed: t(
      'We couldn’t connect ${integration}. Try again.',
      'No pudimos conectar ${integration}. Intente de nuevo.',
    ),
    refused: t(
      'Your phone does not let us read anything yet. You can change that in ${integration}.',
      'Su teléfono aún no nos permite leer nada. Puede cambiarlo en ${integration}.',
    ),
    settings: t('Open ${integration}', 'Abrir ${integration}'),
    title: t('Connect ${integration}', 'Conectar ${integration}'),
  },
});

/**
 * The keys ending in Above14 are for phones that already have Health Connect: they say that
 * nothing needs installing and point to the phone's settings, while the others lead to Google
 * Play. Both dataSyncInstructionsBody and installHealthConnectDescriptionAbove14 end in a colon,
 * so the list of steps has to follow directly. That list is passed to the translate function as
 * two whole arrays. Keep them at the same length and in the same order, since each step relies on
 * the one before: the app must be allowed to write its data before the member comes back here to
 * connect.
 */
const setupTexts = (t: Translate) => ({
  healthConnectInstructions: {
    dataSyncInstructions: t('Share your data', 'Comparta sus datos'),
    dataSyncInstructionsBody: t(
      'Health Connect collects what your health apps measure. Tell each app to share its data there:',
      'Health Connect reúne lo que miden sus aplicaciones de salud. Indique a cada una que comparta sus datos allí:',
    ),
    dataSyncInstructionsSteps: t(
      [
        'Open the app that measures your steps, sleep or weight.',
        'Look for Health Connect in its settings.',
        'Allow it to write your data.',
        'Come back here and connect Health Connect.',
      ],
      [
        'Abra la aplicación que mide sus pasos, sueño o peso.',
        'Busque Health Connect en su configuración.',
        'Permita que escriba sus datos.',
        'Vuelva aquí y conecte Health Connect.',
      ],
    ),
    healthConnectInstructions: t('Set up Health Connect', 'Configure Health Connect'),
    healthConnectInstructionsAbove14: t('Health Connect is on your phone', 'Health Connect está en su teléfono'),
    installFromPlayStore: t('Get it on Google Play', 'Obtener en Google Play'),
    installHealthConnect: t('Install the app', 'Instale la aplicación'),
    installHealthConnectBody: t(
      'Your phone needs one more app before it can share your health data.',
      'Su teléfono necesita otra aplicación para compartir sus datos de salud.',
    ),
    installHealthConnectBodyAbove14: t('You don’t have to install anything.', 'No tiene que instalar nada.'),
    installHealthConnectDescriptionAbove14: t(
      'You find it in the settings of your phone, under Security and privacy. Tell your health apps to share their data there:',
      'Lo encuentra en la configuración de su teléfono, en Seguridad y privacidad. Indique a sus aplicaciones de salud que compartan sus datos allí:',
    ),
    title: t('Health Connect', 'Health Connect'),
  },
  linkDeviceScreen: {
    addDeviceTitle: t('Add a device or an app', 'Agregue un dispositivo o una aplicación'),
    linkDevice: t('Link a device', 'Vincular un dispositivo'),
    linkDeviceBody: t(
      'This plan works best when it knows how you are doing. Link a tracker, a scale or your phone.',
      'Este plan funciona mejor cuando sabe cómo va. Vincule una pulsera, una báscula o su teléfono.',
    ),
    linkDeviceHeadline: t('See your progress', 'Vea su progreso'),
    skipNow: t('Skip for now', 'Omitir por ahora'),
    title: t('Action Plan', 'Plan de acción'),
  },
});

/**
 * The section names of the three groups do not overlap, so the order of the spreads makes no
 * difference now. If a new section reused a name, the later group would silently replace the
 * earlier section as a whole. Each call builds fresh objects, apart from the shared chart rows.
 */
export const trackingTexts = (t: Translate) => ({ ...metricTexts(t), ...deviceTexts(t), ...setupTexts(t) });
