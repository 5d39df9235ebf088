/*
 * Dutch button texts for asking to join a workspace or joining directly.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: 'Vragen om deel te nemen',
    joinNow: 'Nu lid worden',
} satisfies TranslationTable['workspace']['workspaceList'];
