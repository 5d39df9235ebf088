/*
 * Labels in Italian the two answers to a join request, accept and decline.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: 'Accetta',
    decline: 'Rifiuta',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
