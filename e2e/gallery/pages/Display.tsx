/*
 * Gathers display components such as progress bars, cards, a swiper and graphs, all fed with
 * constant data. Nothing here holds state, and the callbacks are no-ops, so the expand button
 * stays collapsed. Both graphs read the same RESULTS array, which makes the default type and the
 * bar type directly comparable.
 */
import {
  Card,
  CardLink,
  CircleGraph,
  ExpandButton,
  GoDigitalCard,
  Graph,
  ImageLink,
  ListItemCard,
  NoResultsFound,
  PopRock,
  ProgressBar,
  Swiper,
  Text,
  colors,
  Row,
} from '@ui';

import type { GalleryPageProps } from './types';

const nothing = () => {};
/**
 * Dates fall on every second month: 2 * index + 1 gives 1, 3, 5, 7 and 9, so the series runs from
 * 2026-01-15 to 2026-09-15. The hard-coded leading zero holds only for these five entries, as a
 * sixth would produce 2026-011-15.
 */
const RESULTS = [128, 141, 117, 104, 96].map((value, index) => ({ date: `2026-0${2 * index + 1}-15`, value }));

export function Display({ t }: GalleryPageProps) {
  const title = t('Healthy habits', 'Hábitos saludables');
  const text = t(
    'Small steps that add up, with a coach by your side.',
    'Pequeños pasos que suman, con un asesor a su lado.',
  );
  // With a normal range of 90 to 120, the first two results, 128 and 141, lie above it and the
  // last three inside it, so the first graph shows both cases. The bar graph gets no range or
  // unit.
  return (
    <>
      <ProgressBar label progress={0.62} />
      <ProgressBar progress={0.3} size="small" />
      <ListItemCard description={text} label={title} notifications={3} />
      <ImageLink image={<NoResultsFound />} subtitle={text} title={title} />
      <CardLink>
        <Text h5>{title}</Text>
      </CardLink>
      <GoDigitalCard
        description={t('Get your documents sooner.', 'Reciba sus documentos antes.')}
        header={t('Go digital', 'Pásese a lo digital')}
        onPress={nothing}
      />
      <Swiper cardSpacing={15} expandMargins={20} showButtons showPagination>
        {[1, 2, 3].map((slide) => (
          <Card key={slide} size="large">
            <Text h5>{`${title} ${slide}`}</Text>
            <Text bodySmall>{text}</Text>
          </Card>
        ))}
      </Swiper>
      <Row wrap>
        <CircleGraph progress={0.68}>
          <Text h3>$1,020</Text>
          <Text caption>{t('spent', 'gastado')}</Text>
        </CircleGraph>
        <PopRock
          bound={{ height: 80, width: 80 }}
          particles={{ [colors.BLUE_4BB6FF]: 5, [colors.BLUE_003389]: 4 }}
          particleSize={15}
        />
        <ExpandButton isExpanded={false} onPress={nothing} />
      </Row>
      <Graph data={RESULTS} normalMax={120} normalMin={90} unit="mg/dL" />
      <Graph data={RESULTS} type="bar" />
    </>
  );
}
