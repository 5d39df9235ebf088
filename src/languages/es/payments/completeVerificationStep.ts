/*
 * Provides the Spanish wording for the final confirmations about a bank account. Two statements,
 * on accuracy and on authority to use the account, each have an Error twin that should stay in
 * step when either is reworded.
 */
import type {TranslationTable} from '@src/languages/types';

export const completeVerificationStep = {
    certifyTrueAndAccurate: 'Certifico que la información proporcionada es verdadera y exacta',
    certifyTrueAndAccurateError: 'Por favor, certifica que la información es verdadera y exacta',
    completeVerification: 'Completar la verificación',
    confirmAgreements: 'Por favor, confirma los siguientes acuerdos.',
    isAuthorizedToUseBankAccount: 'Estoy autorizado a usar esta cuenta bancaria comercial para gastos de la empresa',
    isAuthorizedToUseBankAccountError: 'Debes ser un responsable oficial con autorización para operar la cuenta bancaria comercial',
    termsAndConditions: 'Términos y Condiciones',
} satisfies TranslationTable['completeVerificationStep'];
