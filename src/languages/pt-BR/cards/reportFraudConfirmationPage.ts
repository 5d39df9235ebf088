/*
 * Confirms that the reported card is permanently deactivated and that a new virtual card is
 * waiting in the card details.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: 'Entendi, obrigado!',
    description: 'Desativamos seu cartão permanentemente. Ao voltar aos dados do cartão, você encontrará um novo cartão virtual.',
    title: 'Fraude no cartão reportada',
} satisfies TranslationTable['reportFraudConfirmationPage'];
