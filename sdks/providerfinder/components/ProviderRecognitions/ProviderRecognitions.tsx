/*
 * Lists a provider's recognitions, each with an optional heading, picture and description.
 * `affiliationsRequest` switches between two layouts: with it, an introduction and perhaps a link
 * come first; without it, the list starts higher. The hook supplies the link's handler and the
 * address of the pictures.
 */
import { Image, View } from 'react-native';

import { Icon } from '@core/models';
import { Link, ScrollView, SubsectionHeader, Text } from '@ui';

import { ProviderInformationType } from '../../constants';
import { NoInfo } from '../NoInfo/NoInfo';
import { RecognitionDescription } from './RecognitionDescription';
import { type ProviderRecognitionsProps, useProviderRecognitions } from './useProviderRecognitions';

/** What a provider is recognized for. */
export function ProviderRecognitions({ affiliationsRequest, recognitions }: ProviderRecognitionsProps) {
  const { content, getIconNode, onProviderAffiliationsPress, reroRaroImageBaseUrl, styles, testId } =
    useProviderRecognitions({ affiliationsRequest, recognitions });
  // With no recognitions, the introduction and link are left out too.
  if (recognitions.length === 0) return <NoInfo infoType={ProviderInformationType.RECOGNITIONS} />;

  // A description needs a name beside it, while a picture needs only its `fileName`. The picture's
  // empty `alt` marks it as decoration. An entry called Gold gets the test id part
  // "recognition-Gold", and a nameless third entry gets "content-2".
  return (
    <ScrollView style={!affiliationsRequest && styles.reducedMarginTop}>
      {affiliationsRequest && (
        <>
          <Text>{content.tierDescription}</Text>
          {onProviderAffiliationsPress && (
            <Link
              icon={getIconNode(Icon.LAYERS)}
              label={content.viewAffiliationsForTier}
              onPress={onProviderAffiliationsPress}
              styles={{ container: styles.linkContainer }}
            />
          )}
        </>
      )}
      {recognitions.map(({ code, description, fileName, name }, index) => (
        <View key={code} testID={testId(name ? `recognition-${name}` : `content-${index}`)}>
          {name ? <SubsectionHeader title={name} /> : null}
          <View style={styles.recognitionContent}>
            {fileName ? (
              <Image
                alt=""
                resizeMode="contain"
                source={{ uri: `${reroRaroImageBaseUrl}qualitydesignation/${fileName}` }}
                style={styles.image}
              />
            ) : null}
            {description && name ? <RecognitionDescription description={description} recognitionCode={code} /> : null}
          </View>
        </View>
      ))}
      <View style={styles.divider} />
    </ScrollView>
  );
}
