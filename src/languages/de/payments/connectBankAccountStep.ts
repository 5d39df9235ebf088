import type {TranslationTable} from '@src/languages/types';

export const connectBankAccountStep = {
    description:
        'Innerhalb von 1-2 Werktagen senden wir drei (3) kleine Transaktionen von einem Namen wie "Tallivo, Inc. Validation" an Ihr Bankkonto.',
    descriptionCTA: 'Bitte geben Sie jeden Transaktionsbetrag in die untenstehenden Felder ein. Beispiel: 1,51.',
    enable2FAText: 'Wir nehmen Ihre Sicherheit ernst. Bitte richten Sie jetzt 2FA ein, um Ihr Konto zusätzlich zu schützen.',
    enable2FATitle: 'Betrug verhindern: Zwei-Faktor-Authentifizierung (2FA) aktivieren',
    letsChatText: 'Fast geschafft! Wir brauchen Ihre Hilfe, um im Chat noch ein paar letzte Angaben zu prüfen. Bereit?',
    maxAttemptsReached: 'Die Validierung dieses Bankkontos wurde wegen zu vieler Fehlversuche deaktiviert.',
    secureYourAccount: 'Sichern Sie Ihr Konto',
    validateButtonText: 'Validieren',
    validateYourBankAccount: 'Bestätigen Sie Ihr Bankkonto',
    validationInputLabel: 'Transaktion',
} satisfies TranslationTable['connectBankAccountStep'];
