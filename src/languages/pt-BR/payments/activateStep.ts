/*
 * Gives the Brazilian Portuguese messages for wallet activation, with one title and message pair
 * for a finished activation and another for information that is still being analysed.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: 'Parabéns, sua carteira está configurada e pronta para fazer pagamentos.',
    activatedTitle: 'Carteira ativada!',
    checkBackLaterMessage: 'Ainda estamos analisando suas informações. Por favor, volte mais tarde.',
    checkBackLaterTitle: 'Só um minuto...',
    continueToPayment: 'Continuar para o pagamento',
    continueToTransfer: 'Continuar para a transferência',
    headerTitle: 'Habilitar pagamentos',
} satisfies TranslationTable['activateStep'];
