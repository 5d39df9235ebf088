/*
 * Dutch labels and notice for mentioning people who are not in the room.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Alleen uitnodigen voor de chat',
    inviteToSubmitExpense: 'Uitnodigen om uitgaven in te dienen',
    // The verb follows people: 1 gives "is", 2 gives "zijn". names is already one joined string.
    notInRoom: ({names, people}) => `Let op: ${names} ${people > 1 ? 'zijn' : 'is'} geen lid van deze kamer.`,
    nothing: 'Niets doen',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
