import { ApiError, type ApiErrorProps, InlineAlert, type InlineAlertProps, merge } from '@components';

interface ApiErrorInlineAlertProps {
  apiErrorProps: ApiErrorProps;
  inlineAlertProps?: InlineAlertProps;
  onPress: () => void;
}

// Only as high as its content. A browser would take a flex of 0 as no height at all.
const alertLayout = { alertContainer: { flexGrow: 0, flexShrink: 0 } };
const errorLayout = { errorContainer: { flexGrow: 0, flexShrink: 0 } };

/** A failed call, with the link that tries again. */
export function ApiErrorInlineAlert({ apiErrorProps, inlineAlertProps, onPress }: ApiErrorInlineAlertProps) {
  return (
    <InlineAlert
      onPress={onPress}
      type="error"
      {...inlineAlertProps}
      styleOverrides={merge<object>(alertLayout, inlineAlertProps?.styleOverrides)}
    >
      <ApiError
        onReloadClick={onPress}
        {...apiErrorProps}
        styleOverrides={merge<object>(errorLayout, apiErrorProps.styleOverrides)}
      />
    </InlineAlert>
  );
}
