import { CardLargeHorizontal, CardSmall, DataBlock, HeroImage, Icon, IconNames, ProgramHeader } from '@components';
import { View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';
import { row } from './Basics';
import { evening, morning } from './pictures';

const Toothbrush = () => <Icon color="#286ce2" name={IconNames.TOOTHBRUSH} size={36} />;

export const Cards = ({ t }: GalleryPageProps) => (
  <View style={{ gap: 20 }}>
    <CardLargeHorizontal
      Icon={Toothbrush}
      body={t('It counts your steps and your sleep.', 'Cuenta sus pasos y su sueño.')}
      headline={t('Add a device', 'Agregar un dispositivo')}
    />
    <CardLargeHorizontal body={t('Eat well', 'Coma bien')} headline={t('One line', 'Una línea')} image={morning} />
    <View style={row}>
      <CardSmall Icon={Toothbrush} text={t('Brush', 'Cepillo')} />
      <CardSmall Icon={Toothbrush} text={t('Phone and watch', 'Teléfono y reloj')} />
    </View>
    <DataBlock label={t('Steps', 'Pasos')} values={['8,412']} />
    <ProgramHeader backgroundImage={morning} buttonText={t('Take the first step', 'Dé el primer paso')} />
    <HeroImage
      headerText={t('Your care plan', 'Su plan de cuidados')}
      image={evening}
      styleOverrides={{ imageBackgroundImageStyle: { height: 260 } }}
    />
  </View>
);
