/*
 * Explains in Dutch how a bank account is validated: three small transactions are sent, and the
 * user enters their amounts. Further entries cover two-factor authentication, a handover to chat
 * and the block after too many wrong attempts.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The sample amount 1.51 uses a decimal point, not the Dutch comma.
 */
export const connectBankAccountStep = {
    description:
        'Binnen 1-2 werkdagen sturen we drie (3) kleine transacties naar uw bankrekening, onder een naam als "Tallivo, Inc. Validation".',
    descriptionCTA: 'Voer het bedrag van elke transactie in de onderstaande velden in. Voorbeeld: 1.51.',
    enable2FAText: 'We nemen uw beveiliging serieus. Stel nu 2FA in om uw account extra te beschermen.',
    enable2FATitle: 'Voorkom fraude, schakel twee-factor-authenticatie (2FA) in',
    letsChatText: 'Bijna klaar! We hebben uw hulp nodig om de laatste gegevens via de chat te verifiëren. Bent u zover?',
    maxAttemptsReached: 'De validatie van deze bankrekening is uitgeschakeld na te veel onjuiste pogingen.',
    secureYourAccount: 'Beveilig uw account',
    validateButtonText: 'Valideren',
    validateYourBankAccount: 'Valideer uw bankrekening',
    validationInputLabel: 'Transactie',
} satisfies TranslationTable['connectBankAccountStep'];
