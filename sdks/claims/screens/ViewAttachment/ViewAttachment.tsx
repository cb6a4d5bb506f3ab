import { Image, ScrollView, View } from 'react-native';

import { Icon } from '@core/models';
import { PdfView } from '@platform/pdf';
import { FloatingActionButton, LoadingIndicator, PageAlert, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { MAX_ZOOM, useViewAttachment } from './useViewAttachment';

const renderLoading = () => <LoadingIndicator />;

export function ViewAttachment() {
  const { getIcon } = useClaimsContextOnly();
  const { canOpenPdf, content, isPdf, maxHeight, name, onError, onLayout, onZoomIn, onZoomOut, size, styles, uri } =
    useViewAttachment();
  if (!uri) return <PageAlert body={content.loadErrorBody} title={content.loadErrorTitle} type="error" />;

  const view = {
    'aria-label': name,
    onError,
    source: { uri },
    style: size,
    testID: 'claims.viewAttachment.attachment',
  };
  const zoomButtons = [
    { icon: Icon.PLUS_MATH, key: 'zoomIn', onPress: onZoomIn },
    { icon: Icon.MINUS, key: 'zoomOut', onPress: onZoomOut },
  ] as const;

  return (
    <View style={styles.container}>
      <Text h4 role="heading" style={styles.filenameLabel}>
        {name}
      </Text>
      <View style={[styles.frame, { maxHeight }]}>
        <ScrollView bounces={false} onLayout={onLayout} tabIndex={0}>
          <ScrollView bounces={false} directionalLockEnabled={false} horizontal tabIndex={0}>
            <View style={size}>
              {!isPdf && <Image {...view} />}
              {isPdf && !canOpenPdf && <LoadingIndicator />}
              {canOpenPdf && <PdfView {...view} maxScale={MAX_ZOOM} renderLoading={renderLoading} />}
            </View>
          </ScrollView>
        </ScrollView>
      </View>
      <View style={styles.zoomButtonsContainer}>
        {zoomButtons.map(({ icon, key, onPress }) => (
          <FloatingActionButton
            key={key}
            accessibilityLabel={content[key]}
            onPress={onPress}
            size="small"
            testID={`claims.viewAttachment.${key}`}
          >
            {getIcon(icon, { style: styles.zoomIcon })}
          </FloatingActionButton>
        ))}
      </View>
    </View>
  );
}
