/*
 * Holds the Brazilian Portuguese heading and help labels for a personal information step.
 */
import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: 'Informações pessoais',
    isMyDataSafe: 'Meus dados estão seguros?',
    learnMore: 'Saiba mais',
} satisfies TranslationTable['requestorStep'];
