/*
 * German texts for a notice that mentioned people are not in the room, with the choices that
 * follow.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Nur zum Chat einladen',
    inviteToSubmitExpense: 'Zum Einreichen von Ausgaben einladen',
    // Picks the verb and noun by head count: 2 gives "sind keine Mitglieder", 1 gives "ist kein
    // Mitglied". The count must match the people listed in names.
    notInRoom: ({names, people}) => `Hinweis: ${names} ${people > 1 ? 'sind keine Mitglieder' : 'ist kein Mitglied'} dieses Raums.`,
    nothing: 'Nichts tun',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
