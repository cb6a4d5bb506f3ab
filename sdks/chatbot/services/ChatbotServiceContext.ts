/*
 * Ties the general ServiceContext to the chatbot's feature flags and state.
 */
import type { ServiceContext } from '@core/service';

import type { ChatbotFeatures } from '../contract';
import type { ChatbotState } from '../state';

export type ChatbotServiceContext = ServiceContext<unknown, ChatbotFeatures, ChatbotState>;
