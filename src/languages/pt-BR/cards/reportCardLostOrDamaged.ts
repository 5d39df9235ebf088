/*
 * Provides the text for replacing a card, where the chosen reason changes what the user is told. A
 * damaged card keeps working until the new one is activated, while a lost or stolen card is
 * permanently deactivated as soon as the order is placed. Swapping the two info texts would
 * mislead users about whether their current card still works.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportCardLostOrDamaged = {
    address: 'Endereço',
    addressError: 'O endereço é obrigatório',
    cardDamaged: 'Meu cartão foi danificado',
    cardDamagedInfo: 'Seu novo cartão chegará em 2-3 dias úteis. O atual continuará funcionando até você ativar o novo.',
    cardLostOrStolen: 'Meu cartão foi perdido ou roubado',
    cardLostOrStolenInfo:
        'Seu cartão atual será desativado permanentemente assim que o pedido for feito. A maioria dos cartões chega em poucos dias úteis.',
    confirmAddressTitle: 'Por favor, confirme o endereço de entrega do seu novo cartão.',
    deactivateCardButton: 'Desativar cartão',
    nextButtonLabel: 'Avançar',
    reasonError: 'O motivo é obrigatório',
    reasonTitle: 'Por que você precisa de um novo cartão?',
    screenTitle: 'Reportar cartão perdido ou danificado',
    shipNewCardButton: 'Enviar novo cartão',
    successDescription: 'Você precisará ativá-lo quando ele chegar, em poucos dias úteis. Enquanto isso, pode usar um cartão virtual.',
    successTitle: 'Seu novo cartão está a caminho!',
} satisfies TranslationTable['reportCardLostOrDamaged'];
