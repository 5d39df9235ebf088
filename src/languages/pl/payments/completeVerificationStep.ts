/*
 * Polish texts for the last confirmation of a bank account: two statements the user has to agree
 * to, each with the error for leaving it out.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * termsAndConditions is a lower-case noun, so it fits inside a sentence rather than serving as a
 * heading.
 */
export const completeVerificationStep = {
    certifyTrueAndAccurate: 'Oświadczam, że podane informacje są prawdziwe i dokładne',
    certifyTrueAndAccurateError: 'Proszę potwierdzić, że informacje są prawdziwe i dokładne.',
    completeVerification: 'Zakończ weryfikację',
    confirmAgreements: 'Potwierdź poniższe zgody.',
    isAuthorizedToUseBankAccount: 'Mam upoważnienie do opłacania wydatków firmowych z tego konta bankowego',
    isAuthorizedToUseBankAccountError: 'Musisz być osobą z kierownictwa upoważnioną do obsługi konta bankowego firmy',
    termsAndConditions: 'regulamin',
} satisfies TranslationTable['completeVerificationStep'];
