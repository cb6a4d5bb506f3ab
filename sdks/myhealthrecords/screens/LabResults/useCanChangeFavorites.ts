import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';

/** A representative who looks at the account changes nothing. */
export const useCanChangeFavorites = () => !useMyHealthRecordsContextOnly().state.memberContext.emulation;
