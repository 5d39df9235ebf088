/*
 * French default name for group chats, plus the warning for the last member leaving.
 */
import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    // For displayName 'Ventes' the result is "Discussion de groupe de Ventes".
    defaultReportName: ({displayName}) => `Discussion de groupe de ${displayName}`,
    lastMemberTitle: 'Attention !',
    lastMemberWarning:
        'Puisque vous êtes la dernière personne ici, partir rendra cette discussion inaccessible à tous les membres. Êtes-vous sûr de vouloir partir ?',
} satisfies TranslationTable['groupChat'];
