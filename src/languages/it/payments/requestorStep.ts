/*
 * Italian heading and help link labels for a personal information step.
 */
import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: 'Informazioni personali',
    isMyDataSafe: 'I miei dati sono al sicuro?',
    learnMore: 'Scopri di più',
} satisfies TranslationTable['requestorStep'];
