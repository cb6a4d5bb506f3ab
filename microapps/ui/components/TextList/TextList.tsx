/*
 * Draws a list from `items` or, failing those, from its children. Both sources are brought to one
 * shape, numbered, and then, for several columns, reordered so that the entries read downwards.
 * Numbers are given before the reordering, so markers, keys and test IDs follow the reading order
 * and not the cell. Colors come from the marker's icon if it has any, and otherwise from the
 * tokens.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { keysOf } from '@core/utils';

import { type ColorName, type TokenOverrides, useComponentsTheme } from '../../theme';
import { useLargeText } from '../../utils/useLargeText';
import { ListItem } from './ListItem';
import { getIconColors, getMarker, type ListStyleType } from './markers';

export interface TextListProps {
  /** One for each child, in their order. */
  accessibilityLabels?: readonly string[];
  /** Used when there are no `items`. */
  children?: ReactNode;
  /**
   * Large text brings this down to one column.
   */
  columns?: number;
  /** The number of the entry in a list of one, counted from 0. */
  index?: number;
  items?: readonly { content: ReactNode; marker?: ListStyleType }[];
  style?: StyleProp<ViewStyle>;
  styleType?: ListStyleType;
  testID?: string;
  tokens?: TokenOverrides<'textList'>;
}

/** The entries of a wrapping row, which reads across, so that they read down the columns. */
function byColumns<T>(entries: readonly T[], columns: number): (T | undefined)[] {
  // Five entries in two columns need three rows and so six cells. Their indexes come out as 0, 3,
  // 1, 4, 2 and 5, and since there is no entry 5, the last cell is undefined.
  const rows = Math.ceil(entries.length / columns);
  return Array.from(
    { length: rows * columns },
    (_, cell) => entries[(cell % columns) * rows + Math.floor(cell / columns)],
  );
}

export function TextList({
  accessibilityLabels = [],
  children,
  columns: wantedColumns = 1,
  index: firstIndex = 0,
  items = [],
  style,
  styleType = 'disc',
  testID = 'textList',
  tokens: overrides,
}: TextListProps) {
  const { colors, tokens } = useComponentsTheme('textList', overrides);
  const columns = useLargeText() ? 1 : wantedColumns;
  // A token that names no color of the theme becomes undefined, which leaves the text to its
  // default color.
  const toColorName = (name: string | undefined): ColorName | undefined => keysOf(colors).find((key) => key === name);

  // `accessibilityLabels` apply only to children. `toArray` drops empty children such as null
  // first, so these use up neither a label nor a number.
  const contents =
    items.length > 0
      ? items.map(({ content, marker = styleType }) => ({ accessibilityLabel: undefined, content, marker }))
      : Children.toArray(children).map((content, index) => ({
          accessibilityLabel: accessibilityLabels[index],
          content,
          marker: styleType,
        }));
  // `index` counts only for a single entry, which lets separate lists continue a numbering: with
  // 2, the `decimal` marker is `3.`. Longer lists start at 0.
  const entries = contents.map((entry, index) => ({ ...entry, number: contents.length === 1 ? firstIndex : index }));
  if (entries.length === 0) return null;

  const inColumns = columns > 1;
  // The widths fill a row exactly, 50% each for two columns, so the vertical space is a margin on
  // the cell and not a gap of the row.
  const cellStyle: ViewStyle = { marginBottom: tokens.itemSpacing, width: `${100 / columns}%` };
  return (
    <View role="list" style={[inColumns ? styles.columns : { gap: tokens.itemSpacing }, style]} testID={testID}>
      {(inColumns ? byColumns(entries, columns) : entries).map((entry, cell) => {
        // The empty cell holds its place. Four entries in three columns leave the third cell of
        // the first row empty, and without it the next entry would move up into that row.
        if (!entry) return <View key={`empty-${cell}`} style={cellStyle} />;
        const { accessibilityLabel, content, marker, number } = entry;
        const { markerColor, textColor } = getIconColors(marker) ?? {
          markerColor: toColorName(tokens.markerColor),
          textColor: toColorName(tokens.textColor),
        };
        return (
          <ListItem
            accessibilityLabel={accessibilityLabel}
            key={number}
            marker={getMarker(marker, number, markerColor)}
            markerColor={markerColor}
            markerSpacing={tokens.markerSpacing}
            style={inColumns && cellStyle}
            testID={`${testID}-item-${number}`}
            textColor={textColor}
            textVariant={tokens.textVariant}
          >
            {content}
          </ListItem>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: 'row', flexWrap: 'wrap' } });
