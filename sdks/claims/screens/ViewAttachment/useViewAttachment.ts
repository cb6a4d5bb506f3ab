import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';

import { isPasswordProtectedFile } from '@core/files';
import { MimeType } from '@core/models';
import { consoleLog } from '@core/utils';
import { images, type ImageSize } from '@platform/images';

import { useClaimsContext } from '../../ClaimsContext';
import type { ClaimsParamList, Screen } from '../../contract';

const ZOOM_STEP = 0.6666;
export const MAX_ZOOM = 5;

export function useViewAttachment() {
  const { content, styles, theme } = useClaimsContext('viewAttachment');
  const { file } = useRoute<RouteProp<ClaimsParamList, Screen.VIEW_ATTACHMENT>>().params;
  const window = useWindowDimensions();
  const [zoom, setZoom] = useState(1);
  const [area, setArea] = useState<ImageSize>();
  const [imageSize, setImageSize] = useState<ImageSize>();
  const [canOpenPdf, setCanOpenPdf] = useState(false);
  const [hasError, setHasError] = useState(false);
  const { fileCopyUri: uri } = file;
  const isPdf = file.type === MimeType.PDF;

  useEffect(() => {
    if (!uri) return;
    const fail = () => setHasError(true);
    if (!isPdf) images.getSize(uri).then(setImageSize, fail);
    // Android ends the app when the viewer meets a password.
    else isPasswordProtectedFile(file).then((isProtected) => (isProtected ? fail() : setCanOpenPdf(true)), fail);
  }, [file, isPdf, uri]);

  const borders = 2 * styles.frame.borderWidth;
  const width = (area?.width ?? window.width - 2 * theme.layout.paddingHorizontal - borders) * zoom;
  const natural = isPdf ? area : imageSize;
  const size = natural?.width ? { height: (natural.height * width) / natural.width, width } : undefined;

  return {
    canOpenPdf,
    content,
    isPdf,
    maxHeight: size && !isPdf ? size.height + borders : undefined,
    name: file.name,
    onError(this: void, error: unknown) {
      consoleLog.debug('Could not show an attachment', error);
      setHasError(true);
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setArea(nativeEvent.layout),
    onZoomIn: () => setZoom(Math.min(MAX_ZOOM, zoom + ZOOM_STEP)),
    onZoomOut: () => setZoom(Math.max(1, zoom - ZOOM_STEP)),
    size,
    styles,
    uri: hasError ? undefined : uri,
  };
}
