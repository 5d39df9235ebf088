/*
 * Italian texts for declaring who owns a company: ownership questions, then the owner's name,
 * birth date, address and last four SSN digits, then a check. The three ownership questions are
 * functions because they name the company.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * byAddingThisBankAccount stops after "accettato", so it needs text placed after it to complete
 * the sentence.
 */
export const beneficialOwnerInfoStep = {
    address: 'Indirizzo',
    // Asks about further owners, while the next two questions ask about anyone and about the user.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `Ci sono altre persone che possiedono il 25% o più di ${companyName}?`,
    byAddingThisBankAccount: 'Aggiungendo questo conto bancario, confermi di aver letto, compreso e accettato',
    companyOwner: "Titolare dell'azienda",
    doAnyIndividualOwn25percent: ({companyName}) => `Qualcuno possiede il 25% o più di ${companyName}?`,
    // companyName "Rossi Srl" gives "Possiedi il 25% o più di Rossi Srl?".
    doYouOwn25percent: ({companyName}) => `Possiedi il 25% o più di ${companyName}?`,
    dontWorry: 'Non preoccuparti, non facciamo verifiche sul credito personale!',
    enterLegalFirstAndLastName: 'Quali sono il nome e il cognome del titolare?',
    enterTheDateOfBirthOfTheOwner: 'Qual è la data di nascita del titolare?',
    enterTheLast4: 'Quali sono le ultime 4 cifre del numero di previdenza sociale (SSN) del titolare?',
    enterTheOwnersAddress: "Qual è l'indirizzo del titolare?",
    last4SSN: 'Ultime 4 cifre del SSN',
    legalFirstName: 'Nome anagrafico',
    legalLastName: 'Cognome anagrafico',
    legalName: 'Nome e cognome anagrafici',
    letsDoubleCheck: 'Ricontrolliamo che sia tutto corretto.',
    owners: 'Titolari',
    regulationRequiresUsToVerifyTheIdentity:
        "La normativa ci impone di verificare l'identità di chiunque possieda più del 25% dell'azienda.",
} satisfies TranslationTable['beneficialOwnerInfoStep'];
