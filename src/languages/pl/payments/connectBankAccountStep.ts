/*
 * Polish texts for proving ownership of a bank account through small test transactions, with a
 * prompt to turn on two-factor authentication and a notice for too many wrong attempts.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The description promises three transactions within 1-2 business days, and the next text asks for
 * the amount of each, so the count in the wording has to match what is really sent.
 */
export const connectBankAccountStep = {
    description:
        'W ciągu 1-2 dni roboczych wyślemy na Twoje konto bankowe trzy (3) drobne transakcje od nadawcy takiego jak „Tallivo, Inc. Validation”.',
    descriptionCTA: 'Proszę wprowadzić kwotę każdej transakcji w poniższych polach. Przykład: 1.51.',
    enable2FAText: 'Poważnie traktujemy Twoje bezpieczeństwo. Skonfiguruj teraz 2FA, aby dodatkowo chronić swoje konto.',
    enable2FATitle: 'Zapobiegaj oszustwom, włącz uwierzytelnianie dwuskładnikowe (2FA)',
    letsChatText: 'Już prawie! Potrzebujemy Twojej pomocy, aby potwierdzić na czacie kilka ostatnich informacji. Zaczynamy?',
    maxAttemptsReached: 'Weryfikacja tego konta bankowego została wyłączona z powodu zbyt wielu niepoprawnych prób.',
    secureYourAccount: 'Zabezpiecz swoje konto',
    validateButtonText: 'Zweryfikuj',
    validateYourBankAccount: 'Zweryfikuj swoje konto bankowe',
    validationInputLabel: 'Transakcja',
} satisfies TranslationTable['connectBankAccountStep'];
