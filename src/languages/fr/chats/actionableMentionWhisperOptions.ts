/*
 * French choices offered when mentioned people are not in the room.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Inviter à discuter uniquement',
    inviteToSubmitExpense: 'Inviter à soumettre des dépenses',
    // The verb agrees with the count: people = 1 gives "ne fait pas", people = 3 gives "ne font
    // pas". The names must already be joined into one string.
    notInRoom: ({names, people}) => `Attention, ${names} ${people > 1 ? 'ne font' : 'ne fait'} pas partie de cette salle.`,
    nothing: 'Ne rien faire',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
