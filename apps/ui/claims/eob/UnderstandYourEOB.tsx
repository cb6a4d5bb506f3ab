import { useNavigationHandler } from '@microapps/runtime';
import { Text, TextLink, TextList } from '@microapps/ui';
import { useMemo } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

const SECTIONS = ['accuracy', 'costShare', 'planning', 'reimbursement'] as const;

function useUnderstandYourEob(onModalClose?: () => void) {
  const { analyticsId, content, styles, testId } = useClaimsMicroappContext('understandYourEob');
  const { navigate } = useNavigationHandler();
  const sections = useMemo(
    () => SECTIONS.map((name) => ({ description: content[`${name}Description`], title: content[`${name}Title`] })),
    [content],
  );
  const onFooterPress = () => {
    onModalClose?.();
    navigate('contact-us');
  };
  return { analyticsId, content, onFooterPress, sections, styles, testId };
}

/** What an explanation of benefits is good for. */
export function UnderstandYourEOB({ onModalClose }: { onModalClose?: () => void }) {
  const { analyticsId, content, onFooterPress, sections, styles, testId } = useUnderstandYourEob(onModalClose);
  return (
    <View style={styles.container} testID={testId`container`}>
      <Text testID={testId`subtitle`}>{content.subtitle}</Text>
      <Text heading={4} testID={testId`description-title`} variant="titleMedium">
        {content.descriptionTitle}
      </Text>
      <Text testID={testId`description`}>{content.description}</Text>
      <TextList testID={testId`section-list`}>
        {sections.map(({ description, title }) => (
          <View key={title} style={styles.section}>
            <Text emphasis testID={testId`section-title-${title}`}>
              {title}
            </Text>
            <Text testID={testId`section-text-${title}`}>{description}</Text>
          </View>
        ))}
      </TextList>
      <Text testID={testId`footer-text`}>
        {content.needMoreInfo}{' '}
        {content.needMoreInfoContactUs ? (
          <TextLink
            analytics={analyticsId`contact-us-click`}
            label={content.needMoreInfoContactUs}
            onPress={onFooterPress}
            testID={testId`contact-link`}
          />
        ) : null}
      </Text>
    </View>
  );
}
