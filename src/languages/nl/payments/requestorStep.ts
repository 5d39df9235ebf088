/*
 * Provides the Dutch heading and data safety links for the requestor's details.
 */
import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: 'Persoonlijke gegevens',
    isMyDataSafe: 'Zijn mijn gegevens veilig?',
    learnMore: 'Meer informatie',
} satisfies TranslationTable['requestorStep'];
