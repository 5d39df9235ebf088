/*
 * Fixed Spanish strings: a heading, a data-safety question and a learn-more label.
 */
import type {TranslationTable} from '@src/languages/types';

export const requestorStep = {
    headerTitle: 'Información personal',
    isMyDataSafe: '¿Están seguros mis datos?',
    learnMore: 'Más información',
} satisfies TranslationTable['requestorStep'];
