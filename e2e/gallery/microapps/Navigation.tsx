/*
 * Renders three gallery pages: navigation parts such as tabs, accordions and a side navigation,
 * then formatted content and graphs, then a sort and filter panel. The content page is stateless.
 * The other two hold the state that the kit's controlled components need and pass it back to them
 * on each render. The filter page also writes the latest event as text under the panel, so that
 * what the callbacks received can be read from the screen.
 */
import {
  Accordion,
  Badge,
  DonutGraph,
  ExpandableAction,
  Legend,
  LinearProgress,
  MarkdownRenderer,
  SideNavigation,
  SortFilter,
  Stepper,
  Tabs,
  Text,
  TextList,
} from '@microapps/ui';
import { useState } from 'react';
import { View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';
import { Row } from './MicroappKit';

/**
 * Takes t as an argument because it stands outside any component. The sample mixes a heading, bold
 * and italic text, a nested list and two links, one of them with a scheme other than https. The
 * three spaces before the inner dash are what make that line a child of the second item.
 */
const markdown = (t: GalleryPageProps['t']) =>
  t(
    '## What you pay\n\nYour plan pays **80%** after the *deductible*. [Read more](https://example.com).\n\n1. See a doctor\n2. Get a statement\n   - It is no bill\n3. Pay your share\n\n[Odd](intent://scan)',
    '## Lo que usted paga\n\nSu plan paga el **80%** después del *deducible*. [Leer más](https://example.com).\n\n1. Vea a un médico\n2. Reciba un estado\n   - No es una factura\n3. Pague su parte\n\n[Raro](intent://scan)',
  );

export function Navigation({ t }: GalleryPageProps) {
  // Holds the id of an item or of a sub-item in one string, so ids have to be unique across the
  // items, sub-items and groups.
  const [place, setPlace] = useState('claims');
  // One id for both accordions, so opening one closes the other. Closing the open one sets
  // undefined, and then neither is open.
  const [open, setOpen] = useState<string | undefined>('medical');
  const [isExpanded, setIsExpanded] = useState(false);
  // The dates come from the index: 0 gives 03/02/2026, 1 gives 03/03/2026, and the third step has
  // none because it is still ahead. The fixed zero before the day only suits single digits. The
  // middle step is the current one.
  const steps = [t('Received', 'Recibido'), t('In review', 'En revisión'), t('Paid', 'Pagado')].map((title, index) => ({
    current: index === 1,
    subtitle: index < 2 ? `03/0${index + 2}/2026` : undefined,
    title,
  }));

  // The side navigation reports an item and perhaps a sub-item, and the more specific id wins in
  // both callbacks. After a choice of 'documents' with 'forms', place is 'forms', which matches
  // that pair but not 'documents' alone. The box around it sets a fixed height of 360.
  return (
    <>
      <Tabs
        tabs={[
          { label: t('Statements', 'Estados') },
          { label: t('Monthly', 'Mensuales') },
          { label: t('Tax forms', 'Formularios de impuestos') },
        ]}
      />
      {(['medical', 'pharmacy'] as const).map((id) => (
        <Accordion
          expanded={open === id}
          headerRight="$120.00"
          key={id}
          onExpandedChange={(expanded) => setOpen(expanded ? id : undefined)}
          subtitle={id === 'medical' ? t('Two visits', 'Dos consultas') : undefined}
          title={id === 'medical' ? t('Medical', 'Médico') : t('Pharmacy', 'Farmacia')}
        >
          <Text>{t('Everything that belongs to it.', 'Todo lo que le corresponde.')}</Text>
        </Accordion>
      ))}
      <Accordion expanded={false} onExpandedChange={() => {}} title={t('Compact', 'Compacto')} variant="compact" />
      <Accordion expanded onExpandedChange={() => {}} title={t('Level', 'Nivel')} variant="multilevel">
        <Text>{t('A level below', 'Un nivel más abajo')}</Text>
      </Accordion>
      <ExpandableAction expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} />
      <Stepper items={steps} />
      <Stepper items={steps} orientation="vertical" />
      <View style={{ height: 360 }}>
        <SideNavigation
          accessibilityLabel={t('Claims', 'Reclamos')}
          groups={[
            {
              id: 'more',
              items: [{ icon: 'local-post-office', id: 'messages', title: t('Messages', 'Mensajes') }],
              subtitle: '2026',
              title: t('Also here', 'También aquí'),
            },
          ]}
          isItemActive={(item, subItem) => place === (subItem ?? item)}
          items={[
            { icon: 'medical', id: 'claims', title: t('Claims', 'Reclamos') },
            {
              icon: 'resources',
              id: 'documents',
              subItems: [
                { id: 'statements', title: t('Statements', 'Estados') },
                { id: 'forms', title: t('Forms', 'Formularios') },
              ],
              title: t('Documents', 'Documentos'),
            },
          ]}
          onNavigation={(item, subItem) => setPlace(subItem ?? item)}
        />
      </View>
    </>
  );
}

/**
 * The html sample has a script element between its paragraph and its list, so the renderer is
 * shown markup that goes beyond formatting. TextList appears in both its forms: plain strings as
 * children with a numbering style, and items that each bring their own marker. The donut and its
 * legend agree: 420 out of 420 + 180 is the 0.7 given as progress. The two bars show a partial
 * value and a full one.
 */
export const Content = ({ t }: GalleryPageProps) => (
  <>
    <MarkdownRenderer content={markdown(t)} testID="markdown" />
    <MarkdownRenderer
      html={t(
        '<h3>From the back end</h3><p>Safe <b>text</b></p><script>steal()</script><ul><li>One</li><li>Two</li></ul>',
        '<h3>Del servidor</h3><p>Texto <b>seguro</b></p><script>steal()</script><ul><li>Uno</li><li>Dos</li></ul>',
      )}
      testID="html"
    />
    <TextList columns={2} styleType="upper-alpha">
      {['Dental', 'Vision', 'Pharmacy', 'Medical', 'Wellness']}
    </TextList>
    <TextList
      items={[
        { content: t('Covered', 'Cubierto'), marker: 'check-circle' },
        { content: t('Not covered', 'No cubierto'), marker: 'close-circle' },
      ]}
    />
    <Row>
      <DonutGraph accessibilityLabel={t('70% is left', 'Queda el 70%')} progress={0.7}>
        <Text variant="titleMedium">$420</Text>
      </DonutGraph>
      <Legend
        labels={[
          { amount: '$420.00', label: t('Available', 'Disponible') },
          { amount: '$180.00', label: t('Spent', 'Gastado') },
        ]}
      />
    </Row>
    <LinearProgress accessibilityLabel={t('Deductible', 'Deducible')} progress={0.4} thickness="thick" />
    <LinearProgress accessibilityLabel={t('Limit', 'Límite')} progress={1} />
    <Row>
      <Badge>3</Badge>
      <Badge size="large">12</Badge>
    </Row>
  </>
);

export function Filter({ t }: GalleryPageProps) {
  // Maps a group id to the one chosen item id, so a new choice in a group replaces the earlier
  // one. The groups member and kind have no entry at first, so none of their items starts as
  // selected.
  const [chosen, setChosen] = useState<Record<string, string>>({ period: 'year', sort: 'mostRecent' });
  // Months count from zero, so the range runs from January 1 to December 31, 2026.
  const [range, setRange] = useState({ endDate: new Date(2026, 11, 31), startDate: new Date(2026, 0, 1) });
  // Text of the latest event, shown under the testID filter.last; apply and reset each write a
  // single word here.
  const [last, setLast] = useState('');
  // Turns a map of ids and labels into the items that the panel expects, in the order in which
  // they are written. With the initial state, the period group gives custom with selected false
  // and year with selected true. It reads chosen, so it has to be called during render to stay
  // current.
  const toItems = (group: string, labels: Record<string, string>) =>
    Object.entries(labels).map(([id, label]) => ({ id, label, selected: chosen[group] === id, value: { own: id } }));
  // Serves filters and sorters alike, since both report a group and an item and their group ids
  // don't overlap.
  const choose = (group: { id: string }, item: { id: string; value: { own: string } }) => {
    // The copy keeps the other groups' choices; only the entry for this group changes.
    setChosen({ ...chosen, [group.id]: item.id });
    // Reads the id from the item's value instead of item.id, so the text shows that the panel
    // hands the value object back intact. Choosing Dates writes 'period: custom'.
    setLast(`${group.id}: ${item.value.own}`);
  };

  // The date callback builds its key from the name it gets: 'start' sets startDate and 'end' sets
  // endDate, while the other end of the range is kept.
  return (
    <>
      <SortFilter
        content={{
          applyButtonLabel: t('Apply', 'Aplicar'),
          endDateLabel: t('To', 'Hasta'),
          filterTitle: t('Sort and filter', 'Ordenar y filtrar'),
          resetButtonLabel: t('Reset', 'Restablecer'),
          startDateLabel: t('From', 'Desde'),
        }}
        datePickerData={{
          ...range,
          defaultEndDate: new Date(2026, 11, 31),
          defaultStartDate: new Date(2024, 0, 1),
        }}
        filterGroups={[
          {
            filters: toItems('period', {
              custom: t('Dates', 'Fechas'),
              year: t('This year', 'Este año'),
            }),
            id: 'period',
            label: t('Period', 'Período'),
            type: 'radio',
          },
          {
            filters: toItems('member', { leo: 'Leo Alvarez', maria: 'Maria Alvarez' }),
            id: 'member',
            label: t('Member', 'Miembro'),
            type: 'select',
          },
          {
            filters: toItems('kind', { dental: 'Dental', vision: t('Vision', 'Visión') }),
            id: 'kind',
            label: t('Type', 'Tipo'),
            type: 'checkbox',
          },
        ]}
        onDateChange={(which, date) => setRange({ ...range, [`${which}Date`]: date })}
        onFilterChange={choose}
        onFiltersApply={() => setLast('apply')}
        onFiltersReset={() => setLast('reset')}
        onSorterChange={choose}
        sorterGroups={[
          {
            id: 'sort',
            label: t('Sort by', 'Ordenar por'),
            sorters: toItems('sort', {
              amount: t('Amount', 'Importe'),
              mostRecent: t('Most recent', 'Más recientes'),
              patient: t('Patient', 'Paciente'),
            }),
          },
        ]}
      />
      <Text testID="filter.last">{last}</Text>
    </>
  );
}
