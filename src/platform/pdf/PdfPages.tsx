import { StyleSheet, View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';

import { files } from '../files';
import type { PdfPagesProps } from './types';

export function PdfPages({ path, label, maxScale, onError }: PdfPagesProps) {
  return (
    <View style={StyleSheet.absoluteFill} aria-label={label}>
      <PdfRendererView source={files.toUri(path)} maxZoom={maxScale} onError={onError} />
    </View>
  );
}
