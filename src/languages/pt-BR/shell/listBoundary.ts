/*
 * Brazilian Portuguese error and retry text for loading more messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: 'Ocorreu um erro ao carregar mais mensagens',
    tryAgain: 'Tente novamente',
} satisfies TranslationTable['listBoundary'];
