import { CardComponent, Text } from '@microapps/ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export interface TableHeader {
  align?: 'center' | 'left' | 'right';
  fieldKey?: string;
  /** The column's share of the width. */
  flex?: number;
  text: string;
}

export interface TableRow {
  /** A text, or an element drawn as it is. A description row has one, as wide as the table. */
  cells: readonly ReactNode[];
  /** Belongs to the row above, without a line between them. */
  isContinued?: boolean;
  isDescriptionRow?: boolean;
  key: string;
}

interface CommonDataTableProps {
  headers: readonly TableHeader[];
  highlightLastColumnValue?: boolean;
  /** Between the title and the table. */
  infoBlock?: ReactNode;
  /** For a table inside a card. */
  noOuterContainer?: boolean;
  /** The first cell of a row names it. */
  rowHeaders?: boolean;
  rows: readonly TableRow[];
  subTitle?: string;
  testID?: string;
  title?: string;
  titleEmphasis?: boolean;
  titleHeading?: number;
  totalRow?: { cells: readonly ReactNode[] };
}

const sides = { center: 'center', left: 'flex-start', right: 'flex-end' } as const;

interface CellContentProps {
  align?: TableHeader['align'];
  cell: ReactNode;
  isHighlighted?: boolean;
  isTotal?: boolean;
}

function CellContent({ align, cell, isHighlighted = false, isTotal = false }: CellContentProps) {
  if (typeof cell !== 'string') return cell;
  return (
    <Text
      emphasis={isTotal || isHighlighted}
      style={{ textAlign: align }}
      variant={isHighlighted ? 'bodyLarge' : 'bodyMedium'}
    >
      {cell}
    </Text>
  );
}

/** A table for a window that has room for it. */
export function CommonDataTable({
  headers,
  highlightLastColumnValue = false,
  infoBlock,
  noOuterContainer = false,
  rowHeaders = false,
  rows,
  subTitle,
  testID,
  title,
  titleEmphasis,
  titleHeading,
  totalRow,
}: CommonDataTableProps) {
  const { styles } = useClaimsMicroappContext('commonDataTable');
  const cellStyle = ({ align = 'left', flex = 1 }: TableHeader) => [styles.cell, { alignItems: sides[align], flex }];

  const renderCells = (cells: readonly ReactNode[], isTotal = false) =>
    headers.map((header, index) => (
      <View
        key={header.fieldKey ?? header.text}
        role={rowHeaders && index === 0 ? 'rowheader' : 'cell'}
        style={cellStyle(header)}
      >
        <CellContent
          align={header.align}
          cell={cells[index]}
          isHighlighted={highlightLastColumnValue && index === headers.length - 1}
          isTotal={isTotal}
        />
      </View>
    ));

  const table = (
    <View style={styles.content}>
      {(title || subTitle) && (
        <View style={styles.titles}>
          {title ? (
            <Text emphasis={titleEmphasis} heading={titleHeading} variant="titleMedium">
              {title}
            </Text>
          ) : null}
          {subTitle ? <Text color="Schemes/On Surface Variant">{subTitle}</Text> : null}
        </View>
      )}
      {infoBlock}
      <View aria-label={title} role="table">
        <View role="row" style={[styles.row, styles.headerRow]}>
          {headers.map((header) => (
            <View key={header.fieldKey ?? header.text} role="columnheader" style={cellStyle(header)}>
              <Text style={{ textAlign: header.align }} variant="labelLarge">
                {header.text}
              </Text>
            </View>
          ))}
        </View>
        {rows.map(({ cells, isContinued, isDescriptionRow, key }) => (
          <View
            key={key}
            role="row"
            style={[styles.row, isDescriptionRow ? styles.descriptionRow : !isContinued && styles.ruledRow]}
          >
            {isDescriptionRow ? (
              <View role="cell" style={[styles.cell, styles.wideCell]}>
                <CellContent cell={cells[0]} />
              </View>
            ) : (
              renderCells(cells)
            )}
          </View>
        ))}
        {totalRow && (
          <View role="row" style={[styles.row, styles.totalRow]} testID={testID && `${testID}-total`}>
            {renderCells(totalRow.cells, true)}
          </View>
        )}
      </View>
    </View>
  );
  if (noOuterContainer) return <View testID={testID}>{table}</View>;
  return (
    <CardComponent mode="outlined" testID={testID}>
      {table}
    </CardComponent>
  );
}
