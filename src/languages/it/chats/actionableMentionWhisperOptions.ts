/*
 * Offers the Italian choices shown when mentioned people are not in the room.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Invita solo in chat',
    inviteToSubmitExpense: 'Invita a inviare spese',
    // The verb follows the count: people = 1 gives "non fa parte", people = 2 gives "non fanno
    // parte".
    notInRoom: ({names, people}) => `Attenzione: ${names} non ${people > 1 ? 'fanno' : 'fa'} parte di questa stanza.`,
    nothing: 'Non fare nulla',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
