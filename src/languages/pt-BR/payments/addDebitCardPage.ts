/*
 * Gathers the Brazilian Portuguese field labels, validation messages and success notice for adding
 * a debit card.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some keys occur at two levels with different roles: the outer debitCardNumber labels the field,
 * while the one under error is shown for an invalid number. Likewise the outer expirationDate is
 * the format hint, not a message. Moving a key between levels breaks the satisfies check.
 */
export const addDebitCardPage = {
    addADebitCard: 'Adicionar um cartão de débito',
    billingAddress: 'Endereço de cobrança',
    cvv: 'CVV',
    debitCardNumber: 'Número do cartão de débito',
    error: {
        addressCity: 'Por favor, insira uma cidade',
        addressState: 'Por favor, selecione um estado',
        addressStreet: 'Por favor, insira um endereço de cobrança válido que não seja caixa postal',
        addressZipCode: 'Por favor, insira um CEP válido',
        debitCardNumber: 'Por favor, insira um número de cartão de débito válido',
        expirationDate: 'Por favor, selecione uma data de validade válida',
        genericFailureMessage: 'Ocorreu um erro ao adicionar seu cartão. Por favor, tente novamente.',
        invalidName: 'O nome só pode conter letras',
        password: 'Por favor, insira sua senha do Tallivo',
        securityCode: 'Por favor, insira um código de segurança válido',
    },
    expiration: 'Data de validade',
    expirationDate: 'MMAA',
    growlMessageOnSave: 'Seu cartão de débito foi adicionado',
    nameOnCard: 'Nome no cartão',
    tallivoPassword: 'Senha do Tallivo',
} satisfies TranslationTable['addDebitCardPage'];
