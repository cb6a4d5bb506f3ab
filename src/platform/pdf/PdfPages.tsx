/*
 * Draws a PDF file with the native renderer over the whole of its parent, under one accessible
 * label.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';

import { files } from '../files';
import { system } from '../system';
import type { PdfPagesProps } from './types';

export function PdfPages({ path, label, maxScale, onError }: PdfPagesProps) {
  // Stays 0 until the first layout. On Android a width of 400 then turns a maxScale of 5 into
  // 5.004, too little to notice but still a changed setting.
  const [width, setWidth] = useState(0);
  // Android fits the pages to the view's width only when a setting changes.
  const maxZoom = system.isAndroid ? maxScale + width / 1e5 : maxScale;
  return (
    <View
      accessible
      aria-label={label}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={StyleSheet.absoluteFill}
    >
      <PdfRendererView source={files.toUri(path)} maxZoom={maxZoom} onError={onError} />
    </View>
  );
}
