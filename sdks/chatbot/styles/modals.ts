/*
 * Builds the styles for what opens over the conversation: the hand-over to an agent, the closing
 * question, information lists, the ID card, selections, PDFs and the welcome screen.
 * `modalRendererStyles` calls each builder with the theme and files the result under the modal's
 * key. Pieces of the live agent's look are taken from its own builders, so a change there shows
 * here as well. Values that are not plain styles, such as gradient colours and component
 * overrides, stand beside the sheets.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { centered, round, square } from '@ui';

import { liveAgentIconStyles, liveAgentNamePlateStyles } from './liveAgent';
import { isTablet, lifted, roundButton, touchTarget } from './shared';

/**
 * Runs from the default gradient's second colour to the chat's own fade colour. `as const` makes
 * it a pair of fixed length, not an array that might be empty.
 */
const fadeOf = ({ colorScheme }: Theme) =>
  [colorScheme.gradients.default[1], colorScheme.chatbot.chat.bottomFadeTo] as const;

/**
 * The top left corner has 6 against 26 for the others, and the bubble keeps to the left through
 * `alignSelf`. Shape and colour of the dots are separate entries: `dot` gives the size, and one of
 * the colour entries has to be combined with it for the dot to be visible.
 */
const loadingDotsStyles = (theme: Theme) => {
  const { colorScheme, scale } = theme;
  return {
    gradient: fadeOf(theme),
    styles: StyleSheet.create({
      container: {
        ...lifted,
        alignSelf: 'flex-start',
        backgroundColor: colorScheme.lightestGray,
        borderRadius: 26 * scale,
        borderTopLeftRadius: 6 * scale,
        flexDirection: 'row',
        marginTop: 12 * scale,
        paddingHorizontal: 18 * scale,
        paddingVertical: 16 * scale,
      },
      dot: { ...round(8) },
      dotBorder: { borderColor: colorScheme.black, borderRadius: 26 * scale, borderWidth: 1 },
      dotDark: { backgroundColor: colorScheme.darkestGray },
      dotJumpingColor: { backgroundColor: colorScheme.primary },
      dotLight: { backgroundColor: colorScheme.lightestGray },
      dotMargin: { marginHorizontal: 2.5 * scale },
      dotOuter: { backgroundColor: colorScheme.gray },
    }),
  };
};

/**
 * Carries a full set of loading dot styles, so the transition can show the dots without reaching
 * into another branch of the tree. The content starts 158 scaled units down, well clear of the 75
 * that the shadow takes at the top.
 */
const agentTransitionStyles = (theme: Theme) => {
  const { colorScheme, scale } = theme;
  return {
    gradient: fadeOf(theme),
    loadingDots: loadingDotsStyles(theme),
    styles: StyleSheet.create({
      container: { ...StyleSheet.absoluteFill, backgroundColor: colorScheme.white, justifyContent: 'flex-start' },
      content: {
        maxWidth: isTablet() ? '80%' : '100%',
        paddingHorizontal: 16 * scale,
        paddingTop: 158 * scale,
      },
      topShadow: { height: 75 * scale, opacity: 0.2, position: 'absolute', width: '100%', zIndex: 1 },
    }),
  };
};

/**
 * The header keeps 44 units free on its right, because the close button is placed absolutely in
 * the top right corner and would otherwise lie over the text. That space is not scaled.
 */
const confirmCloseStyles = (theme: Theme) => {
  const { colorScheme, scale, typography } = theme;
  // Only the two text styles are taken over; `textContainer` is defined afresh below, without the
  // footer's horizontal padding.
  const { conversationTopicText, waitingText } = liveAgentNamePlateStyles(theme).styleSheet;
  // Spreading `botStyleSheet` puts its `inner` and `spinner` at the top level of this sheet, so
  // neither name may be used for another entry here. `as const` on the overrides keeps 'absolute'
  // a literal, as the style type demands.
  return {
    buttonOverrides: { container: { marginBottom: 10 * scale } },
    drawerCloseOverrides: { container: { position: 'absolute', right: 0, top: 0 } } as const,
    styles: StyleSheet.create({
      ...liveAgentIconStyles(theme).botStyleSheet,
      buttonContainer: { marginTop: 20 * scale },
      container: { backgroundColor: colorScheme.white, flex: 1 },
      conversationTopicText,
      descriptionContainer: { marginTop: 30 * scale },
      descriptionText: { ...typography.body, color: colorScheme.darkestGray },
      headerContainer: {
        alignItems: 'center',
        backgroundColor: colorScheme.white,
        flexDirection: 'row',
        paddingRight: 44,
      },
      textContainer: { flex: 1, gap: 2 * scale },
      waitingText,
    }),
  };
};

/**
 * `sectionRow` has a minimum height, so a title that wraps makes the row taller instead of being
 * cut. `sectionInfoAdditional` holds nothing but the line below a section and is meant to be added
 * to another style.
 */
const generalInfoStyles = ({ colorScheme, scale, typography }: Theme) => ({
  styles: StyleSheet.create({
    description: { ...typography.bodySmall, color: colorScheme.darkGray, paddingBottom: 16 * scale },
    expandButton: { ...square(25), color: colorScheme.primary },
    headerText: { color: colorScheme.black },
    itemsContainer: { flexShrink: 1 },
    sectionIcon: { ...square(20), color: colorScheme.primary },
    sectionInfoAdditional: { borderBottomColor: colorScheme.gray, borderBottomWidth: 1 },
    sectionRow: {
      alignItems: 'center',
      flexDirection: 'row',
      gap: 12 * scale,
      justifyContent: 'space-between',
      minHeight: 52 * scale,
      paddingVertical: 12 * scale,
    },
    sectionTitle: { ...typography.body, color: colorScheme.darkestGray, flexShrink: 1 },
    subtitle: { ...typography.h4, color: colorScheme.info, marginBottom: 8 * scale, textAlign: 'left' },
  }),
});

const idCardDisplayStyles = (theme: Theme) => {
  const { colorScheme, scale, typography } = theme;
  // `gradient` appears twice with different meanings: here it is the list of colours, and inside
  // the sheet it is the position that stretches the gradient over the whole modal.
  return {
    gradient: colorScheme.gradients.default,
    stylesheet: StyleSheet.create({
      center: centered,
      closeContainer: { ...touchTarget, position: 'absolute', right: 10 * scale, top: 10 * scale },
      closeIcon: { ...square(18), color: colorScheme.white },
      container: StyleSheet.absoluteFill,
      // Below the close button.
      contentContainer: { ...centered, flex: 1, marginTop: 10 * scale + 44 },
      flipButton: { ...roundButton(theme, 44) },
      flipIcon: { ...square(18), color: colorScheme.darkestGray },
      gradient: StyleSheet.absoluteFill,
      icon: { ...square(20), color: colorScheme.secondary },
      iconContainer: {
        ...centered,
        flexDirection: 'row',
        flexWrap: 'wrap',
        gap: 14 * scale,
        paddingBottom: 20 * scale,
        paddingHorizontal: 16 * scale,
      },
      iconTouchable: roundButton(theme, 44),
      moreContainer: { justifyContent: 'center', minHeight: 44 },
      moreText: { ...typography.h5, color: colorScheme.white },
    }),
  };
};

/**
 * Returns the sheet itself, with no `styles` key around it, so its entries are read one level
 * higher than those of the other modals.
 */
const panelSelectStyles = ({ colorScheme, scale, typography }: Theme) => {
  // Rounds the list's outer corners only. The first item adds the top pair and the last one the
  // bottom pair; when there is a single item, it needs both additions to be rounded all round.
  const corner = 14 * scale;
  // Entries such as `lastDropdownRow`, `bottomItemAdditions` and `categoryRowsContainerOverwrite`
  // reset or extend a base style, so they have to follow it in a style array. `lastDropdownRow`,
  // for example, removes the line and padding that `dropdownRow` sets.
  return StyleSheet.create({
    bottomItemAdditions: { borderBottomLeftRadius: corner, borderBottomRightRadius: corner, borderBottomWidth: 0 },
    categoryRowText: { ...typography.bodySmall, color: colorScheme.darkestGray, flexShrink: 1 },
    categoryRowsContainerOverwrite: { alignItems: 'stretch', flexDirection: 'column' },
    categoryWrapper: { gap: 8 * scale, paddingTop: 12 * scale },
    contentTitle: { ...typography.h5, color: colorScheme.darkestGray },
    dropdownRow: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      paddingBottom: 8 * scale,
    },
    firstDropdownRow: { marginTop: 5 * scale },
    highlightedTitle: { ...typography.h5, color: colorScheme.secondary },
    highlightedTitleContainer: {
      backgroundColor: colorScheme.utility5,
      borderRadius: 8 * scale,
      padding: 10 * scale,
    },
    infoCategoryArrow: { ...square(18), color: colorScheme.primary },
    infoTitle: { ...typography.h4, color: colorScheme.darkestGray, marginBottom: 10 * scale, marginTop: 24 * scale },
    itemSubtext: { ...typography.caption, color: colorScheme.darkGray },
    itemText: { ...typography.body, color: colorScheme.darkestGray, flexShrink: 1 },
    itemTextWrapper: { flexShrink: 1, gap: 2 * scale },
    itemWrapper: {
      alignItems: 'center',
      backgroundColor: colorScheme.lighterGray,
      flexDirection: 'row',
      gap: 12 * scale,
      justifyContent: 'space-between',
      minHeight: 52 * scale,
      padding: 14 * scale,
    },
    lastDropdownRow: { borderBottomWidth: 0, paddingBottom: 0 },
    noResponse: { alignItems: 'center' },
    rowStyle: { alignItems: 'center', flexDirection: 'row', gap: 12 * scale, justifyContent: 'space-between' },
    separator: { backgroundColor: colorScheme.chatbot.chat.selectListSeperator, height: 1 },
    specificCategoryTitleWrapper: { alignItems: 'flex-start' },
    subtitle: { ...typography.body, color: colorScheme.darkestGray, marginBottom: 14 * scale },
    topItemAdditions: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
  });
};

/**
 * The button's height is at least 44 whatever the scale: at scale 1, 40 * scale gives 40 and 44
 * wins, while at 1.5 it gives 60 and is used. The scaled value takes over above a scale of 1.1.
 */
const pdfDisplayStyles = ({ colorScheme, scale, typography }: Theme) => ({
  styles: StyleSheet.create({
    button: {
      ...centered,
      backgroundColor: colorScheme.primary,
      borderColor: colorScheme.primary,
      borderRadius: 40 * scale,
      borderWidth: scale,
      flexDirection: 'row',
      gap: 10 * scale,
      minHeight: Math.max(44, 40 * scale),
      paddingHorizontal: 20 * scale,
    },
    buttonText: { ...typography.h5, color: colorScheme.white },
    downloadButton: { ...square(20), color: colorScheme.white },
    footer: { paddingVertical: 14 * scale },
    loadingPdf: { ...centered, flex: 1 },
    mainContainer: { backgroundColor: colorScheme.white, flex: 1 },
    pdf: { flex: 1 },
  }),
});

/**
 * Texts and the button's outline are white, so they rely on a dark background; `secondary` fills
 * the container wherever the image does not cover it. The content uses `flexGrow` instead of
 * `flex`, so it fills a tall screen and can still grow beyond a short one. The icon asks for 300 *
 * scale but stops at 80% of its parent, which is 288 in a width of 360.
 */
const welcomeModalStyles = ({ colorScheme, scale, typography }: Theme) => ({
  buttonOverrides: {
    container: { backgroundColor: 'transparent', borderColor: colorScheme.white, borderWidth: 1 },
    text: { color: colorScheme.white },
  },
  styles: StyleSheet.create({
    backgroundImage: StyleSheet.absoluteFill,
    buttonContainerBottom: { paddingHorizontal: 20 * scale, width: '100%' },
    container: { ...StyleSheet.absoluteFill, backgroundColor: colorScheme.secondary },
    contentContainer: { ...centered, flexGrow: 1, gap: 20 * scale, paddingVertical: 24 * scale },
    icon: { maxWidth: '80%', width: 300 * scale },
    mainHeader: { ...typography.h1, color: colorScheme.white, marginHorizontal: 42 * scale, textAlign: 'center' },
    subHeader: { ...typography.body, color: colorScheme.white, marginHorizontal: 42 * scale, textAlign: 'center' },
  }),
});

/**
 * Every sheet is built at once, even for modals that never open, so the builders should stay cheap
 * and free of side effects.
 */
export const modalRendererStyles = (theme: Theme) => ({
  agentTransition: agentTransitionStyles(theme),
  confirmClose: confirmCloseStyles(theme),
  generalInfo: generalInfoStyles(theme),
  idCardDisplay: idCardDisplayStyles(theme),
  panelSelect: panelSelectStyles(theme),
  pdfDisplay: pdfDisplayStyles(theme),
  welcomeModal: welcomeModalStyles(theme),
});
