/*
 * Builds the style sheets for the blocks that appear in the conversation, such as bubbles,
 * buttons, profiles and cards. Each builder is a pure mapping from the theme to styles, and
 * `blockKitRendererStyles` gathers the results under one key per block. Looks that several styles
 * share are held in a constant or in `cardSheet` and spread first, so that what follows can add to
 * them or override them. Tablet widths are decided while the sheets are built, not while they are
 * drawn.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import type { Theme } from '@core/host';
import { centered, round, square } from '@ui';

import type { Composite } from './chat';
import { isTablet, lifted, roundButton, rounded, touchTarget } from './shared';

/**
 * Equal margins above and below keep the heading 8 scaled units away from whatever surrounds it.
 */
const buttonGroupStyles = ({ colorScheme, scale, typography }: Theme) => ({
  styles: StyleSheet.create({
    text: { ...typography.h4, color: colorScheme.white, marginBottom: 8 * scale, marginTop: 8 * scale },
  }),
});

/**
 * Both bubbles start from the same container and differ in side, colour and one tightened corner:
 * bottom left for the bot, top right for the user. A corner radius given by name wins over
 * `borderRadius`, so at scale 1 three corners have 26 and that one has 6.
 */
const chatBubbleStyles = (theme: Theme) => {
  const { colorScheme, scale } = theme;
  // The `ViewStyle` annotation keeps values such as 'column' from widening to plain strings, which
  // the sheets below would reject once this is spread into them. A change here affects both
  // bubbles.
  const container: ViewStyle = {
    ...lifted,
    borderRadius: 26 * scale,
    flexDirection: 'column',
    gap: 10 * scale,
    maxWidth: '80%',
    paddingHorizontal: 18 * scale,
    paddingVertical: 13 * scale,
  };
  // Shared by the texts and links of both bubbles; each adds its own colour after the spread, so a
  // colour set here would not show.
  const text = rounded(theme, 'body');
  // Link rows have a `minHeight` of 44 that is not scaled, so they stay tall enough to touch when
  // the theme's scale is below 1. `flexShrink` on `link` lets a long text wrap beside its icon
  // instead of pushing past the bubble.
  return {
    botBubble: StyleSheet.create({
      container: {
        ...container,
        alignSelf: 'flex-start',
        backgroundColor: colorScheme.lightestGray,
        borderBottomLeftRadius: 6 * scale,
      },
      lastLinkContainer: { marginBottom: 4 * scale },
      link: { ...text, color: colorScheme.secondary, flexShrink: 1 },
      linkContainer: { alignItems: 'center', flexDirection: 'row', gap: 10 * scale, minHeight: 44 },
      linkIcon: { ...square(20), color: colorScheme.secondary },
      text: { ...text, color: colorScheme.primary },
      textLinkContainer: { justifyContent: 'center', minHeight: 44 },
      textLinkText: { ...text, color: colorScheme.secondary, textDecorationLine: 'underline' },
      textWithLink: { ...text, color: colorScheme.primary, marginBottom: 4 * scale },
    }),
    userBubble: StyleSheet.create({
      container: {
        ...container,
        alignSelf: 'flex-end',
        backgroundColor: colorScheme.dataVis4,
        borderTopRightRadius: 6 * scale,
      },
      text: { ...text, color: colorScheme.dataVis5 },
    }),
  };
};

const chatAttachmentUploadStyles = ({ colorScheme, typography }: Theme) => ({
  styles: StyleSheet.create({ text: { ...typography.body, color: colorScheme.darkestGray } }),
});

/**
 * The middle part may both grow and shrink, so it fills the row between its neighbours and gives
 * way when a file name is long. The border is as wide as `scale` itself, for instance 1.5 at a
 * scale of 1.5.
 */
const chatAttachmentDownloadStyles = ({ colorScheme, scale }: Theme) => ({
  styles: StyleSheet.create({
    container: {
      alignItems: 'center',
      backgroundColor: colorScheme.white,
      borderColor: colorScheme.primary,
      borderRadius: 12 * scale,
      borderWidth: scale,
      boxShadow: '0 1px 2px rgba(0, 0, 0, 0.15)',
      flexDirection: 'row',
      gap: 8 * scale,
      maxWidth: '100%',
      paddingHorizontal: 10 * scale,
    },
    downloadAttachmentContainer: { flexGrow: 1, flexShrink: 1 },
    downloadIcon: { ...square(25), color: colorScheme.primary },
  }),
});

/**
 * Shared by the availability mark and the text below it. The subtext is indented by size plus
 * margin, (15 + 15) * scale, so 30 at scale 1 and 36 at scale 1.2. Changing a number here moves
 * the mark and the indent together; writing either number out in the sheet would let them drift
 * apart.
 */
const AVAILABILITY = { margin: 15, size: 15 };

const chatButtonStyles = (theme: Theme) => {
  const { colorScheme, scale, typography } = theme;
  // Fill and outline come from the chat's own section of the colour scheme, not from the general
  // palette, so a theme can recolour these buttons without touching others.
  const { buttonFill, buttonOutline } = colorScheme.chatbot.chat;
  // Both availability marks are this one shape and differ only in background colour, so switching
  // between them does not shift the button's text.
  const mark: ViewStyle = {
    ...round(AVAILABILITY.size),
    borderColor: colorScheme.white,
    borderWidth: 1.5 * scale,
    marginRight: AVAILABILITY.margin * scale,
  };
  // The button has a minimum height of 44 rather than a fixed one, so a label that wraps makes it
  // taller. `animatedContainer` aligns its children to the start, which keeps buttons as wide as
  // their content, within 95% of the parent.
  return {
    styles: StyleSheet.create({
      animatedContainer: { alignItems: 'flex-start', gap: 8 * scale, maxWidth: '95%' },
      buttonContainer: { alignItems: 'center', flexDirection: 'row' },
      circleAvailable: { ...mark, backgroundColor: colorScheme.success },
      circleNotAvailable: { ...mark, backgroundColor: colorScheme.error },
      container: {
        alignSelf: 'flex-start',
        backgroundColor: buttonFill,
        borderColor: buttonOutline,
        borderRadius: 22 * scale,
        borderWidth: 1,
        justifyContent: 'center',
        minHeight: 44,
        paddingHorizontal: 16 * scale,
        paddingVertical: 8 * scale,
      },
      more: { alignItems: 'center', backgroundColor: 'transparent', flexDirection: 'row', gap: 8 * scale },
      moreIcon: { ...square(14), color: colorScheme.white },
      subtext: {
        ...typography.caption,
        color: colorScheme.white,
        marginLeft: (AVAILABILITY.size + AVAILABILITY.margin) * scale,
      },
      surveyButtonAdditional: { margin: 0 },
      surveyWrapper: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 * scale },
      text: { ...rounded(theme, 'body'), color: colorScheme.white, flexShrink: 1, textAlign: 'left' },
    }),
  };
};

/**
 * The wrapper of 182 and the icon area of 168 differ by 14, which leaves a rim of 7 on each side
 * when one is centred in the other. `swiperDotColor` stays outside the sheet because it is a bare
 * colour, not a style object.
 */
const inlineAgentProfileStyles = ({ colorScheme, scale, typography }: Theme) => ({
  stylesheet: StyleSheet.create({
    agentDepartmentText: { ...typography.bodySmall, color: colorScheme.darkestGray, textAlign: 'center' },
    agentNameText: { ...typography.h1, color: colorScheme.secondary, textAlign: 'center' },
    container: { alignItems: 'center', gap: 20 * scale, paddingVertical: 20 * scale },
    iconContainer: { ...round(168), ...centered },
    iconWrapper: { ...round(182), ...centered, backgroundColor: colorScheme.lighterGray },
    introText: { ...typography.h5, color: colorScheme.darkestGray, textAlign: 'center' },
    textContainer: { alignItems: 'center', gap: 8 * scale },
  }),
  swiperDotColor: colorScheme.dataVis1,
});

/**
 * The icon's 182 equals the outer circle of the agent profile, so the pictures of both profiles
 * take up the same room. Change the two together.
 */
const inlineSurveyProfileStyles = ({ colorScheme, scale, typography }: Theme) => ({
  stylesheet: StyleSheet.create({
    container: { alignItems: 'center', gap: 12 * scale, paddingVertical: 20 * scale },
    icon: square(182),
    introText: { ...typography.dataNormal, color: colorScheme.secondary, textAlign: 'center' },
    textContainer: { paddingHorizontal: 20 * scale },
  }),
});

/** The look that the cards of the bot share. */
const cardSheet = ({ colorScheme, scale, typography }: Theme) =>
  ({
    amount: { ...typography.h5, color: colorScheme.darkestGray, textAlign: 'right' },
    container: {
      ...lifted,
      backgroundColor: colorScheme.white,
      borderBottomLeftRadius: 6 * scale,
      borderRadius: 26 * scale,
      overflow: 'hidden',
      width: isTablet() ? '80%' : '100%',
    },
    detail: { ...typography.bodySmall, color: colorScheme.darkestGray },
    label: { ...typography.bodySmall, color: colorScheme.darkestGray, flexShrink: 1 },
    line: { columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    title: { ...typography.h4, color: colorScheme.utility1 },
  }) as const;

/**
 * Spreads the shared card look first, so an entry added here under one of its names, such as
 * `title` or `line`, would replace the shared one for this card only. It needs the composite
 * because the summary leaves room for the expand button.
 */
const inlineBenefitStyles = ({ extendedStyles, theme }: Composite) => {
  const { colorScheme, scale, typography } = theme;
  // Half of this size becomes the summary's bottom padding: 25 / 2 = 12.5. It is used without
  // `scale`, as the shared number itself is unscaled.
  const { expandButtonSize } = extendedStyles.generalComponents.generalStyles;
  return {
    styles: {
      dotColor: colorScheme.primary,
      ...StyleSheet.create({
        ...cardSheet(theme),
        coverage: { ...typography.caption, color: colorScheme.darkestGray },
        footer: { gap: 6 * scale, paddingBottom: 16 * scale, paddingHorizontal: 20 * scale },
        header: { backgroundColor: colorScheme.lighterGray, gap: 4 * scale, padding: 20 * scale },
        page: { gap: 16 * scale, paddingHorizontal: 20 * scale, paddingTop: 16 * scale },
        progress: { gap: 6 * scale },
        summary: { gap: 6 * scale, paddingBottom: expandButtonSize / 2 },
      }),
    },
  };
};

/**
 * Takes the composite like the benefit card but reads only the theme from it. The divider is a top
 * border, so it belongs on each claim but the first if no line is wanted above the list.
 */
const inlineClaimStyles = ({ theme }: Composite) => {
  const { colorScheme, scale } = theme;
  return {
    styles: StyleSheet.create({
      ...cardSheet(theme),
      claim: { gap: 6 * scale, padding: 20 * scale },
      divider: { borderTopColor: colorScheme.gray, borderTopWidth: 1 },
    }),
  };
};

/**
 * The flip control is placed absolutely and hangs 22 units below its parent's bottom edge, with a
 * `zIndex` of 10 to keep it above its siblings. Inside `imageContainer` the hanging part would be
 * cut off, since that style hides overflow. `frontAnimatedCard` is absolute too, so it takes no
 * space in the layout and another element has to give the card its height.
 */
const inlineIdCardStyles = (theme: Theme) => {
  const { colorScheme, scale, typography } = theme;
  // The one radius for the outer card and the framed image, so their corners stay alike.
  const base: ViewStyle = { borderRadius: 10 * scale };
  return {
    styles: StyleSheet.create({
      base,
      container: {
        ...base,
        ...lifted,
        backgroundColor: colorScheme.lighterGray,
        gap: 22 * scale,
        padding: 14 * scale,
        width: isTablet() ? '80%' : '100%',
      },
      flipContainer: { ...roundButton(theme, 30 * scale), zIndex: 10 },
      flipIcon: { ...square(15), color: colorScheme.darkestGray },
      flipTouchable: { ...touchTarget, bottom: -22, position: 'absolute', right: 4 * scale, zIndex: 10 },
      frontAnimatedCard: { position: 'absolute' },
      icon: { ...square(19), color: colorScheme.secondary },
      iconButtonAreaContainer: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 10 * scale },
      iconButtonFormatContainer: { flexDirection: 'row', gap: 10 * scale },
      iconTouchable: roundButton(theme, 44),
      imageContainer: { ...base, borderColor: colorScheme.black, borderWidth: 1, overflow: 'hidden' },
      moreIcon: { ...square(20), color: colorScheme.primary },
      moreText: { ...typography.h5, color: colorScheme.primary },
      moreTouchable: { alignItems: 'center', flexDirection: 'row', gap: 4 * scale, marginLeft: 'auto', minHeight: 44 },
      shareText: { ...typography.h6, color: colorScheme.darkestGray },
    }),
  };
};

/**
 * On a tablet `width` asks for 100% and `maxWidth` caps it at 80%; elsewhere both are 100%. The
 * container hides overflow, so the white page and the header are clipped to its rounded corners.
 * In a detail row, title and value stand at opposite ends, and the value wraps to a new line when
 * the two do not fit side by side.
 */
const multipleInfoStyles = ({ colorScheme, scale, typography }: Theme) => ({
  styles: StyleSheet.create({
    container: {
      ...lifted,
      backgroundColor: colorScheme.lighterGray,
      borderBottomLeftRadius: 3 * scale,
      borderRadius: 43 * scale,
      maxWidth: isTablet() ? '80%' : '100%',
      overflow: 'hidden',
      width: '100%',
    },
    detailDivider: { backgroundColor: colorScheme.gray, height: scale },
    detailRow: {
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      paddingVertical: 8 * scale,
    },
    detailValue: { ...typography.h5, color: colorScheme.darkestGray, textAlign: 'right' },
    detialTitle: { ...typography.bodySmall, color: colorScheme.darkestGray, flexShrink: 1 },
    headerContainer: {
      gap: 4 * scale,
      paddingBottom: 14 * scale,
      paddingHorizontal: 26 * scale,
      paddingTop: 22 * scale,
    },
    headerSubtitleText: { ...typography.bodySmall, color: colorScheme.darkestGray },
    headerTitleText: { ...typography.h4, color: colorScheme.utility1 },
    limitationsContainer: { gap: 8 * scale, paddingTop: 4 * scale },
    pageContainer: {
      backgroundColor: colorScheme.white,
      borderBottomLeftRadius: 2 * scale,
      borderBottomRightRadius: 43 * scale,
      gap: 14 * scale,
      paddingHorizontal: 26 * scale,
      paddingVertical: 18 * scale,
    },
    sectionTitle: { ...typography.h5, color: colorScheme.darkestGray },
  }),
});

/**
 * The keys form the path by which a component reaches its sheet, so renaming one also means
 * changing its readers. Only the benefit and claim cards receive the whole composite; the other
 * builders need nothing beyond the theme.
 */
export const blockKitRendererStyles = (composite: Composite) => {
  const { theme } = composite;
  return {
    buttonGroup: buttonGroupStyles(theme),
    chatBubble: chatBubbleStyles(theme),
    chatAttachmentUpload: chatAttachmentUploadStyles(theme),
    chatAttachmentDownload: chatAttachmentDownloadStyles(theme),
    chatButton: chatButtonStyles(theme),
    inlineAgentProfile: inlineAgentProfileStyles(theme),
    inlineBenefit: inlineBenefitStyles(composite),
    inlineClaim: inlineClaimStyles(composite),
    inlineIdCard: inlineIdCardStyles(theme),
    inlineSurveyProfile: inlineSurveyProfileStyles(theme),
    multipleInfo: multipleInfoStyles(theme),
  };
};
