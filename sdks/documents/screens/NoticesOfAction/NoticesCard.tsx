/*
 * Shows one notice as a card with a row for each detail and a PDF link as its action. The hook
 * supplies the rows, the texts and the press handler, so this component only lays them out. The
 * reference number goes into the link's accessibility label, which tells apart links that
 * otherwise read the same.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { DetailRow, PdfLink, Tooltip } from '@ui';

import { DocumentCard } from '../../components/DocumentCard';
import { type NoticesCardProps, useNoticesCard } from './useNoticesCard';

export function NoticesCard(props: NoticesCardProps) {
  const { content, isDownloading, onViewNoticePress, rows, styles } = useNoticesCard(props);
  const { referenceNumber } = props.notice;
  const link = (
    <PdfLink
      accessibilityLabel={formatLabel(content.viewNoticeAccessibilityLabel, { referenceNumber })}
      label={content.viewNotice}
      loading={isDownloading}
      onPress={onViewNoticePress}
    />
  );
  // Besides its value, a row holds only tooltip props, which are spread as they are. The title
  // doubles as the key, so titles must differ.
  return (
    <DocumentCard actions={link} testID="documents.notice">
      {rows.map(({ value, ...tooltip }) => (
        <DetailRow
          key={tooltip.title}
          label={
            <View style={styles.label}>
              <Tooltip {...tooltip} size="bodySmall">
                {tooltip.title}
              </Tooltip>
            </View>
          }
          value={value}
        />
      ))}
    </DocumentCard>
  );
}
