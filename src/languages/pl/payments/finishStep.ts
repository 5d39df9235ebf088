/*
 * Polish texts for the end of the bank account setup, when a consultant checks the data and the
 * user is urged to turn on two-factor authentication.
 */
import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: 'Włącz uwierzytelnianie dwuskładnikowe (2FA), aby zapobiec oszustwom',
    iHaveA: 'Mam pytanie',
    letsFinish: 'Dokończmy na czacie!',
    secure: 'Zabezpiecz swoje konto',
    thanksFor:
        'Dziękujemy za te informacje. Sprawdzi je teraz dedykowany konsultant. Odezwiemy się, jeśli będziemy jeszcze czegoś potrzebować, a w razie pytań śmiało do nas pisz.',
    weTake: 'Poważnie traktujemy Twoje bezpieczeństwo. Skonfiguruj teraz 2FA, aby dodatkowo chronić swoje konto.',
} satisfies TranslationTable['finishStep'];
