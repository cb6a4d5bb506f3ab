/*
 * Draws the landing screen, where the member enters a ZIP code or uses the phone's position to
 * look for programs. All state and actions come from the hook; this component just lays them out.
 * The brand's pictures are optional, and the form works the same without them.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, Card, Field, Illustration, Input, InputScroll, Link, Text } from '@ui';

import { BrandImage } from '../../components/BrandImage';
import { CommunityResourcesImageAsset as Asset } from '../../contract';
import { useCommunityResourcesLanding } from './useCommunityResourcesLanding';

export function CommunityResourcesLanding() {
  const {
    content,
    errorMessage,
    getIconNode,
    locatingBy,
    onSubmit,
    onUseMyLocationPress,
    setZipCode,
    styles,
    zipCode,
  } = useCommunityResourcesLanding();
  // Passed as the fallback of the center picture, so it appears only for a brand without one.
  const illustration = (
    <Illustration icon={getIconNode(Icon.HANDSHAKE_HEART)} style={styles.illustration} width={200} />
  );

  // The background comes first so that the content is painted over it. The keyboard's submit key
  // and the button share onSubmit. As locatingBy holds one value at a time, the button and the
  // link never show loading together.
  return (
    <View style={styles.container}>
      <BrandImage asset={Asset.COMMUNITY_RESOURCES_BACKGROUND} />
      <InputScroll>
        <BrandImage asset={Asset.COMMUNITY_RESOURCES_BACKGROUND_CENTER} fallback={illustration} style={styles.center} />
        <Text h1 role="heading" style={styles.text}>
          {content.heading}
        </Text>
        <Text style={styles.text}>{content.subTitle}</Text>
        <Card styles={{ container: styles.form }}>
          <Field errorMessage={errorMessage} label={content.zipCode}>
            <Input
              autoComplete="postal-code"
              inputMode="numeric"
              onChangeText={setZipCode}
              onSubmitEditing={onSubmit}
              value={zipCode}
            />
          </Field>
          <Button loading={locatingBy === 'zipCode'} onPress={onSubmit} title={content.search} />
          <Link
            icon={getIconNode(Icon.LOCATION_2)}
            label={content.useMyLocation}
            loading={locatingBy === 'position'}
            onPress={onUseMyLocationPress}
            role="button"
            styles={{ container: styles.position }}
          />
        </Card>
        <BrandImage asset={Asset.COMMUNITY_RESOURCES_BACKGROUND_FOOTER} style={styles.footer} />
      </InputScroll>
    </View>
  );
}
