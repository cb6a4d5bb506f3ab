/*
 * Maps a list style to the marker of one entry and, for icon styles, to the colors that go with
 * it. A style type that names an icon is also the name the icon is drawn by, so a new key in
 * `iconMarkers` becomes a valid style without a case of its own.
 */
import type { ReactNode } from 'react';

import type { ColorName } from '../../theme';
import { Icon } from '../Icon/Icon';

/** Icons as markers, each with the colors of its list. */
const iconMarkers = {
  'alert-circle': { markerColor: 'Extended Colors/Alert/Orange', textColor: 'Schemes/On Surface' },
  'check-circle': { markerColor: 'Extended Colors/Alert/Green', textColor: 'Schemes/On Surface' },
  'close-circle': { markerColor: 'Extended Colors/Alert/Red', textColor: 'Schemes/On Surface' },
} satisfies Record<string, { markerColor: ColorName; textColor: ColorName }>;

type IconMarker = keyof typeof iconMarkers;

export type ListStyleType = 'circle' | 'decimal' | 'disc' | 'lower-alpha' | 'none' | 'upper-alpha' | IconMarker;

const isIconStyleType = (styleType: ListStyleType): styleType is IconMarker => Object.hasOwn(iconMarkers, styleType);

export const getIconColors = (styleType: ListStyleType) =>
  isIconStyleType(styleType) ? iconMarkers[styleType] : undefined;

const MARKER_ICON_SIZE = 20;
const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

/** The marker of the entry at an index that counts from 0. */
export function getMarker(styleType: ListStyleType, index: number, color?: ColorName): ReactNode {
  switch (styleType) {
    case 'disc':
      return '•';
    case 'circle':
      return '○';
    case 'decimal':
      // The index counts from 0, so the first entry shows `1.`.
      return `${index + 1}.`;
    case 'lower-alpha':
      // The letters start over after 26 entries: index 25 gives `z.` and index 26 gives `a.`
      // again.
      return `${ALPHABET.charAt(index % ALPHABET.length)}.`;
    case 'upper-alpha':
      return `${ALPHABET.charAt(index % ALPHABET.length).toUpperCase()}.`;
    // Being falsy, the empty string makes the list item leave out the marker's column.
    case 'none':
      return '';
    // Only the icon styles are left here. `color` matters to them alone, as text markers get
    // theirs from the list item.
    default:
      return <Icon color={color} name={styleType} size={MARKER_ICON_SIZE} />;
  }
}
