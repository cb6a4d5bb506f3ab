/*
 * Reads and changes a member's COVID-19 vaccination record and card photos. A read takes the card
 * first, since its flags tell which photos exist, and then fetches those; both results are cached
 * by mcid. An upload files the image, reads the card afresh, records the new face beside those
 * already there, and drops the caches. Subclasses can swap the image adapters, the query
 * parameters and the rule on whose photos are kept.
 */
import { MappedCache } from '@core/cache';
import { HealthPass } from '@core/models';
import { AbstractService, type CallServiceOptions, refreshAfter } from '@core/service';

import { CovidHealthPassAdapter, SelfReportImageAdapter, ToggleDetailVisibilityAdapter } from './adapters/graphql';
import {
  CommercialGetHealthPassImageAdapter,
  CommercialUploadHealthPassImageAdapter,
  type GetHealthPassImageAdapter,
  type UploadHealthPassImageAdapter,
} from './adapters/images';
import { ViewableMembersAdapter } from './adapters/ViewableMembersAdapter';
import {
  CONFIRM_HEALTH_PASS_IMAGE_UPLOAD,
  GET_COVID_19_HEALTH_PASS,
  GET_HEALTH_PASS_IMAGE,
  GET_HEALTH_PASS_VIEWABLE_MEMBERS,
  TOGGLE_DETAIL_VISIBILITY,
  UPLOAD_HEALTH_PASS_IMAGE,
} from './endpoints';
import {
  type CardImage,
  type CardImages,
  type CovidPass,
  HealthPassImageError,
  type HealthPassServiceContext,
  type ImageRequest,
  type SelfReportRequest,
  sideOf,
  type UploadRequest,
  type VisibilityRequest,
} from './types';
import type { VaccineCardWire } from './wire';

const { BACK, FRONT } = HealthPass.CardFace;
const { COVID_19 } = HealthPass.CardType;

type OnUploadProgress = CallServiceOptions['onUploadProgress'];

/** Which faces of the card the member has photographed. */
const getSelfReportedInfo = (card?: VaccineCardWire) => ({
  cardBack: !!card?.selfReported?.cardBack,
  cardFront: !!card?.selfReported?.cardFront,
});

/** The vaccination record and its photos, on the commercial line. */
export class HealthPassService extends AbstractService<HealthPassServiceContext> {
  protected readonly getHealthPassImageAdapter: GetHealthPassImageAdapter = new CommercialGetHealthPassImageAdapter();
  protected readonly uploadHealthPassImageAdapter: UploadHealthPassImageAdapter =
    new CommercialUploadHealthPassImageAdapter();
  /**
   * Reads this.context while the fields are being set up, so the base constructor must have set it
   * by then.
   */
  private readonly covidHealthPassAdapter = new CovidHealthPassAdapter(this.context);
  private readonly selfReportImageAdapter = new SelfReportImageAdapter();
  private readonly toggleDetailVisibilityAdapter = new ToggleDetailVisibilityAdapter();
  private readonly viewableMembersAdapter = new ViewableMembersAdapter(this.context);

  /**
   * Undefined is a proper entry here: a member whose reply holds no COVID-19 card.
   */
  private readonly covidHealthPassCache = new MappedCache<VaccineCardWire | undefined, string>();
  /**
   * Kept apart from the cards so that a failed photo can be dropped without reading the card
   * again.
   */
  private readonly healthPassImagesCache = new MappedCache<CardImages, string>();

  /** Absent for a member without a COVID-19 card. */
  async getCovid19HealthPass(mcid: string): Promise<CovidPass | undefined> {
    const card = await this.getVaccineCard(mcid);
    if (!card) return undefined;
    // When no photos are kept for the member, none are requested, whatever the card's flags say.
    const cardImages = this.keepsPhotosOf(mcid) ? await this.getCardImages({ mcid, ...getSelfReportedInfo(card) }) : {};
    return { ...this.covidHealthPassAdapter.transformResponse(card), cardImages };
  }

  /** Whether the back end can file and find photos of this member's card. */
  keepsPhotosOf(_mcid: string): boolean {
    return true;
  }

  async uploadHealthPassImageAndSelfReport(request: UploadRequest, onUploadProgress?: OnUploadProgress): Promise<void> {
    // Checked before anything is sent, so a refusal leaves back end and caches as they were.
    if (!this.keepsPhotosOf(request.mcid)) throw new Error('No photo can be kept for this member');
    // Both caches go, since a new photo changes the card's flags as well as the images.
    await refreshAfter(
      () => this.fileImage(request, onUploadProgress),
      this.covidHealthPassCache,
      this.healthPassImagesCache,
    );
  }

  async toggleDetailVisibility(request: VisibilityRequest): Promise<void> {
    const body = this.toggleDetailVisibilityAdapter.transformRequest(request);
    const write = () => this.serviceProvider.callService(TOGGLE_DETAIL_VISIBILITY, body);
    // The photos do not depend on visibility, so only the card cache is dropped.
    const { data, errors } = await refreshAfter(write, this.covidHealthPassCache);
    // The reply can arrive normally and still carry errors, so success needs an explicit
    // verifyHealthPass.
    if (errors?.length || !data?.verifyHealthPass) throw new Error('Did not update successfully');
  }

  /** The signed-in member, then their young children. */
  async getViewableMembers() {
    const body = await this.serviceProvider.callService(
      GET_HEALTH_PASS_VIEWABLE_MEMBERS.setParams({ mbrUid: this.mbrUid }),
    );
    return this.viewableMembersAdapter.transformResponse(body);
  }

  /**
   * Used for fetching and uploading alike, so an override changes the parameters of both.
   */
  protected getHealthPassQueryParams({ cardFace, cardType, mcid }: ImageRequest): Record<string, string> {
    return { cardFace, cardType, mcid };
  }

  private getVaccineCard(mcid: string) {
    return this.covidHealthPassCache.getCachedOrExecute(async () => {
      const body = this.covidHealthPassAdapter.transformRequest({ mcid });
      const { data, errors } = await this.serviceProvider.callService(GET_COVID_19_HEALTH_PASS, body);
      // A reply without data is a failure and throws; data without a matching card gives
      // undefined. Callers can thus tell a failed read from a member without a card.
      if (errors?.length || !data) throw new Error('Unable to get Vaccine Cards');
      // Other cards may come first in the list: a FLU card ahead of the COVID-19 one is passed
      // over.
      return data.healthPasses?.vaccineCards?.find(({ cardType }) => cardType === String(COVID_19));
    }, mcid);
  }

  private async getCardImages({ cardBack, cardFront, mcid }: SelfReportRequest): Promise<CardImages> {
    const load = (cardFace: HealthPass.CardFace) => this.getHealthPassImage({ cardFace, cardType: COVID_19, mcid });
    // The key is the mcid alone, not the flags, so the entry has to be dropped when the flags
    // change, as an upload does.
    const images = await this.healthPassImagesCache.getCachedOrExecute(async () => {
      // Both faces load at the same time, and a face not reported stays undefined without a
      // request. The order here must match the names on the left.
      const [back, front] = await Promise.all([cardBack ? load(BACK) : undefined, cardFront ? load(FRONT) : undefined]);
      return { back, front };
    }, mcid);
    // So that trying again reaches the back end.
    if (Object.values(images).some((image) => image instanceof HealthPassImageError))
      this.healthPassImagesCache.invalidateEntry(mcid);
    // The caller still gets the errors along with any photo that did load; only the cache forgets
    // them.
    return images;
  }

  /** A photo that cannot be fetched does not fail the pass. */
  private async getHealthPassImage(request: ImageRequest): Promise<CardImage> {
    try {
      const body = await this.serviceProvider.callService(
        GET_HEALTH_PASS_IMAGE.setParams(this.getHealthPassQueryParams(request)),
      );
      // Awaited here so that a failed conversion also lands in the catch below.
      return await this.getHealthPassImageAdapter.transformResponse(body);
    } catch (error) {
      const message = `Error while getting card image ${String(error)}`;
      this.context.logger.warn(message);
      // Returned, not thrown: a throw would reject the Promise.all in getCardImages and lose the
      // other face with it.
      return new HealthPassImageError(message);
    }
  }

  /**
   * The order matters: the face is recorded only after the image was accepted, and the card is
   * read in between so that the record is complete.
   */
  private async fileImage(request: UploadRequest, onUploadProgress?: OnUploadProgress): Promise<void> {
    const { cardFace, mcid } = request;
    const result = await this.uploadHealthPassImage(request, onUploadProgress);
    // The Tolva reply names its face only loosely, so any accepted face counts unless this one was refused.
    const isAccepted =
      result[sideOf(cardFace)]?.uploadStatus ?? Object.values(result).some((face) => face.uploadStatus);
    // For a back photo, a back entry with status false is a refusal even if the front is accepted,
    // because ?? falls through only when the status is missing. A result without any face is
    // refused too.
    if (!isAccepted) throw new Error('The photo was refused');

    // The other face may have been added on another phone.
    this.covidHealthPassCache.invalidateEntry(mcid);
    // With the entry just dropped, this goes to the back end and not to the cache.
    const { cardBack, cardFront } = getSelfReportedInfo(await this.getVaccineCard(mcid));
    // Sends both flags, so one already set must be carried over: uploading the back when the front
    // is on record sends true for both, not false for the front.
    await this.selfReportImage({
      cardBack: cardBack || cardFace === BACK,
      cardFront: cardFront || cardFace === FRONT,
      mcid,
    });
  }

  private async uploadHealthPassImage(request: UploadRequest, onUploadProgress?: OnUploadProgress) {
    const photo = this.uploadHealthPassImageAdapter.transformRequest(request.imageUri);
    const params = this.getHealthPassQueryParams(request);
    const body = await this.serviceProvider.callService(UPLOAD_HEALTH_PASS_IMAGE.setParams(params), photo, {
      onUploadProgress,
    });
    return this.uploadHealthPassImageAdapter.transformResponse(body);
  }

  /**
   * Runs when the image is already filed, so an error here fails an upload whose photo has reached
   * the back end.
   */
  private async selfReportImage(request: SelfReportRequest): Promise<void> {
    const body = this.selfReportImageAdapter.transformRequest(request);
    const { errors } = await this.serviceProvider.callService(CONFIRM_HEALTH_PASS_IMAGE_UPLOAD, body);
    if (errors?.length) throw new Error('Unable to record the photo');
  }
}
