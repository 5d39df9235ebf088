import type {TranslationTable} from '@src/languages/types';

export const workspaceList = {
    askToJoin: 'Beitreten anfragen',
    joinNow: 'Jetzt beitreten',
} satisfies TranslationTable['workspace']['workspaceList'];
