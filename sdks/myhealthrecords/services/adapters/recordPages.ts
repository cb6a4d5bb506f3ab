import { formatDate, readDay } from '@core/format';
import type { GraphQLResponse } from '@core/service';
import { type DateValue, SortOptions, sortWithDate } from '@core/utils';

import type { Immunization, LabReport, MedicalCondition, MedicationDispense, PageRequest, RecordsPage } from '../types';
import type { ConditionWire, ImmunizationWire, LabReportWire, MedicationWire, PractitionerWire } from '../wire';
import { AbstractMhrAdapter, parseWholeNumber } from './AbstractMhrAdapter';
import { readNumber } from './readNumber';

type PageWire<TEntry> = GraphQLResponse<
  Record<string, { entries?: TEntry[] | null; meta?: { next?: string | null } | null } | null | undefined>
>;

const PRACTITIONER = 'name specialty address { line city state zip } phone { number } fax { number }';

/** One page of a member's records, newest first. */
export abstract class RecordsPageAdapter<TEntry, TItem> extends AbstractMhrAdapter {
  /** The root field of document and answer. */
  protected abstract readonly field: string;
  protected abstract readonly failureMessage: string;

  protected abstract dateOf(entry: TEntry): DateValue;
  protected abstract toItem(entry: TEntry): TItem;

  transformRequest(request: PageRequest): object {
    return this.transformToGraphQL(this.buildDTO({ ...request }));
  }

  transformResponse(answer: PageWire<TEntry>): RecordsPage<TItem> {
    const entries = [...this.entriesOf(answer, this.field, this.failureMessage)];
    return {
      items: sortWithDate(entries, (entry) => this.dateOf(entry), SortOptions.DESCENDING).map((entry) =>
        this.toItem(entry),
      ),
      paginationToken: answer.data?.[this.field]?.meta?.next ?? undefined,
    };
  }
}

abstract class MedicalConditionsAdapter extends RecordsPageAdapter<ConditionWire, MedicalCondition> {
  protected readonly field = 'conditions';
  protected readonly failureMessage = 'Unable to get Medical Conditions!';
  protected readonly gqlTemplate = `{
    conditions(mcid: $mcid, page: $page, rowsPerPage: "10") {
      meta { next }
      entries { name date code id category claim { practitioner { ${PRACTITIONER} } } }
    }
  }`;

  protected abstract getPractitionerInfo(entry: ConditionWire): PractitionerWire | null | undefined;

  protected dateOf({ date }: ConditionWire) {
    return date;
  }

  protected toItem(entry: ConditionWire): MedicalCondition {
    return {
      category: entry.category ?? undefined,
      code: entry.code ?? undefined,
      date: formatDate(entry.date),
      id: entry.id ?? '',
      name: entry.name,
      practitioner: this.buildPractitioner(this.getPractitionerInfo(entry)),
    };
  }
}

export class CommercialMedicalConditionsAdapter extends MedicalConditionsAdapter {
  override transformRequest(request: PageRequest) {
    return request;
  }

  protected getPractitionerInfo({ prescriber }: ConditionWire) {
    return prescriber;
  }
}

export class TovlaMedicalConditionsAdapter extends MedicalConditionsAdapter {
  protected getPractitionerInfo({ claim }: ConditionWire) {
    return claim?.practitioner;
  }
}

export class TovlaMedicationsAdapter extends RecordsPageAdapter<MedicationWire, MedicationDispense> {
  protected readonly field = 'medicationDispenses';
  protected readonly failureMessage = 'something went wrong while getting medications data';
  protected readonly gqlTemplate = `{
    medicationDispenses(mcid: $mcid, page: $page) {
      meta { next }
      entries { name code preparedOn whenHandedOver daysSupply quantity prescriber { ${PRACTITIONER} } }
    }
  }`;

  protected dateOf({ preparedOn }: MedicationWire) {
    return preparedOn;
  }

  protected toItem(entry: MedicationWire): MedicationDispense {
    return {
      code: entry.code ?? undefined,
      handedOverOn: readDay(entry.whenHandedOver),
      name: entry.name,
      preparedOn: readDay(entry.preparedOn),
      prescriber: this.buildPractitioner(entry.prescriber),
      supply: { duration: parseWholeNumber(entry.daysSupply), quantity: readNumber(entry.quantity) },
    };
  }
}

export class CommercialMedicationsAdapter extends TovlaMedicationsAdapter {
  override transformRequest(request: PageRequest) {
    return request;
  }
}

export class ImmunizationsAdapter extends RecordsPageAdapter<ImmunizationWire, Immunization> {
  protected readonly field = 'immunizations';
  protected readonly failureMessage = 'something went wrong while getting immunizations data';
  protected readonly gqlTemplate = `{
    immunizations(mcid: $mcid, page: $page, rowsPerPage: "10") {
      meta { next }
      entries { name occuranceDate code }
    }
  }`;

  protected dateOf({ occuranceDate }: ImmunizationWire) {
    return occuranceDate;
  }

  protected toItem({ code, name, occuranceDate }: ImmunizationWire): Immunization {
    return { code: code ?? undefined, name, occurenceDate: formatDate(occuranceDate), status: 'completed' };
  }
}

export class LabDiagnosticReportsAdapter extends RecordsPageAdapter<LabReportWire, LabReport> {
  protected readonly field = 'diagnosticReports';
  protected readonly failureMessage = 'something went wrong while getting diagnostic reports data';
  protected readonly gqlTemplate = `{
    diagnosticReports(mcid: $mcid, category: "LAB", page: $page, rowsPerPage: "10") {
      meta { next }
      entries {
        date name id
        service { authoredOn requester { ${PRACTITIONER} } }
        observations { code name value unit id range { low high text } interpretation notes favorite }
      }
    }
  }`;

  protected dateOf({ date }: LabReportWire) {
    return date;
  }

  protected toItem({ date, id, name, observations, service }: LabReportWire): LabReport {
    return {
      id,
      name,
      observations: observations
        ?.filter((observation) => observation !== null)
        .map((observation) => this.transformObservations(observation)),
      observedOn: readDay(date),
      ...this.transformServiceRequestor(service),
    };
  }
}
