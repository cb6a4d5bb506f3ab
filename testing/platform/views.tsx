import { View, type ViewProps } from 'react-native';

/** A plain view that keeps the props, so a test can read them and fire their events. */
const standIn =
  (defaultTestID: string) =>
  ({ ref: _ref, ...props }: ViewProps & { ref?: unknown }) => (
    <View {...props} testID={props.testID ?? defaultTestID} />
  );

export const viewFakes: Record<string, () => object> = {
  lottie: () => ({ Lottie: standIn('lottie') }),
  maskedView: () => jest.requireActual('@platform/maskedView/index.web'),
  webview: () => ({ WebView: standIn('webview') }),
};
