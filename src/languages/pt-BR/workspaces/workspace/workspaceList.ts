/*
 * Brazilian Portuguese labels for asking to join or joining a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: 'Pedir para participar',
    joinNow: 'Junte-se agora',
} satisfies TranslationTable['workspace']['workspaceList'];
