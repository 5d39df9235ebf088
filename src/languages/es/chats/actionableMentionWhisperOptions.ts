/*
 * Offers Spanish choices for people who were mentioned but are not in the room, and builds the
 * notice naming them.
 */
import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Invitar solo a chatear',
    inviteToSubmitExpense: 'Invitar a enviar gastos',
    // The verb follows people, not the contents of names: 2 gives "no son miembros", while 1 gives
    // "no es miembro". The two values must therefore agree.
    notInRoom: ({names, people}) => `Atención: ${names} ${people > 1 ? 'no son miembros' : 'no es miembro'} de esta sala.`,
    nothing: 'No hacer nada',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
