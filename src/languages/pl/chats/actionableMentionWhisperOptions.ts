import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Zaproś tylko do czatu',
    inviteToSubmitExpense: 'Zaproś do przesyłania wydatków',
    notInRoom: ({names, people}) => `Uwaga: ${names} nie ${people > 1 ? 'należą' : 'należy'} do tego pokoju.`,
    nothing: 'Nic nie rób',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
