/*
 * Builds the styles for booking a consultation: the entry card, the schedule with calendar and
 * time slots, the appointment's details, the confirmation and the appointment card. All but the
 * entry card take their colors from the cpcc area of SdkColors. Each function returns a flat or
 * shallowly nested object and keeps no state.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { legibleColor } from '@ui';

import { colorNames } from './colorNames';
import type { SdkColors } from './colors';
import { IS_TABLET } from './layout';

/** Of the calendar in which a consultation is booked. */
export const CalendarColors = { selectedColor: '#017afe' };

const PAGE_PADDING = 20;

/**
 * The same object in the details and the confirmation, so the two buttons stay alike.
 */
const wideButton = { buttonContainer: { borderRadius: 45 } };
const centeredText: TextStyle = { textAlign: 'center' };

/**
 * Takes no SdkColors, as it sets only sizes and weights.
 */
export const card = () => {
  // Title and content share the width so that they line up: half of the card on a tablet, their
  // natural width elsewhere.
  const text: TextStyle = { width: IS_TABLET ? '50%' : 'auto' };
  return {
    buttonSize: { minWidth: 10 },
    content: { ...text, flexShrink: 1, fontSize: 16, lineHeight: 22 } as TextStyle,
    rootContainer: { marginHorizontal: 0 },
    title: { ...text, fontSize: 20, fontWeight: 'bold', lineHeight: 26 } as TextStyle,
  };
};

/**
 * The negative margin of the slots' container offsets the padding of its cells. In a width of 300
 * the container becomes 310, each cell 155 and each slot 145; two slots then stand 10 apart with
 * their outer edges flush. Change the 5 in both places. The selected day's circle goes through
 * legibleColor, so it may differ from the raw selectedColor.
 */
export const schedule = ({ cpcc }: SdkColors) => {
  // The selected slot's text spreads this and then sets white, which has to come last to win over
  // slotTextColor.
  const slotText: TextStyle = { color: cpcc.slotTextColor, textAlign: 'center' };
  return {
    calendar: {
      monthText: { maxFontSizeMultiplier: 1.3 },
      selected: { dayCircle: { backgroundColor: legibleColor(CalendarColors.selectedColor) } },
    },
    calenderContainer: {
      backgroundColor: cpcc.defaultBackgroundColor,
      borderColor: cpcc.calendarBorderColor,
      borderRadius: 30,
      borderWidth: 1,
      padding: 12,
    } as ViewStyle,
    dateText: { color: cpcc.subHeaderTextColor, textAlign: 'center' } as TextStyle,
    noSlotAvailableText: centeredText,
    selectedSlot: { backgroundColor: cpcc.selectedSlotBackgroundColor },
    selectedSlotText: { ...slotText, color: colorNames.white } as TextStyle,
    slot: {
      alignItems: 'center',
      backgroundColor: cpcc.defaultBackgroundColor,
      borderColor: cpcc.slotBorderColor,
      borderRadius: 22,
      borderWidth: 1,
      justifyContent: 'center',
      minHeight: 44,
      paddingHorizontal: 8,
    } as ViewStyle,
    slotContainer: { padding: 5, width: '50%' } as ViewStyle,
    slotText,
    slotTitleText: { color: cpcc.subHeaderTextColor, fontSize: 15, lineHeight: 20, textAlign: 'center' } as TextStyle,
    slotsContainer: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5 } as ViewStyle,
    slotsWrapper: { gap: 12 },
  };
};

/**
 * flexGrow lets the ground fill the screen when the content is short and still lets longer content
 * scroll.
 */
export const appointmentInfo = ({ cpcc }: SdkColors) => ({
  appointmentInfoContainer: { alignItems: 'flex-start', gap: 10 } as ViewStyle,
  button: wideButton,
  contentContainer: {
    backgroundColor: cpcc.highLightedBackgrounColor,
    flexGrow: 1,
    gap: 20,
    padding: PAGE_PADDING,
  } as ViewStyle,
  descriptionText: { color: cpcc.descriptionTextColor, letterSpacing: 0.06 } as TextStyle,
  footerContainer: { gap: 10 },
  noteHeaderText: { color: cpcc.subHeaderTextColor, fontSize: 15, lineHeight: 20 } as TextStyle,
  noteMessageText: { color: cpcc.noteTextColor, fontSize: 14, lineHeight: 20, marginBottom: 10 } as TextStyle,
  readMoreText: { color: cpcc.moreTextColor } as TextStyle,
  titleText: { color: cpcc.titleTextColor } as TextStyle,
});

export const confirmation = ({ cpcc }: SdkColors) => ({
  alertLink: { marginRight: 5 },
  button: wideButton,
  buttonContainer: { paddingTop: 10 },
  contentContainer: {
    backgroundColor: cpcc.highLightedBackgrounColor,
    flexGrow: 1,
    gap: 20,
    padding: PAGE_PADDING,
  } as ViewStyle,
  linkContainer: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap' } as ViewStyle,
  subtitleText: { alignSelf: 'center', textAlign: 'center', width: '90%' } as TextStyle,
  titleText: { color: cpcc.titleTextColor, textAlign: 'center' } as TextStyle,
});

/**
 * The picture is a circle, as 47 is half of 94. Inside the card its margin of 8 adds to the gap of
 * 8, leaving 16 below it.
 */
export const appointmentCard = ({ cpcc }: SdkColors) => {
  const dateText: TextStyle = { ...centeredText, color: cpcc.textColor };
  // Built on dateText, so a cancelled date differs only by the line through it.
  const cancelled: TextStyle = { ...dateText, textDecorationLine: 'line-through', textDecorationStyle: 'solid' };
  // Used as it is and, with a top margin, for the reschedule text.
  const greyText: TextStyle = { ...centeredText, color: cpcc.descriptionTextColor };
  return {
    appointmentDateText: dateText,
    appointmentTimeText: dateText,
    cancelDateText: cancelled,
    cancelTimeText: cancelled,
    cardContainer: {
      alignItems: 'center',
      backgroundColor: cpcc.defaultBackgroundColor,
      borderRadius: 10,
      gap: 8,
      padding: 24,
    } as ViewStyle,
    greyText,
    maskImage: { borderRadius: 47, height: 94, marginBottom: 8, width: 94 } as ImageStyle,
    rescheduleLink: { color: cpcc.titleTextColor } as TextStyle,
    rescheduleText: { ...greyText, marginTop: 8 } as TextStyle,
  };
};
