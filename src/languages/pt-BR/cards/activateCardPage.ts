/*
 * Guides card activation by the last four digits, with separate errors for a single mismatch and
 * for too many attempts. The success text says the PIN will not be shown again, so it belongs
 * beside the PIN itself.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateCardPage = {
    activateCard: 'Ativar cartão',
    activatePhysicalCard: 'Ativar cartão físico',
    error: {
        thatDidNotMatch: 'Esses não são os 4 últimos dígitos do seu cartão. Por favor, tente novamente.',
        throttled:
            'Você errou os 4 últimos dígitos do seu Cartão Tallivo muitas vezes. Se tiver certeza de que estão corretos, fale com o Valetor. Caso contrário, tente novamente mais tarde.',
    },
    pleaseEnterLastFour: 'Por favor, insira os quatro últimos dígitos do seu cartão.',
    rememberPin: 'Seu cartão está pronto para uso. Memorize este PIN: ele não será exibido novamente.',
} satisfies TranslationTable['activateCardPage'];
