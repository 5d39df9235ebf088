/*
 * Holds the two Italian labels for asking to join and for joining.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: 'Chiedi di unirti',
    joinNow: 'Iscriviti ora',
} satisfies TranslationTable['workspace']['workspaceList'];
