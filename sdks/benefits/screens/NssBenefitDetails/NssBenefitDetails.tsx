/*
 * Shows the details of one benefit entry picked by title from the index. For each benefit in the
 * entry it draws the description, further paragraphs, one card for each network row, the notes and
 * the allowance details. The hook finds the entry and the category name; the card and the notes
 * helper only reshape the entry's rows for display.
 */
import { Fragment } from 'react';

import { Card, EmptyState, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { AllowanceDetails } from '../../components/Details/AllowanceDetails';
import { DetailPage } from '../../components/Details/DetailPage';
import { NetworkColumns } from '../../components/Details/NetworkColumns';
import { withCoverage } from '../../components/withCoverage';
import type { NssNetworkRow } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitValueType, type NssBenefitRow } from '../../services/types';
import { parseLineBreakTag } from '../../utils/costShares/lookups';
import { useNssBenefitDetails } from './useNssBenefitDetails';

function NetworkCard({ benefitName, row }: { benefitName: string; row: NssNetworkRow }) {
  const { parts } = useBenefitsContextOnly().styles;
  // Joins the parts that add something. Under the benefit "Surgery", a row titled "Anesthesia"
  // with the place "Outpatient" gives "Anesthesia - Outpatient"; a row titled "Surgery" gives just
  // "Outpatient", and without a place it gives '', so no heading is drawn.
  const heading = [row.title !== benefitName && row.title, row.placeOfService].filter(Boolean).join(' - ');
  // A network whose value is undefined shows '-', so its column is not left blank. Each value is
  // wrapped in a list because NetworkColumns takes several per column.
  return (
    <Card flat styles={parts.card}>
      {heading ? (
        <Text h4 role="heading">
          {heading}
        </Text>
      ) : null}
      <NetworkColumns columns={row.networks.map(({ title, value = '-' }) => ({ title, values: [value] }))} />
      {row.authorizationText ? (
        <Text caption style={parts.muted}>
          {row.authorizationText}
        </Text>
      ) : null}
    </Card>
  );
}

/** A message's notes are its value, which the table shows already. */
function notesOf({ benefitData }: NssBenefitRow): string[] {
  const details = benefitData.filter(({ valueType }) => valueType !== BenefitValueType.MESSAGE);
  // Duplicates are removed after parsing, so notes that differ only in what parseLineBreakTag
  // evens out appear once. The Set keeps the order of first appearance, and empty notes are
  // dropped last. The result has no repeats, which lets the notes serve as React keys.
  return [...new Set(details.map(({ benefitNotes }) => parseLineBreakTag(benefitNotes)))].filter(Boolean);
}

function NssDetails({ benefitCoverage }: SelectedCoverage) {
  const { benefitsCategoryName, content, entry, title } = useNssBenefitDetails(benefitCoverage);
  // No entry means that no row in the loaded index has the route's title.
  if (!entry) return <EmptyState title={content.benefitNlpSearch.searchResultNoDetailsFound} />;

  // A benefit whose description equals the page title gets no heading, since the title already
  // says it. Descriptions and paragraphs are React keys and must differ among their siblings;
  // network rows are keyed by index and may repeat.
  return (
    <DetailPage caption={entry.name} title={title}>
      {entry.benefits.map((benefit) => (
        <Fragment key={benefit.description}>
          {benefit.description !== title && (
            <Text h3 role="heading">
              {benefit.description}
            </Text>
          )}
          {benefit.additionalDetail.map((paragraph) => (
            <Text key={paragraph}>{paragraph}</Text>
          ))}
          {benefit.nssBenefitNetworkDetails.map((row, index) => (
            <NetworkCard key={index} benefitName={benefit.description} row={row} />
          ))}
          {notesOf(benefit).map((note) => (
            <Text key={note} bodySmall>
              {note}
            </Text>
          ))}
          <AllowanceDetails
            benefit={benefit}
            benefitsCategoryName={benefitsCategoryName}
            coverageKey={benefitCoverage.coverageKey}
          />
        </Fragment>
      ))}
    </DetailPage>
  );
}

/**
 * The wrapper provides the selected coverage, from which the hook takes its request keys.
 */
export const NssBenefitDetails = withCoverage(NssDetails);
