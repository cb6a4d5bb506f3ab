/*
 * Shows the outcome of a self-confirmation request as a coloured tag, followed by an alert with
 * title and message for every status except active. A denied request turns the alert into an error
 * and adds a link to the contact page.
 */
import { View } from 'react-native';

import { AppUrl, Benefits, Icon } from '@core/models';
import { InlineAlert, Link, Tag, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { SelfConfirmationDetails } from '../../contract';

const { ACTIVE, DENIED } = Benefits.SelfConfirmationStatus;

export function SelfConfirmationStatus({ benefitClaimStatus }: { benefitClaimStatus: SelfConfirmationDetails }) {
  const { content, getIconNode, navigationHandler, styles } = useBenefitsContextOnly();
  const { message, status, tagLabel, title } = benefitClaimStatus;
  const isDenied = status === DENIED;
  // Colour for a status that is not active: DENIED gives 'error' and anything else 'pending'. The
  // tag replaces it with 'success' for ACTIVE.
  const openColor = isDenied ? 'error' : 'pending';

  // The tag is tested with a ternary so that an empty label yields null, since a bare string
  // directly inside a View is not valid in React Native.
  return (
    <View style={styles.parts.section}>
      <View style={styles.benefitDetails.tagContainer}>
        {tagLabel ? <Tag color={status === ACTIVE ? 'success' : openColor} label={tagLabel} /> : null}
      </View>
      {status !== ACTIVE && (
        <InlineAlert
          accessibleChildren
          networkRelated={false}
          styles={styles.parts.alert}
          type={isDenied ? 'error' : 'info'}
        >
          <Text h5>{title}</Text>
          <Text bodySmall>{message}</Text>
          {isDenied && (
            <Link
              iconEnd
              small
              icon={getIconNode(Icon.CIRCLED_RIGHT)}
              label={content.findCoveredServices.contactUs}
              onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })}
            />
          )}
        </InlineAlert>
      )}
    </View>
  );
}
