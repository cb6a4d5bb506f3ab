/*
 * The form for having a card sent by post. All data, labels and handlers come from useMailIdCard,
 * and SendForm wraps the address and takes the function that sends the request. Below the address
 * stands either a link to change it or a sentence that points to contact.
 */
import { View } from 'react-native';

import { formatLabelJsx } from '@core/format';
import { EmbeddedLinkTextWrapper, Link, Text } from '@ui';

import { SendForm } from '../../components/SendForm';
import { ID_CARDS_TAGS } from '../../tags';
import { useMailIdCard } from './useMailIdCard';

export function MailIdCard() {
  const {
    changeAddressEnabled,
    formattedMailingAddress,
    handleMailIdCard,
    hasAddress,
    labels,
    onChangeMailingPress,
    onContactUsPress,
    styles,
  } = useMailIdCard();
  // Built as an element so that formatLabelJsx can set it into the middle of the restriction
  // sentence in place of contactUs.
  const contactUs = (
    <Text onPress={onContactUsPress} style={styles.link}>
      {labels.contactUs}
    </Text>
  );

  // Sending stays disabled until an address is found. Note that prepare returns handleMailIdCard
  // without calling it; the handler needs the card as its argument.
  return (
    <SendForm
      disabled={!hasAddress}
      name="mailIdCard"
      prepare={() => handleMailIdCard}
      tag={ID_CARDS_TAGS.STATES.VIEW_ID_CARD_MAIL}
    >
      <View style={styles.address}>
        <Text h5 role="heading">
          {labels.addressTitle}
        </Text>
        <Text testID="idCard.mailIdCard.mailingAddress">{formattedMailingAddress}</Text>
      </View>
      {changeAddressEnabled ? (
        <Link label={labels.changeAddress} onPress={onChangeMailingPress} testID="changeMailingAddress" />
      ) : (
        <EmbeddedLinkTextWrapper
          bodySmall
          onPress={onContactUsPress}
          testID="idCard.mailIdCard.changeAddressRestriction"
        >
          {formatLabelJsx(labels.changeAddressRestriction, { contactUs })}
        </EmbeddedLinkTextWrapper>
      )}
    </SendForm>
  );
}
