import type {TranslationTable} from '@src/languages/types';

export const actionableMentionTrackExpense = {
    categorize: 'Skategoryzuj',
    nothing: 'Na razie nic',
    question: 'Co chcesz zrobić z tym wydatkiem?',
    share: 'Udostępnij księgowemu',
    submit: 'Prześlij komuś',
} satisfies TranslationTable['actionableMentionTrackExpense'];
