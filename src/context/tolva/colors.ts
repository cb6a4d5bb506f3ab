import type { ColorSchemeOverrides } from '@core/host';
import { deepmergeReplaceArray } from '@core/utils';

type Pair = [string, string];

function chatbot([buttonFill, buttonOutline]: Pair, [iconBackground, iconFill]: Pair): ColorSchemeOverrides['chatbot'] {
  return { chat: { buttonFill, buttonOutline }, generalComponents: { scrollToTop: { iconBackground, iconFill } } };
}

const arvelle: ColorSchemeOverrides = {
  gradients: { default: ['#0099CC', '#006B8F'] },
  primary: '#007EA8',
  secondary: '#003359',
  chatbot: chatbot(['#0A437C', '#E4E4E4'], ['#003359', '#0099CC']),
};

export const tolvaColors = {
  arvelle,
  brevantMedicaid: {
    gradients: { default: ['#002E58', '#0079C2'] },
    primary: '#0079C2',
    secondary: '#002E58',
    chatbot: chatbot(['#002E58', '#0079C2'], ['#002E58', '#007BC7']),
  },
  brisel: {
    gradients: { default: ['#AC202B', '#D1202F'] },
    primary: '#AC202B',
    secondary: '#D1202F',
    utility1: '#D1202F',
    chatbot: chatbot(['#333333', '#E4E4E4'], ['#D1202F', '#AC202B']),
  },
  northCarolina: deepmergeReplaceArray(arvelle, {
    gradients: { default: ['#007EA8', '#004B64'] },
    secondary: '#005172',
    chatbot: chatbot(['#005172', '#0099CC'], ['#005172', '#007EA8']),
  }),
  plimsa: { gradients: { default: ['#002D74', '#001B45'] }, primary: '#002D74', secondary: '#009EB9' },
  serrant: {
    gradients: { default: ['#084266', '#0084D4'] },
    primary: '#0084D4',
    secondary: '#084266',
    utility1: '#0084D4',
    chatbot: {
      chat: {
        buttonFill: '#084266',
        buttonOutline: '#084266',
        backgroundGradient: ['#0084D4', '#005cac'],
        chatFades: { fadeGradient: ['#114181', '#11418100'] },
      },
    },
  },
  zentrova: {
    gradients: { default: ['#007EB3', '#004B6B'] },
    primary: '#007EB3',
    secondary: '#004B6B',
    chatbot: chatbot(['#133340', '#E4E4E4'], ['#004B6B', '#007EB3']),
  },
} satisfies Record<string, ColorSchemeOverrides>;
