/*
 * Words the final declarations for a business bank account in Dutch. The two entries ending in
 * Error belong to the checkbox texts of the same name and match messages in agreementsStep. The
 * lowercase termsAndConditions suits use inside a sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const completeVerificationStep = {
    certifyTrueAndAccurate: 'Ik verklaar dat de verstrekte gegevens juist en nauwkeurig zijn',
    certifyTrueAndAccurateError: 'Verklaar dat de gegevens juist en nauwkeurig zijn',
    completeVerification: 'Verificatie voltooien',
    confirmAgreements: 'Bevestig de onderstaande overeenkomsten.',
    isAuthorizedToUseBankAccount: 'Ik ben bevoegd om deze zakelijke bankrekening voor zakelijke uitgaven te gebruiken',
    isAuthorizedToUseBankAccountError: 'U moet een bestuurder zijn die bevoegd is om de zakelijke bankrekening te beheren',
    termsAndConditions: 'algemene voorwaarden',
} satisfies TranslationTable['completeVerificationStep'];
