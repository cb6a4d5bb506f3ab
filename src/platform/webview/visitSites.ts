import { partnerHost, settings } from '../settings';

/** Where members see a doctor or a therapist by video. Only these pages may use camera, microphone and location. */
export const visitSites = settings.sandboxUrl
  ? [new URL(settings.sandboxUrl).hostname]
  : ['pellora.example', 'virtual-therapy.example'].map(partnerHost);
