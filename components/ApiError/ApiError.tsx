/*
 * Shows a failed call as a message, with a reference number and a reload link where there is
 * something to show. The wording is chosen by `getBusinessErrorContent`; the component adds the
 * translated fallback and the layout.
 */
import { View } from 'react-native';

import type { Overrides } from '@ui';

import { IconNames } from '../Icon/IconNames';
import { BodyLink } from '../Links/BodyLink';
import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy } from '../Typography/Typography';
import { type ApiErrorResponse, type ErrorContent, getBusinessErrorContent } from './getBusinessErrorContent';

export interface ApiErrorProps {
  apiErrorResponse?: ApiErrorResponse;
  defaultErrorLabel?: string;
  errorContent?: ErrorContent;
  onReloadClick?: () => void;
  /** There is no reload link without it. */
  reloadButtonText?: string;
  styleOverrides?: Overrides<StyleTree['apiError']>;
}

const selectSheet = (tree: StyleTree) => tree.apiError;

/** Says what went wrong with a call. */
export function ApiError({
  apiErrorResponse,
  defaultErrorLabel,
  errorContent,
  onReloadClick,
  reloadButtonText,
  styleOverrides,
}: ApiErrorProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const texts = useTexts();
  // The row is left out for a missing serial, and also for an empty one or the number 0.
  const serial = apiErrorResponse?.data?.serial;

  // For error code 42 and status 500 the message is sought under "err42", "42", "err500" and
  // "500", then under `defaultErrorLabel`. If none has a text, the general one in the current
  // language is shown.
  return (
    <View style={styles.errorContainer}>
      <BodyCopy>
        {getBusinessErrorContent(apiErrorResponse, errorContent, defaultErrorLabel, '', texts.requestFailed)}
      </BodyCopy>
      {serial ? (
        <BodyCopy styleOverrides={{ bodyCopy: styles.refNumContainer }}>
          {texts.referenceId}
          {serial}
        </BodyCopy>
      ) : null}
      {reloadButtonText ? (
        <BodyLink iconName={IconNames.REFRESH} onPress={onReloadClick}>
          {reloadButtonText}
        </BodyLink>
      ) : null}
    </View>
  );
}
