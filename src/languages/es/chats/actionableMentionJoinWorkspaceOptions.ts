/*
 * Labels the accept and decline choices for a request to join a workspace.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionJoinWorkspaceOptions = {
    accept: 'Aceptar',
    decline: 'Rechazar',
} satisfies TranslationTable['actionableMentionJoinWorkspaceOptions'];
