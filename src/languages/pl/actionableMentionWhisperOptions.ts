import type {TranslationTable} from '@src/languages/types';

export const actionableMentionWhisperOptions = {
    inviteToChat: 'Zaproś tylko do czatu',
    inviteToSubmitExpense: 'Zaproś do przesyłania wydatków',
    nothing: 'Nic nie rób',
} satisfies TranslationTable['actionableMentionWhisperOptions'];
