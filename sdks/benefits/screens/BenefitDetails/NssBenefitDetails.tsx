/*
 * Draws the detail page of one benefit row, for the coverage that withCoverage hands in. The route
 * gives the plan type and the title of the row, and the coverage gives the key and the code with
 * which getBenefitNss is read. The row is then found by its title, and each of its benefits is
 * laid out as heading, paragraphs, network cards, notes and allowance details. A title that
 * matches no row leads to an empty state instead of a page.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Fragment } from 'react';

import { Benefits } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { Card, EmptyState, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { AllowanceDetails } from '../../components/Details/AllowanceDetails';
import { DetailPage } from '../../components/Details/DetailPage';
import { NetworkColumns } from '../../components/Details/NetworkColumns';
import { withCoverage } from '../../components/withCoverage';
import type { BenefitsParamList, NssNetworkRow, Screen } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { BenefitValueType, type NssBenefitRow } from '../../services/types';
import { parseLineBreakTag } from '../../utils/costShares/lookups';

const { BENEFITS_DETAILS, SUPPLEMENTAL_BENEFITS } = Benefits.BenefitsCategoryName;

function NetworkCard({ benefitName, row }: { benefitName: string; row: NssNetworkRow }) {
  const { parts } = useBenefitsContextOnly().styles;
  // The row's title is left out when it equals the benefit's name. For the benefit "Office visit",
  // a row "Office visit" at "Clinic" reads "Clinic", and a row "Specialist" there reads
  // "Specialist - Clinic". With neither part left the string is empty and no heading is drawn.
  const heading = [row.title !== benefitName && row.title, row.placeOfService].filter(Boolean).join(' - ');
  // The dash stands in for an undefined value only; an empty string is passed on as it is.
  return (
    <Card flat styles={parts.card}>
      {heading ? (
        <Text h4 accessibilityRole="header">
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
  // Notes are compared after parsing, so two that then read the same are shown once. The page uses
  // each note as its React key and relies on this.
  return [...new Set(details.map(({ benefitNotes }) => parseLineBreakTag(benefitNotes)))].filter(Boolean);
}

function NssDetails({ benefitCoverage: { benefitDetailsCode, coverageKey } }: SelectedCoverage) {
  const { benefitsService, content } = useBenefitsContextOnly();
  const { planType, title } = useRoute<RouteProp<BenefitsParamList, Screen.NSS_BENEFIT_DETAILS>>().params;
  const [readBenefits] = useAsyncResource(benefitsService.getBenefitNss, coverageKey, planType, benefitDetailsCode);
  const { alphaBenefitGroups, alphaBenefitKeywords } = readBenefits();

  // Supplemental benefits are listed by group, the others one by one.
  const isSupplemental = planType === Benefits.CoverageTypeCode.SUPPLEMENTAL;
  // Group borders don't matter here: the lists are flattened, and the first row with this exact
  // title wins.
  const entry = (isSupplemental ? alphaBenefitGroups : alphaBenefitKeywords)
    .flatMap(({ data }) => data)
    .find((row) => row.title === title);
  if (!entry) return <EmptyState title={content.benefitNlpSearch.searchResultNoDetailsFound} />;

  // A benefit's description is its key, so it has to be unique within the entry. It becomes a
  // heading only where it differs from the page title.
  return (
    <DetailPage caption={entry.name} title={title}>
      {entry.benefits.map((benefit) => (
        <Fragment key={benefit.description}>
          {benefit.description !== title && (
            <Text h3 accessibilityRole="header">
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
            benefitsCategoryName={isSupplemental ? SUPPLEMENTAL_BENEFITS : BENEFITS_DETAILS}
            coverageKey={coverageKey}
          />
        </Fragment>
      ))}
    </DetailPage>
  );
}

export const NssBenefitDetails = withCoverage(NssDetails);
