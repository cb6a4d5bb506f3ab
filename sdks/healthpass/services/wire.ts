import type { GraphQLResponse } from '@core/service';

export interface VaccineCardWire {
  cardType: string;
  claimsReported?: {
    doses?:
      | { date: string; dose?: number; lotNumber?: string; manufacturer?: string | null; provider?: string | null }[]
      | null;
    verified?: string | null;
  } | null;
  selfReported?: { cardBack?: boolean | null; cardFront?: boolean | null } | null;
}

export type HealthPassResponse = GraphQLResponse<{ healthPasses?: { vaccineCards?: VaccineCardWire[] | null } | null }>;
export type SelfReportResponse = GraphQLResponse<{ selfReportHealthPass?: unknown }>;
export type VisibilityResponse = GraphQLResponse<{ verifyHealthPass?: unknown }>;

/** The picture itself on the commercial line; base64 on the Tolva line. */
export type ImageResponse = Blob | { imageUrl?: string };

/** By face on the commercial line; on the Tolva line, one message that names the face. */
export type UploadResponse = Partial<Record<'back' | 'front', { message?: string; upload?: boolean }>> & {
  message?: string;
};
