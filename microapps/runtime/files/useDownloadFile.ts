import { useMicroAppContext } from '../context/useMicroAppContext';
import { downloadContent } from './downloadContent';

/** The texts that go with `writeAndPreviewFile`. */
export function useDownloadFile() {
  const { language } = useMicroAppContext();
  return { content: downloadContent[language === 'es' ? 'ES' : 'EN'] };
}
