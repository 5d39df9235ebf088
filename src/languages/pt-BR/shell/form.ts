/*
 * Brazilian Portuguese form messages, including one that rejects the less-than and greater-than
 * signs.
 */
import type {TranslationTable} from '@src/languages/types';

export const form = {
    fixErrors: 'Algumas respostas precisam de revisão.',
    showFirstError: 'Mostrar',
    magicCode: 'Código mágico',
    noMarkup: 'Por favor, não use os sinais de maior e menor',
} satisfies TranslationTable['form'];
