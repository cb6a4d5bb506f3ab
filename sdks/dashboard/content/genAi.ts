/*
 * Supplies the English and Spanish wording for the virtual assistant: its greeting and headers,
 * conversation history, programs, maintenance notice and welcome drawer. Everything hangs under
 * the single key genAiContent, which keeps common names such as title from clashing when this
 * object is spread together with the dashboard's other texts. Apart from the icons in the drawer's
 * items, the values are wording alone, so choosing between variants is left to the code that reads
 * them.
 */
import type { Translate } from '@core/content';
import { Icon } from '@core/models';

/**
 * Strings with ${name} or ${message} are plain strings holding markers, so the value has to be put
 * in after translation. The greeting has a second form because an empty name would leave "Hello, "
 * with a dangling comma. The chatbotBanner label adds its own sentence after the message, so the
 * message should end with its own punctuation. In the drawer, virtualText and journeysText are two
 * halves of one phrase: "Your virtual" and "assistant" in English, "Su asistente" and "virtual" in
 * Spanish. Word order differs, so translate them as a pair and show them in that order.
 */
export const genAiTexts = (t: Translate) => ({
  genAiContent: {
    title: t('Meet your virtual assistant', 'Conozca a su asistente virtual'),
    virtualAssistant: t('Virtual Assistant', 'Asistente virtual'),
    subtitle: t('Ask anything about your plan', 'Pregunte lo que quiera sobre su plan'),
    backToHome: t('Home', 'Inicio'),
    greeting: t('Hello, ${name}', 'Hola, ${name}'),
    greetingWithoutName: t('Hello', 'Hola'),
    headerText: t('How can I help you today?', '¿En qué puedo ayudarle hoy?'),
    onboardingHeaderText: t("Let's get you set up with your plan.", 'Vamos a poner en marcha su plan.'),
    renewalHeaderText: t("Let's look at your new plan year.", 'Veamos su nuevo año del plan.'),
    subHeaderText: t('How does this work?', '¿Cómo funciona?'),
    earlyAccessText: t('You have early access to our assistant', 'Tiene acceso anticipado al asistente'),
    placeholder: t('Ask about your plan', 'Pregunte sobre su plan'),
    shortPlaceholder: t('Ask here', 'Pregunte'),
    virtualAssistantPrePromptSuggestionText: t('Good places to start', 'Para empezar'),
    viewAllHistoryTitle: t('Most recent', 'Más recientes'),
    viewAllHistoryNavigation: t('View all', 'Ver todas'),
    recentHistoryNavigation: t('Recent conversations', 'Conversaciones recientes'),
    historyTitle: t('Your conversations', 'Sus conversaciones'),
    expand: t('Expand', 'Expandir'),
    expandHint: t('Goes back up to the assistant', 'Vuelve arriba, al asistente'),
    programsButtonText: t('My programs', 'Mis programas'),
    viewAllProgramButtonText: t('View all programs', 'Ver todos los programas'),
    closeButtonText: t('Close', 'Cerrar'),
    programsUnavailableInfo: t(
      "We can't show your programs right now.",
      'No podemos mostrar sus programas en este momento.',
    ),
    planProgress: t('Plan progress', 'Progreso del plan'),
    deductibleMetText: t('of your deductible met', 'de su deducible alcanzado'),
    accessibilityText: {
      chatbotBanner: t('${message} Opens the conversation.', '${message} Abre la conversación.'),
      close: t('Close the answer', 'Cerrar la respuesta'),
      send: t('Send your question', 'Enviar su pregunta'),
    },
    genAiMaintenanceMessage: {
      message: t(
        "We're making your assistant better. Please check back soon.",
        'Estamos mejorando su asistente. Vuelva pronto.',
      ),
    },
    genAiWelcomeDrawer: {
      beta: t('Beta', 'Beta'),
      virtualText: t('Your virtual', 'Su asistente'),
      journeysText: t('assistant', 'virtual'),
      items: [
        {
          icon: Icon.CHAT,
          title: t('Ask in your own words', 'Pregunte con sus palabras'),
          body: t(
            'Type a question about your benefits, claims or doctors.',
            'Escriba una pregunta sobre sus beneficios, reclamaciones o médicos.',
          ),
        },
        {
          icon: Icon.SPARKLES,
          title: t('Get answers about your plan', 'Reciba respuestas sobre su plan'),
          body: t('Each one is based on your own coverage.', 'Cada una se basa en su propia cobertura.'),
        },
        {
          icon: Icon.INFO,
          title: t('Check what matters', 'Confirme lo importante'),
          body: t(
            "The assistant uses AI and can make mistakes. It doesn't give medical advice.",
            'El asistente usa IA y puede equivocarse. No da consejos médicos.',
          ),
        },
      ],
      exploreNow: t('Explore now', 'Explorar ahora'),
    },
  },
});
