/*
 * Builds one sheet for each kind of alert; they share a layout and differ in the background and
 * the icon's colour.
 */
import type { ColorScheme } from '../theming/colors';
import { merge } from '../theming/merge';
import type { Texts, Views } from '../theming/types';

/**
 * close and icon are typed as text, since fontSize and color belong to text styles.
 */
type PageAlertSheet = Views<'bodyContainer' | 'bodyLink' | 'container' | 'headlineContainer' | 'headlineSpacer'> &
  Texts<'bodyCopy' | 'close' | 'icon'>;

const ICON_SIZE = 24;
const ICON_MARGIN = 5;
/**
 * 24 + 5 = 29: body and link start where the headline does, past the icon and its margin.
 */
const underHeadline = { marginLeft: ICON_SIZE + ICON_MARGIN };

const base: PageAlertSheet = {
  bodyContainer: { flexDirection: 'row' },
  bodyCopy: underHeadline,
  bodyLink: underHeadline,
  close: { color: '#949494', fontSize: 20 },
  container: { gap: 8, padding: 20, width: '100%' },
  headlineContainer: { alignItems: 'center', flexDirection: 'row' },
  headlineSpacer: { flexGrow: 1 },
  icon: { fontSize: ICON_SIZE, marginRight: ICON_MARGIN },
};

export function defaultPageAlertStyles({ pageAlert }: ColorScheme) {
  // Typed after info, whose shape error and success have to match.
  const inColors = ({ background, icon }: ColorScheme['pageAlert']['info']) =>
    merge(base, { container: { backgroundColor: background }, icon: { color: icon } });
  return { error: inColors(pageAlert.error), info: inColors(pageAlert.info), success: inColors(pageAlert.success) };
}
