/** Of the bar to grab the drawer by, with the room around it. */
export const NOTCH_HEIGHT = 40;

/** The drawer counts as open this much before it is. */
const OPENING_MARGIN = 200;

export interface DrawerGeometry {
  /** How far the drawer scrolls until it meets the header. */
  drawerOffset: number;
  /** How far it scrolls until nothing of the screen below is left. */
  fullyOpenScroll: number;
  navigationHeaderHeight: number;
  /** What the phone's status bar takes of the header. */
  topInset: number;
}

/** What follows from the drawer's place. The header is pushed up by it, and gone once only the status bar is left. */
export function getDrawerEffects(scrollY: number, geometry: DrawerGeometry) {
  'worklet';
  const { drawerOffset, fullyOpenScroll, navigationHeaderHeight, topInset } = geometry;
  const translateY = Math.min(0, drawerOffset + NOTCH_HEIGHT - scrollY);
  return {
    isFullyOpen: scrollY > fullyOpenScroll - OPENING_MARGIN,
    isTopCovered: navigationHeaderHeight + Math.min(0, drawerOffset - scrollY) <= topInset,
    opacity: navigationHeaderHeight + translateY <= topInset ? 0 : 1,
    translateY,
  };
}

/** The drawer is open as soon as the header has gone. */
export const getFullyOpenScroll = (geometry: Omit<DrawerGeometry, 'fullyOpenScroll'>): number =>
  geometry.drawerOffset + NOTCH_HEIGHT + geometry.navigationHeaderHeight - geometry.topInset + OPENING_MARGIN;
