/*
 * Loads a person's health records and changes their favorite lab tests. The four paged kinds of
 * records go through a `RecordPages` list, which calls back into `fetchPage` when a page is not
 * cached; the other reads call their endpoint directly. In both cases an adapter writes the
 * request or reads the answer, and failures inside `attempt` leave as `MyHealthRecordsError`.
 * Changing a favorite also refreshes or drops what the lists hold for that person. The two
 * concrete services differ only in their adapters for conditions and medications.
 */
import { WrappingError } from '@core/errors';
import { AbstractService, refreshAfter, type ServiceEndpoint } from '@core/service';

import { DownloadHealthRecordsAdapter } from './adapters/DownloadHealthRecordsAdapter';
import {
  DeletePreferencesAdapter,
  HistoricalObservationsAdapter,
  ListPreferencesAdapter,
  UpdatePreferencesAdapter,
} from './adapters/labs';
import { PastVisitsAdapter } from './adapters/PastVisitsAdapter';
import {
  CommercialMedicalConditionsAdapter,
  CommercialMedicationsAdapter,
  ImmunizationsAdapter,
  LabDiagnosticReportsAdapter,
  TovlaMedicalConditionsAdapter,
  TovlaMedicationsAdapter,
} from './adapters/recordPages';
import { ViewableMembersAdapter } from './adapters/ViewableMembersAdapter';
import {
  DELETE_MHR_PREFERENCES,
  GET_DIAGNOSTIC_REPORTS,
  GET_HEALTH_RECORDS,
  GET_HISTORICAL_OBSERVATIONS,
  GET_IMMUNIZATIONS,
  GET_MEDICAL_CONDITIONS,
  GET_MHR_MEDICATIONS,
  GET_MHR_PREFERENCES,
  GET_MHR_VIEWABLE_MEMBERS,
  GET_VIRTUAL_VISITS,
  UPDATE_MHR_PREFERENCES,
} from './endpoints';
import { RecordPages } from './RecordPages';
import type {
  HealthRecordsDownloadRequest,
  HistoricalObservation,
  Immunization,
  LabPreference,
  LabReport,
  MedicalCondition,
  MedicationDispense,
  MhrMember,
  MyHealthRecordsServiceContext,
  PageRequest,
  PastVisit,
  RecordsPage,
} from './types';
import type {
  ConditionsResponse,
  DiagnosticReportsResponse,
  ImmunizationsResponse,
  MedicationsResponse,
  PreferenceChangeResponse,
} from './wire';

/**
 * Gives callers one error type for whatever went wrong underneath. The original error is passed on
 * as the cause.
 */
export class MyHealthRecordsError extends WrappingError {
  constructor(cause: unknown) {
    super('Health records', cause);
  }
}

/**
 * What `fetchPage` needs from an adapter. The `paginationToken` of the result leads to the page
 * after it and is left out on the last one.
 */
interface PageAdapter<TAnswer, TItem> {
  transformRequest: (request: PageRequest) => object;
  transformResponse: (answer: TAnswer) => RecordsPage<TItem>;
}

/** The records of the member and of whomever else they may view. `mcid` names that person in every call. */
export abstract class MyHealthRecordsService extends AbstractService<MyHealthRecordsServiceContext> {
  /**
   * Set by the subclass, and therefore still undefined while the field initialisers of this class
   * run.
   */
  protected abstract readonly medicalConditionsAdapter: PageAdapter<ConditionsResponse, MedicalCondition>;
  protected abstract readonly medicationsAdapter: PageAdapter<MedicationsResponse, MedicationDispense>;
  private readonly deletePreferencesAdapter = new DeletePreferencesAdapter();
  private readonly diagnosticReportsAdapter = new LabDiagnosticReportsAdapter(this.context);
  private readonly downloadHealthRecordsAdapter = new DownloadHealthRecordsAdapter();
  private readonly historicalObservationsAdapter = new HistoricalObservationsAdapter(this.context);
  private readonly immunizationsAdapter = new ImmunizationsAdapter(this.context);
  private readonly listPreferencesAdapter = new ListPreferencesAdapter(this.context);
  private readonly pastVisitsAdapter = new PastVisitsAdapter(this.context);
  private readonly updatePreferencesAdapter = new UpdatePreferencesAdapter();
  private readonly viewableMembersAdapter = new ViewableMembersAdapter();

  /**
   * The adapter is looked up inside the callback, when a page is fetched. Handing
   * `this.medicalConditionsAdapter` over directly would hand over undefined, because the subclass
   * sets it after this line has run. The same holds for the medications below.
   */
  private readonly conditions = new RecordPages((request) =>
    this.fetchPage<ConditionsResponse, MedicalCondition>(
      GET_MEDICAL_CONDITIONS,
      this.medicalConditionsAdapter,
      request,
    ),
  );
  private readonly medications = new RecordPages((request) =>
    this.fetchPage<MedicationsResponse, MedicationDispense>(GET_MHR_MEDICATIONS, this.medicationsAdapter, request),
  );
  private readonly immunizations = new RecordPages((request) =>
    this.fetchPage<ImmunizationsResponse, Immunization>(GET_IMMUNIZATIONS, this.immunizationsAdapter, request),
  );
  private readonly diagnosticReports = new RecordPages((request) =>
    this.fetchPage<DiagnosticReportsResponse, LabReport>(
      GET_DIAGNOSTIC_REPORTS,
      this.diagnosticReportsAdapter,
      request,
    ),
  );

  /**
   * `loaded` is the number of records received so far, and the result holds those together with
   * the next page. With 10 loaded, the next page starts at item 11. The number has to match the
   * end of a loaded page: for 5 there is no token under item 6, and the request would fall back to
   * the first page.
   */
  getMedicalConditions(mcid: string, loaded = 0): Promise<RecordsPage<MedicalCondition>> {
    return this.attempt(() => this.conditions.get(mcid, loaded));
  }

  getMedications(mcid: string, loaded = 0): Promise<RecordsPage<MedicationDispense>> {
    return this.attempt(() => this.medications.get(mcid, loaded));
  }

  getImmunizationsForMember(mcid: string, loaded = 0): Promise<RecordsPage<Immunization>> {
    return this.attempt(() => this.immunizations.get(mcid, loaded));
  }

  getDiagnosticReportsForMember(mcid: string, loaded = 0): Promise<RecordsPage<LabReport>> {
    return this.attempt(() => this.diagnosticReports.get(mcid, loaded));
  }

  /** Every value of one test. */
  getHistoricalObservations(mcid: string, observationCode: string): Promise<HistoricalObservation[]> {
    // Writing the request and reading the answer both happen inside `attempt`, so an adapter that
    // rejects an incomplete answer also causes a `MyHealthRecordsError`. The result is not kept in
    // a `RecordPages` list.
    return this.attempt(async () => {
      const body = this.historicalObservationsAdapter.transformRequest({ mcid, observationCode });
      const answer = await this.serviceProvider.callService(GET_HISTORICAL_OBSERVATIONS, body);
      return this.historicalObservationsAdapter.transformResponse(answer);
    });
  }

  getPastVisits(mcid: string): Promise<PastVisit[]> {
    return this.attempt(async () => {
      const body = this.pastVisitsAdapter.transformRequest({ mcid });
      return this.pastVisitsAdapter.transformResponse(await this.serviceProvider.callService(GET_VIRTUAL_VISITS, body));
    });
  }

  /**
   * Takes no `mcid`, because the question is whom the member behind `this.mbrUid` may view.
   */
  getViewableMembers(): Promise<MhrMember[]> {
    return this.attempt(async () =>
      this.viewableMembersAdapter.transformResponse(
        await this.serviceProvider.callService(GET_MHR_VIEWABLE_MEMBERS.setParams({ mbrUid: this.mbrUid })),
      ),
    );
  }

  /** The records as a PDF, which is base64 where it comes as text. */
  getHealthRecords(request: HealthRecordsDownloadRequest): Promise<Blob | string> {
    // The answer is passed on as it comes; only the request goes through an adapter.
    return this.attempt(() =>
      this.serviceProvider.callService(GET_HEALTH_RECORDS, this.downloadHealthRecordsAdapter.transformRequest(request)),
    );
  }

  listPreferences(mcid: string): Promise<LabPreference[]> {
    return this.attempt(async () => {
      const body = this.listPreferencesAdapter.transformRequest({ mcid });
      return this.listPreferencesAdapter.transformResponse(
        await this.serviceProvider.callService(GET_MHR_PREFERENCES, body),
      );
    });
  }

  /**
   * The code is passed on beside the body because `changePreference` needs it to find the loaded
   * reports that show this test.
   */
  updatePreferences(test: LabPreference, mcid: string): Promise<void> {
    const body = this.updatePreferencesAdapter.transformRequest(test, mcid);
    return this.changePreference(UPDATE_MHR_PREFERENCES, body, mcid, test.code);
  }

  deletePreferences(test: LabPreference, mcid: string): Promise<void> {
    const body = this.deletePreferencesAdapter.transformRequest(test, mcid);
    return this.changePreference(DELETE_MHR_PREFERENCES, body, mcid, test.code);
  }

  /**
   * Stores the change first and then brings the cached lists in line with it. A failed call or an
   * answer with errors rejects, whereas a failed refresh after a stored change does not.
   */
  private changePreference(
    endpoint: ServiceEndpoint<PreferenceChangeResponse>,
    body: object,
    mcid: string,
    observationCode: string,
  ): Promise<void> {
    const dropReports = () => this.diagnosticReports.drop(mcid);
    const write = async () => {
      // A call can fail after the back end has stored the change, for example when the connection
      // breaks. The cached flags may then be out of date, so the reports are dropped before the
      // error goes on.
      const answer = await this.serviceProvider.callService(endpoint, body).catch((error: unknown) => {
        dropReports();
        throw error;
      });
      // A refusal can arrive as a normal answer that lists errors. An empty list or a missing
      // answer counts as success. The cached reports stay as they are, since this throw comes
      // before the refresh.
      if (answer?.errors?.length) throw new Error('The favorite was not changed');
      // Pages without the test are left alone. If it appears only in the twelfth of 22 reports,
      // with ten to a page, just the page that starts at item 11 is fetched again.
      await this.diagnosticReports
        .refreshPagesWith(mcid, ({ observations }) =>
          Boolean(observations?.some(({ code }) => code === observationCode)),
        )
        // The change itself is stored. Without the page its list would have a gap, so it starts again.
        .catch(dropReports);
    };
    // Wraps each list in an object with `clearCache` for `refreshAfter`. Dropping by `mcid` leaves
    // the lists of other people untouched.
    const others = [this.medications, this.immunizations, this.conditions].map((list) => ({
      clearCache: () => list.drop(mcid),
    }));
    return this.attempt(() => refreshAfter(write, ...others, this.getDiagnosticReportsForMember, this.listPreferences));
  }

  /**
   * Does the work behind all four lists. It neither caches nor wraps errors: a failure travels
   * through the list to `attempt`, or to the `catch` in `changePreference` during a refresh.
   */
  private async fetchPage<TAnswer, TItem>(
    endpoint: ServiceEndpoint<TAnswer>,
    adapter: PageAdapter<TAnswer, TItem>,
    request: PageRequest,
  ): Promise<RecordsPage<TItem>> {
    const answer = await this.serviceProvider.callService(endpoint, adapter.transformRequest(request));
    return adapter.transformResponse(answer);
  }

  /**
   * Takes a function rather than a promise, so that an error thrown before the first await is
   * wrapped as well.
   */
  private async attempt<T>(call: () => Promise<T>): Promise<T> {
    try {
      // The `await` is needed: without it a rejected promise would leave the `try` block before
      // `catch` could see it.
      return await call();
    } catch (error) {
      throw new MyHealthRecordsError(error);
    }
  }
}

/**
 * Reads the practitioner of a condition from `prescriber` and asks for conditions with a plain
 * body.
 */
export class CommercialMyHealthRecordsService extends MyHealthRecordsService {
  protected readonly medicalConditionsAdapter = new CommercialMedicalConditionsAdapter(this.context);
  protected readonly medicationsAdapter = new CommercialMedicationsAdapter(this.context);
}

/**
 * Asks for conditions with a GraphQL query and finds the practitioner under `claim`.
 */
export class TolvaMyHealthRecordsService extends MyHealthRecordsService {
  protected readonly medicalConditionsAdapter = new TovlaMedicalConditionsAdapter(this.context);
  protected readonly medicationsAdapter = new TovlaMedicationsAdapter(this.context);
}
