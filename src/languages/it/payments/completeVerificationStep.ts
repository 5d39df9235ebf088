/*
 * Italian texts for the final verification step, where the user certifies the data and confirms
 * being authorized to use the account.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The two statements pair with a key of the same name ending in Error, which holds the message for
 * that statement.
 */
export const completeVerificationStep = {
    certifyTrueAndAccurate: 'Certifico che le informazioni fornite sono veritiere e accurate',
    certifyTrueAndAccurateError: 'Si prega di certificare che le informazioni sono veritiere e accurate',
    completeVerification: 'Completa la verifica',
    confirmAgreements: 'Conferma gli accordi qui sotto.',
    isAuthorizedToUseBankAccount: "Ho l'autorizzazione a usare questo conto bancario aziendale per le spese aziendali",
    isAuthorizedToUseBankAccountError: 'Devi essere un dirigente autorizzato a operare sul conto bancario aziendale.',
    termsAndConditions: 'termini e condizioni',
} satisfies TranslationTable['completeVerificationStep'];
