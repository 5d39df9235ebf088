import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: 'Persönliche Informationen',
    isMyDataSafe: 'Sind meine Daten sicher?',
    learnMore: 'Mehr erfahren',
} satisfies TranslationTable['requestorStep'];
