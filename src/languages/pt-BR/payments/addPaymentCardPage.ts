/*
 * Gathers the Brazilian Portuguese field labels, validation messages and success notice for adding
 * a payment card.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * paymentCardNumber and expirationDate each occur twice. Outside error they hold the field label
 * and the month/year hint; inside error they hold the text for a rejected value. The address error
 * also tells the user that a post office box is not accepted, so keep that condition when
 * rewording.
 */
export const addPaymentCardPage = {
    addAPaymentCard: 'Adicionar um cartão de pagamento',
    billingAddress: 'Endereço de cobrança',
    cvv: 'CVV',
    error: {
        addressCity: 'Por favor, insira uma cidade',
        addressState: 'Por favor, selecione um estado',
        addressStreet: 'Por favor, insira um endereço de cobrança válido que não seja caixa postal',
        addressZipCode: 'Por favor, insira um CEP válido',
        expirationDate: 'Por favor, selecione uma data de validade válida',
        genericFailureMessage: 'Ocorreu um erro ao adicionar seu cartão. Por favor, tente novamente.',
        invalidName: 'O nome só pode conter letras',
        password: 'Por favor, insira sua senha do Tallivo',
        paymentCardNumber: 'Por favor, insira um número de cartão válido',
        securityCode: 'Por favor, insira um código de segurança válido',
    },
    expiration: 'Data de validade',
    expirationDate: 'MM/AA',
    growlMessageOnSave: 'Seu cartão de pagamento foi adicionado',
    nameOnCard: 'Nome no cartão',
    paymentCardNumber: 'Número do cartão',
    tallivoPassword: 'Senha do Tallivo',
} satisfies TranslationTable['addPaymentCardPage'];
