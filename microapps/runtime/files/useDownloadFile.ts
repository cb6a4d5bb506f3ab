import { useMicroAppContext } from '../context/useMicroAppContext';
import { downloadContent } from './downloadContent';

/** What the member is told about a download. */
export function useDownloadFile() {
  const { language } = useMicroAppContext();
  return { content: downloadContent[language === 'es' ? 'ES' : 'EN'] };
}
