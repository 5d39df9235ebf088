/*
 * Provides the Brazilian Portuguese declarations that finish a bank account verification, with an
 * error text for each one.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * A key ending in Error is the message for the declaration of the same name; keep the two
 * consistent when changing what the user declares.
 */
export const completeVerificationStep = {
    certifyTrueAndAccurate: 'Declaro que as informações fornecidas são verdadeiras e exatas',
    certifyTrueAndAccurateError: 'Por favor, declare que as informações são verdadeiras e exatas',
    completeVerification: 'Concluir verificação',
    confirmAgreements: 'Por favor, confirme os acordos abaixo.',
    isAuthorizedToUseBankAccount: 'Tenho autorização para usar esta conta bancária empresarial para gastos da empresa',
    isAuthorizedToUseBankAccountError: 'Você deve ser um dirigente com autorização para movimentar a conta bancária da empresa',
    termsAndConditions: 'termos e condições',
} satisfies TranslationTable['completeVerificationStep'];
