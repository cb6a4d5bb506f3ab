/*
 * Builds the styles of the questionnaire screens, from the landing page, header and progress bar
 * to the completion page, cards and alerts. Each private function covers one component, and
 * questionnaireStyles calls them with the same theme and returns the results under the components'
 * keys. Overrides for child components such as accordions, buttons and alerts are nested by the
 * part they change, so they are plain objects beside the flat sheet.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * For a component that needs a container key but no styling yet; it makes a new sheet on each
 * call.
 */
const emptySheet = () => StyleSheet.create({ container: {} });

/**
 * The side padding comes from the theme's layout and is not multiplied by scale here, unlike the
 * vertical padding.
 */
const fhirR4QuestionnaireRendererStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    alertContainer: { backgroundColor: colorScheme.white },
    container: { flex: 1 },
    headerContainer: { marginBottom: 20 * scale },
    scrollView: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 30 * scale },
    statusContainer: { marginBottom: 20 * scale },
  });

/**
 * The accordion's own bottom border is removed because each section header is a filled, rounded
 * block, and the margin of 10 times scale separates the blocks instead. Icon and label are white
 * to stand out from that fill, so the three colours belong together.
 */
const questionnaireAccordionLayoutStyles = ({ colorScheme, layout, scale }: Theme) => ({
  ...StyleSheet.create({
    groupHeaderText: { color: colorScheme.white },
    headerContainer: { marginBottom: 20 * scale },
    nextSectionContainer: { alignItems: 'flex-start', marginTop: 5 * scale },
    scrollViewContent: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 30 * scale },
    statusContainer: { marginBottom: 20 * scale },
  }),
  accordion: {
    container: { borderBottomWidth: 0, marginBottom: 10 * scale },
    headerContainer: {
      backgroundColor: colorScheme.secondary,
      borderRadius: 10 * scale,
      paddingHorizontal: 15 * scale,
    },
    icon: { color: colorScheme.white },
    label: { color: colorScheme.white },
  },
});

/**
 * The negative bottom margin lets the content that follows begin 20 times scale higher, beneath
 * the header. The zIndex then keeps the header drawn above it, and the white background hides what
 * scrolls under; without either one the overlapping content would show through.
 */
const questionnaireHeaderStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: {
      backgroundColor: colorScheme.white,
      marginBottom: -20 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 5 * scale,
      zIndex: 1,
    },
    dateTimeContainer: { alignItems: 'center' },
    lastSaved: { color: colorScheme.darkerGray },
  });

const questionnaireFooterStyles = ({ scale }: Theme) =>
  StyleSheet.create({ buttonContainer: { marginTop: 20 * scale }, container: { marginTop: 10 * scale } });

/**
 * The first override squares the left ends of the bar and the second the right ends, so a bar
 * given both has four square corners and meets its neighbours or the edges without a notch.
 * Nothing here is scaled, so no theme is taken.
 */
const questionnaireProgressStyles = () => ({
  progressBar: { bar: { borderBottomLeftRadius: 0, borderTopLeftRadius: 0 }, container: { marginBottom: 0 } },
  progressBarFull: { bar: { borderBottomRightRadius: 0, borderTopRightRadius: 0 } },
});

/**
 * Only the teaching topic carries a distance; the empty container adds nothing to the item.
 */
const questionnaireItemStyles = ({ scale }: Theme) =>
  StyleSheet.create({ container: {}, teachingTopic: { marginBottom: 20 * scale } });

/**
 * White is taken straight out of the colour scheme because nearly all the text, the list markers
 * and the select field use it, which presumes a darker ground behind the page. The text container
 * uses a quarter of the layout's padding: 20 would give 5, on top of the 16 times scale of the
 * outer container. The large bottom margin leaves free space below the last element.
 */
const questionnaireLandingStyles = ({ colorScheme: { white }, layout, scale }: Theme) => ({
  ...StyleSheet.create({
    checkeredFlag: { height: 50 * scale, width: 90 * scale },
    container: { marginBottom: 160 * scale, paddingHorizontal: 16 * scale },
    dropdownContainer: { marginVertical: 20 * scale },
    durationLabel: { textAlign: 'center' },
    headerText: { margin: 0, padding: 0 },
    listContainer: { marginTop: 10 * scale },
    listText: { color: white },
    memberName: { color: white },
    rootContainer: { flexGrow: 1, paddingTop: 20 * scale },
    textContainer: { marginTop: 20 * scale, paddingHorizontal: layout.paddingHorizontal / 4 },
    welcomeText: { color: white },
  }),
  list: { marker: { color: white } },
  select: {
    input: {
      accessoryIcon: { color: white },
      input: { borderColor: white, color: white, placeholderTextColor: white },
    },
  },
});

/**
 * The confetti is absolute and pinned to the top and sides, so it overlays the page without moving
 * the texts; its height is a fixed 300. The illustration scales both sides by the same factor,
 * which keeps its proportion of 122 to 131. The separator is a filled box of height 1, so it needs
 * the background colour to be seen.
 */
const questionnaireCompleteStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    confetti: { height: 300, left: 0, position: 'absolute', right: 0, top: 0 },
    description: { marginTop: 10 * scale, textAlign: 'center' },
    illustration: { alignSelf: 'center', height: 131 * scale, marginVertical: 20 * scale, width: 122 * scale },
    separator: { backgroundColor: colorScheme.lightGray, height: 1, marginVertical: 20 * scale },
    title: { textAlign: 'center' },
  });

/**
 * The card's small side margin leaves 2 on each side for what is drawn just outside its edge, such
 * as a shadow. The alert and the download button only have their container margins changed, the
 * button's to zero so that it adds no space at the end.
 */
const questionnaireCompletionsDrawerStyles = ({ scale }: Theme) => ({
  ...StyleSheet.create({
    dateCompleted: { marginBottom: 10 * scale },
    datesCompletedHeader: { marginBottom: 10 * scale, textTransform: 'uppercase' },
    description: { marginBottom: 20 * scale },
    field: { marginBottom: 10 * scale },
  }),
  alert: { container: { marginBottom: 15 * scale } },
  card: { container: { marginHorizontal: 2 } },
  downloadButton: { container: { marginBottom: 0 } },
});

/**
 * Title and description stop at 60% of the width, which leaves the other 40% clear for the picture
 * behind them. The wholeWidth style removes that limit and has to follow them in the style array.
 * The description grows, so it takes the spare height and buttons line up at the bottom of cards
 * that are taller than their text. Compact and small buttons align to the start, as they would
 * otherwise stretch to the full width.
 */
const questionnaireCardStyles = ({ colorScheme, scale }: Theme) => ({
  ...StyleSheet.create({
    cardHeader: { marginBottom: 10 * scale },
    container: {},
    description: { color: colorScheme.white, flexGrow: 1, marginBottom: 20 * scale, maxWidth: '60%' },
    innerContainer: { flexGrow: 1, padding: 20 * scale },
    title: { color: colorScheme.white, marginBottom: 10 * scale, maxWidth: '60%' },
    wholeWidth: { maxWidth: '100%' },
  }),
  button: {
    compact: { container: { alignSelf: 'flex-start' as const } },
    container: { marginBottom: 10 * scale },
    small: { container: { alignSelf: 'flex-start' as const } },
  },
  card: { container: { minHeight: 265 * scale, overflow: 'hidden' as const } },
});

/**
 * The header's margin is the only distance set here; spacing around the whole module is left to
 * its parent.
 */
const questionnairesModuleStyles = ({ scale }: Theme) =>
  StyleSheet.create({ container: {}, header: { marginBottom: 10 * scale } });

/**
 * The accordion runs to the edges of the screen while its text stays in line with the page. With a
 * layout padding of 20, the margin of -20 widens it on both sides and the inner padding of 20
 * moves the content back. This holds only inside a parent that has that same padding.
 */
const questionnaireRecomendationsStyles = ({ layout, scale }: Theme) => {
  const toEdges = { marginHorizontal: -layout.paddingHorizontal };
  const inset = { paddingHorizontal: layout.paddingHorizontal };
  return {
    ...StyleSheet.create({
      container: {},
      noRecommendationsText: { marginVertical: 20 * scale, textAlign: 'center' },
      title: { textAlign: 'center' },
    }),
    accordion: { container: toEdges, singleLine: { contentContainer: inset, link: { container: inset } } },
  };
};

/**
 * The outer container sets the distance below, so the alert's own margin is put to zero; otherwise
 * the two would add up. The link aligns to the start, so its width follows its text and not the
 * row.
 */
const unansweredQuestionsAlertStyles = ({ scale }: Theme) => ({
  ...StyleSheet.create({ container: { marginBottom: 20 * scale } }),
  unansweredAlert: { container: { marginBottom: 0 } },
  unansweredLink: { container: { alignSelf: 'flex-start' as const } },
});

/**
 * The inner keys are named after the kinds of text in the content, so headings and paragraphs get
 * the same margin without a style on each element.
 */
const wellnessProgramNoticeStyles = ({ scale }: Theme) => ({
  contentContainer: { h1: { marginBottom: 15 * scale }, text: { marginBottom: 15 * scale } },
});

/**
 * The detail page has no function of its own and gets the empty sheet. Calling this again makes
 * new objects for each entry, so a component that compares styles by identity sees a change even
 * when the theme is the same.
 */
export const questionnaireStyles = (theme: Theme) => ({
  fhirR4QuestionnaireRenderer: fhirR4QuestionnaireRendererStyles(theme),
  questionnaireAccordionLayout: questionnaireAccordionLayoutStyles(theme),
  questionnaireCard: questionnaireCardStyles(theme),
  questionnaireComplete: questionnaireCompleteStyles(theme),
  questionnaireCompletionsDrawer: questionnaireCompletionsDrawerStyles(theme),
  questionnaireDetail: emptySheet(),
  questionnaireFooter: questionnaireFooterStyles(theme),
  questionnaireHeader: questionnaireHeaderStyles(theme),
  questionnaireItem: questionnaireItemStyles(theme),
  questionnaireLanding: questionnaireLandingStyles(theme),
  questionnaireProgress: questionnaireProgressStyles(),
  questionnaireRecomendations: questionnaireRecomendationsStyles(theme),
  questionnairesModule: questionnairesModuleStyles(theme),
  unansweredQuestionsAlert: unansweredQuestionsAlertStyles(theme),
  wellnessProgramNotice: wellnessProgramNoticeStyles(theme),
});
