/*
 * Holds the Portuguese choices for dealing with mentioned people who are outside a room.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Convidar só para o chat',
    inviteToSubmitExpense: 'Convidar para enviar despesas',
    // The verb follows people: 1 gives "faz parte", 2 gives "fazem parte".
    notInRoom: ({names, people}) => `Atenção: ${names} não ${people > 1 ? 'fazem' : 'faz'} parte desta sala.`,
    nothing: 'Não fazer nada',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
