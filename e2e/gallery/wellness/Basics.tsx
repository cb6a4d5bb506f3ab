/*
 * Shows the wellness kit's text components, icons and buttons as two gallery pages. Both walk
 * through the kit's own enums, so a new icon or button type appears here without an edit. The row
 * style is shared with the other wellness pages.
 */
import {
  BodyCopy,
  BodyLink,
  Button,
  ButtonType,
  Caption,
  DisplayText2,
  FootNote,
  H1,
  H2,
  H3,
  H4,
  H5,
  H6,
  HorizontalRule,
  Icon,
  IconNames,
  SubsectionHeader,
} from '@components';
import { View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';

/**
 * The constant assertion keeps values such as "row" and "wrap" as literals; widened to plain
 * strings they would not fit the style types.
 */
export const row = { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 10 } as const;

/**
 * The property names become the React keys of the rendered samples.
 */
const headings = { H1, H2, H3, H4, H5, H6, BodyCopy, Caption, DisplayText2, FootNote };

export const Type = ({ t }: GalleryPageProps) => (
  <View style={{ gap: 10 }}>
    {Object.entries(headings).map(([name, Text]) => (
      <Text key={name}>{t('Sleep a little longer', 'Duerma un poco más')}</Text>
    ))}
    <SubsectionHeader>{t('What we track', 'Lo que medimos')}</SubsectionHeader>
    <BodyLink iconName={IconNames.ANGLE_RIGHT}>{t('See your plan', 'Ver su plan')}</BodyLink>
    <HorizontalRule />
    <View style={row}>
      {Object.values(IconNames).map((name) => (
        <Icon key={name} name={name} />
      ))}
    </View>
  </View>
);

/**
 * Types whose value ends in "White" get a dark backing, since they would vanish on a white one.
 * The pairs below show buttons side by side: the small ones turn off stretching through a flex of
 * 0, and the large ones share the row as they are.
 */
export const Buttons = ({ t }: GalleryPageProps) => (
  <View style={{ gap: 12 }}>
    {Object.values(ButtonType).map((type) => (
      <View
        key={type}
        style={{ backgroundColor: type.endsWith('White') ? '#113966' : 'white', borderRadius: 10, padding: 10 }}
      >
        <Button buttonText={t('Start the plan', 'Empezar el plan')} type={type} />
      </View>
    ))}
    <View style={row}>
      <Button
        buttonText={t('Skip', 'Omitir')}
        styleOverrides={{ stretchGuard: { flex: 0 } }}
        type={ButtonType.SMALL_SECONDARY_ACTIVE}
      />
      <Button
        buttonText={t('Next', 'Siguiente')}
        styleOverrides={{ stretchGuard: { flex: 0, width: 142 } }}
        type={ButtonType.SMALL_PRIMARY_ACTIVE}
      />
    </View>
    <View style={{ flexDirection: 'row', gap: 10 }}>
      <Button buttonText={t('No', 'No')} type={ButtonType.LARGE_SECONDARY_ACTIVE} />
      <Button buttonText={t('Yes', 'Sí')} type={ButtonType.LARGE_PRIMARY_ACTIVE} />
    </View>
  </View>
);
