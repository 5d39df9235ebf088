/*
 * Polish heading and help texts for the personal details of the requestor.
 */
import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: 'Dane osobowe',
    isMyDataSafe: 'Czy moje dane są bezpieczne?',
    learnMore: 'Dowiedz się więcej',
} satisfies TranslationTable['requestorStep'];
