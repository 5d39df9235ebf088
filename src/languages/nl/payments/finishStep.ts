/*
 * Closes the bank account setup in Dutch, thanking the user and pointing to chat for questions.
 * The texts weTake and secure equal enable2FAText and secureYourAccount in connectBankAccountStep.
 */
import type {TranslationTable} from '@src/languages/types';

export const finishStep = {
    enable2FA: 'Schakel twee-factor-authenticatie (2FA) in om fraude te voorkomen',
    iHaveA: 'Ik heb een vraag',
    letsFinish: 'Laten we het afronden in de chat!',
    secure: 'Beveilig uw account',
    thanksFor:
        'Bedankt voor deze gegevens. Een vaste supportmedewerker gaat ze nu controleren. We laten het weten als we nog iets van u nodig hebben. Intussen kunt u met vragen altijd bij ons terecht.',
    weTake: 'We nemen uw beveiliging serieus. Stel nu 2FA in om uw account extra te beschermen.',
} satisfies TranslationTable['finishStep'];
