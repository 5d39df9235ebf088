/*
 * Words the personal details step in Dutch, with questions, field labels and reassurance about
 * credit checks. byAddingThisBankAccount ends on an open verb, so the accepted documents must
 * follow it on screen.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Three questions exist under two keys with equal text: enterTheLast4 and whatsYourSSN,
 * enterYourAddress and whatsYourAddress, enterYourDateOfBirth and whatsYourDOB. Edit both keys of
 * a pair to keep the wording the same.
 */
export const personalInfoStep = {
    address: 'Adres',
    byAddingThisBankAccount: 'Door deze bankrekening toe te voegen, bevestig je dat je hebt gelezen, begrepen en accepteert',
    dontWorry: 'Geen zorgen, we doen geen persoonlijke kredietcontroles!',
    enterTheLast4: 'Wat zijn de laatste vier cijfers van je Social Security Number (SSN)?',
    enterYourAddress: 'Wat is je adres?',
    enterYourDateOfBirth: 'Wat is je geboortedatum?',
    enterYourLegalFirstAndLast: 'Wat is je wettelijke naam?',
    last4SSN: 'Laatste 4 van SSN',
    legalFirstName: 'Wettelijke voornaam',
    legalLastName: 'Wettelijke achternaam',
    legalName: 'Wettelijke naam',
    letsDoubleCheck: 'Laten we controleren of alles klopt.',
    noPersonalChecks: 'Geen zorgen, we doen hier geen persoonlijke kredietcontroles!',
    personalInfo: 'Persoonlijke gegevens',
    weNeedThisToVerify: 'Dit hebben we nodig om je portemonnee te verifiëren.',
    whatsYourAddress: 'Wat is je adres?',
    whatsYourDOB: 'Wat is je geboortedatum?',
    whatsYourLegalName: 'Wat is uw wettelijke naam?',
    whatsYourPhoneNumber: 'Wat is je telefoonnummer?',
    whatsYourSSN: 'Wat zijn de laatste vier cijfers van je Social Security Number (SSN)?',
} satisfies TranslationTable['personalInfoStep'];
