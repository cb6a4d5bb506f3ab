/*
 * Shows the address to which a printed card would go and requests the mailing once the member
 * confirms. The profile's addresses are loaded first, and the first complete one is displayed and
 * used for the request. Without such an address the confirm button stays disabled and a link to
 * the contact page appears instead. A failed load and a failed request share one alert.
 */
import { isAnswerLost, useNavigationHandler } from '@microapps/runtime';
import {
  Alert,
  DefaultLoadingFallback,
  Dialog,
  formatLabelJsx,
  Surface,
  Text,
  TextLink,
  useStateAnalytics,
} from '@microapps/ui';
import { MediumCode } from '@models/lib/idcard';
import { useMutation, useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import { isAddress } from '@core/format';

import { toAddressLines } from '../data/toAddressLines';
import { useAlertContext } from '../page/AlertContext';
import { idCardRpc } from '../rpc';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { toConfirmation } from './confirmation';
import type { RequestDialogProps } from './EmailIdCard';
import { NOTIFICATION } from './notification';

/** Has a printed card sent to the member's home. */
export function MailIdCardDialog({ cards, onDismiss }: Omit<RequestDialogProps, 'patients'>) {
  const { analyticsId, content, isMobile, styles, testId } = useIdCardComponentContext('mailIdCardDialog');
  const { navigate } = useNavigationHandler();
  const { addAlert } = useAlertContext();
  useStateAnalytics({ analyticsState: analyticsId`state`, visible: isMobile });

  // With an infinite stale time the addresses count as fresh for as long as they are cached, so
  // opening the dialog again needn't load them again. isLoadingError is true when the load failed
  // and there is no earlier data to show.
  const procedures = idCardRpc.useProcedures();
  const {
    data,
    isLoadingError: hasNoAnswer,
    isPending: isLoading,
  } = useQuery({
    ...procedures.profile.v1.addresses.queryOptions(),
    staleTime: Infinity,
  });
  // Blank street lines are passed over: ['', 'Suite 4'] is checked with 'Suite 4'. The result is
  // undefined while loading as well as when nothing fits, so the text for a missing address also
  // waits for data.
  const address = data?.addresses.find(({ city, line, postalCode }) =>
    isAddress({ city, streetAddress1: line?.find(Boolean), zipCode: postalCode }),
  );
  // This error is that of the mailing request. A failed load of the addresses leaves it null and
  // reaches the alert through hasNoAnswer.
  const { error, isError, isPending, mutate } = useMutation({
    ...procedures.idcard.v1.mailIdCard.mutationOptions(),
    onSuccess() {
      addAlert({ content: content.mailIdCardSuccessAlert, id: 'mailIdCardSuccess', type: 'success' });
      onDismiss();
    },
  });
  // The button is disabled without an address, so the empty list is for an address that carries no
  // identifier.
  const submit = () =>
    mutate({
      message: {
        addressIdentifiers: address?.identifier ?? [],
        category: NOTIFICATION,
        identifier: cards.map(({ identifier }) => identifier),
        medium: { code: MediumCode.MailWrit, display: 'Mail' },
      },
    });
  // Dismisses the dialog before leaving, so that it doesn't stay open over the contact page.
  const contactUs = () => {
    onDismiss();
    navigate('contact-us');
  };

  return (
    <Dialog
      {...toConfirmation({
        cancel: content.cancel,
        confirm: content.submit,
        disabled: !address,
        isPending,
        onConfirm: submit,
        onDismiss,
        testIDs: [testId`cancel-button`, testId`submit-button`],
      })}
      onDismiss={onDismiss}
      testID={testId`dialog`}
      title={content.title}
      visible
    >
      <View style={styles.container}>
        <Text testID={testId`description`}>{content.description}</Text>
        <Surface
          backgroundColor="Schemes/Surface Container"
          style={styles.panel}
          testID={testId`mailingAddressContainer`}
        >
          <Text heading={3} testID={testId`mailingAddressTitle`} variant="titleMedium">
            {content.mailingAddress}
          </Text>
          {isLoading && <DefaultLoadingFallback />}
          {address && <Text testID={testId`mailingAddress`}>{toAddressLines(address)}</Text>}
          {data && !address && <Text testID={testId`noAddressFound`}>{content.noAddressFound}</Text>}
        </Surface>
        {data && !address && (
          <Text testID={testId`noAddressInstruction`}>
            {formatLabelJsx(content.noAddressInstruction, {
              contactUsLink: <TextLink label={content.contactUs} onPress={contactUs} testID={testId`contactUsLink`} />,
            })}
          </Text>
        )}
        {(isError || hasNoAnswer) && (
          <Alert testID={testId`error`} type="error">
            <Text testID={testId`errorMessage`}>{isAnswerLost(error) ? content.unsettled : content.errorMessage}</Text>
          </Alert>
        )}
      </View>
    </Dialog>
  );
}
