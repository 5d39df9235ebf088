/*
 * Supplies the French title and help labels for a personal information step.
 */
import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: 'Informations personnelles',
    isMyDataSafe: 'Mes données sont-elles en sécurité ?',
    learnMore: 'En savoir plus',
} satisfies TranslationTable['requestorStep'];
