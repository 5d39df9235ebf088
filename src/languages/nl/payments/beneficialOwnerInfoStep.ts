/*
 * Words the questions about the owners of a company in Dutch, followed by the labels for an
 * owner's name, birth date, address and last four SSN digits. Three questions are functions that
 * insert the company name.
 */
import type {TranslationTable} from '@src/languages/types';

export const beneficialOwnerInfoStep = {
    address: 'Adres',
    // Asks for further owners. The 25% threshold is literal text here, in the two questions below
    // and in the regulation sentence, so a change of threshold touches four strings.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Zijn er meer personen die 25% of meer van ${companyName} bezitten?`,
    byAddingThisBankAccount: 'Door deze bankrekening toe te voegen, bevestig je dat je hebt gelezen, begrepen en accepteert',
    companyOwner: 'Bedrijfseigenaar',
    // With companyName 'Test BV' this gives 'Bezitten er individuen 25% of meer van Test BV?'.
    doAnyIndividualOwn25percent: ({companyName}) => `Bezitten er individuen 25% of meer van ${companyName}?`,
    // Puts the same question to the user personally.
    doYouOwn25percent: ({companyName}) => `Bent u eigenaar van 25% of meer van ${companyName}?`,
    dontWorry: 'Geen zorgen, we doen geen persoonlijke kredietcontroles!',
    enterLegalFirstAndLastName: 'Wat is de wettelijke naam van de eigenaar?',
    enterTheDateOfBirthOfTheOwner: 'Wat is de geboortedatum van de eigenaar?',
    enterTheLast4: 'Wat zijn de laatste 4 cijfers van het Social Security Number van de eigenaar?',
    enterTheOwnersAddress: 'Wat is het adres van de eigenaar?',
    last4SSN: 'Laatste 4 van SSN',
    legalFirstName: 'Wettelijke voornaam',
    legalLastName: 'Wettelijke achternaam',
    legalName: 'Wettelijke naam',
    letsDoubleCheck: 'Laten we controleren of alles klopt.',
    owners: 'Eigenaren',
    regulationRequiresUsToVerifyTheIdentity:
        'Regelgeving vereist dat we de identiteit verifiëren van elke persoon die meer dan 25% van het bedrijf bezit.',
} satisfies TranslationTable['beneficialOwnerInfoStep'];
