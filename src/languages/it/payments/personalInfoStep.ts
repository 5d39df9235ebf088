/*
 * Supplies the Italian questions, field labels and reassurances for collecting a person's legal
 * name, address, date of birth, phone number and last four SSN digits.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Several questions exist under two keys with the same Italian text, such as enterYourAddress and
 * whatsYourAddress, so a change of wording has to be made in both to stay consistent.
 * byAddingThisBankAccount ends at "accettato" and needs the accepted terms placed after it.
 */
export const personalInfoStep = {
    address: 'Indirizzo',
    byAddingThisBankAccount: 'Aggiungendo questo conto bancario, confermi di aver letto, compreso e accettato',
    dontWorry: 'Non preoccuparti, non facciamo verifiche sul credito personale!',
    enterTheLast4: 'Quali sono le ultime quattro cifre del tuo numero di previdenza sociale (SSN)?',
    enterYourAddress: 'Qual è il tuo indirizzo?',
    enterYourDateOfBirth: 'Qual è la tua data di nascita?',
    enterYourLegalFirstAndLast: 'Quali sono il tuo nome e cognome anagrafici?',
    last4SSN: 'Ultime 4 cifre del SSN',
    legalFirstName: 'Nome anagrafico',
    legalLastName: 'Cognome anagrafico',
    legalName: 'Nome e cognome anagrafici',
    letsDoubleCheck: 'Ricontrolliamo che sia tutto corretto.',
    noPersonalChecks: 'Non preoccuparti, nessuna verifica sul credito personale!',
    personalInfo: 'Dati personali',
    weNeedThisToVerify: 'Ci serve per verificare il tuo portafoglio.',
    whatsYourAddress: 'Qual è il tuo indirizzo?',
    whatsYourDOB: 'Qual è la tua data di nascita?',
    whatsYourLegalName: 'Quali sono il tuo nome e cognome anagrafici?',
    whatsYourPhoneNumber: 'Qual è il tuo numero di telefono?',
    whatsYourSSN: 'Quali sono le ultime quattro cifre del tuo numero di previdenza sociale (SSN)?',
} satisfies TranslationTable['personalInfoStep'];
