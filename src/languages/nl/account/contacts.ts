/*
 * Dutch texts for adding, verifying, removing and choosing the default among a member's contact
 * methods. The views read the plain strings directly and call the two functions with the address
 * or number to show. Failure messages are grouped in an object of their own, with keys that tell
 * apart the failed action or the invalid input.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const contacts = {
    contactMethods: 'Contactmethoden',
    // contactMethod is where the code was sent, so pass the method being verified, which need not
    // be the default one.
    enterMagicCode: ({contactMethod}) =>
        `Voer de magische code in die naar ${contactMethod} is gestuurd. Het zou binnen een minuut of twee moeten aankomen.`,
    failedNewContact: 'Deze contactmethode kon niet worden toegevoegd.',
    featureRequiresValidate: 'Voor deze functie moet je je account valideren.',
    genericFailureMessages: {
        addContactMethod: 'Deze contactmethode kon niet worden toegevoegd. Vraag Valetor om hulp.',
        contactMethodRequired: 'Contactmethode is verplicht',
        deleteContactMethod: 'De contactmethode kon niet worden verwijderd. Vraag Valetor om hulp.',
        enteredMethodIsAlreadySubmitted: 'Deze contactmethode bestaat al',
        invalidContactMethod: 'Ongeldige contactmethode',
        passwordRequired: 'wachtwoord vereist.',
        requestContactMethodValidateCode: 'Er kon geen nieuwe magische code worden verzonden. Wacht even en probeer het opnieuw.',
        setDefaultContactMethod: 'De nieuwe standaard contactmethode kon niet worden ingesteld. Vraag Valetor om hulp.',
        validateSecondaryLogin: 'Onjuiste of ongeldige magische code. Probeer het opnieuw of vraag een nieuwe code aan.',
    },
    getInTouch: 'Als we je moeten bereiken, gebruiken we deze contactmethode.',
    goBackContactMethods: 'Terug naar contactmethoden',
    // Needs a renderer that knows the copy-text tag; shown as plain text, the tag itself would be
    // visible. The address goes into a double-quoted attribute, so it must not contain a double
    // quote. The short code comes from a shared module, so a change there reaches this sentence.
    helpText: ({email}) =>
        `Voeg meer manieren toe om bonnen in te sturen. Stuur ze door naar <copy-text text="${email}"/> of sms ze naar ${RECEIPT_SHORT_CODE} (alleen Amerikaanse nummers).`,
    newContactMethod: 'Nieuwe contactmethode',
    pleaseVerify: 'Verifieer alstublieft deze contactmethode',
    removeAreYouSure: 'Weet je zeker dat je deze contactmethode wilt verwijderen? Dit kan niet ongedaan worden gemaakt.',
    removeContactMethod: 'Contactmethode verwijderen',
    setAsDefault: 'Instellen als standaard',
    validateAccount: 'Valideer uw account',
    yourDefaultContactMethod:
        'Dit is uw huidige standaard contactmethode. Om deze te verwijderen, kiest u eerst een andere contactmethode en klikt u op “Instellen als standaard”.',
} satisfies TranslationTable['contacts'];
