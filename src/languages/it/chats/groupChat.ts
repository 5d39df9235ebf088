/*
 * Names group chats in Italian and warns the last member that leaving makes the chat inaccessible
 * to everyone.
 */
import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    defaultReportName: ({displayName}) => `Chat di gruppo di ${displayName}`,
    lastMemberTitle: 'Attenzione!',
    lastMemberWarning: "Sei l'ultima persona rimasta: se esci, nessuno potrà più accedere a questa chat. Sei sicuro di voler uscire?",
} satisfies TranslationTable['groupChat'];
