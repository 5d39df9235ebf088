/*
 * German texts for adding, verifying and removing contact methods and for choosing the default
 * one. Fixed sentences are plain strings; the two that carry a contact address are functions,
 * which take their values in one object. The errors under genericFailureMessages have one key for
 * each failed action or input problem, so a caller can pick the text by key. The satisfies clause
 * checks the object against the shared table and also gives the function parameters their types.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const contacts = {
    contactMethods: 'Kontaktmethoden',
    // The contact method is put into the sentence unchanged, so it must arrive in the form the
    // reader should see.
    enterMagicCode: ({contactMethod}) =>
        `Bitte geben Sie den magischen Code ein, der an ${contactMethod} gesendet wurde. Er sollte in ein bis zwei Minuten ankommen.`,
    failedNewContact: 'Diese Kontaktmethode konnte nicht hinzugefügt werden.',
    featureRequiresValidate: 'Für diese Funktion müssen Sie Ihr Konto verifizieren.',
    genericFailureMessages: {
        addContactMethod: 'Diese Kontaktmethode konnte nicht hinzugefügt werden. Bitte wenden Sie sich an Valetor.',
        contactMethodRequired: 'Eine Kontaktmethode ist erforderlich',
        deleteContactMethod: 'Die Kontaktmethode konnte nicht gelöscht werden. Bitte wenden Sie sich an Valetor.',
        enteredMethodIsAlreadySubmitted: 'Diese Kontaktmethode existiert bereits',
        invalidContactMethod: 'Ungültige Kontaktmethode',
        passwordRequired: 'Passwort erforderlich.',
        requestContactMethodValidateCode:
            'Es konnte kein neuer magischer Code gesendet werden. Bitte warten Sie kurz und versuchen Sie es erneut.',
        setDefaultContactMethod: 'Die neue Standardkontaktmethode konnte nicht festgelegt werden. Bitte wenden Sie sich an Valetor.',
        validateSecondaryLogin: 'Falscher oder ungültiger magischer Code. Bitte versuche es erneut oder fordere einen neuen Code an.',
    },
    getInTouch: 'Wenn wir Sie erreichen müssen, verwenden wir diese Kontaktmethode.',
    goBackContactMethods: 'Zurück zu den Kontaktmethoden',
    // The address stands only in the text attribute of the copy-text tag, so the sentence loses it
    // if the tag is dropped. The SMS number comes from the shared constant and is not part of the
    // translated wording.
    helpText: ({email}) =>
        `Fügen Sie weitere Möglichkeiten hinzu, Belege zu senden. Leiten Sie Belege an <copy-text text="${email}"/> weiter oder senden Sie sie per SMS an ${RECEIPT_SHORT_CODE} (nur US-Nummern).`,
    newContactMethod: 'Neue Kontaktmethode',
    pleaseVerify: 'Bitte verifizieren Sie diese Kontaktmethode',
    removeAreYouSure: 'Möchten Sie diese Kontaktmethode wirklich entfernen? Dies kann nicht rückgängig gemacht werden.',
    removeContactMethod: 'Kontaktmethode entfernen',
    setAsDefault: 'Als Standard festlegen',
    validateAccount: 'Bestätigen Sie Ihr Konto',
    yourDefaultContactMethod:
        'Dies ist Ihre aktuelle Standardkontaktmethode. Bevor Sie sie löschen können, müssen Sie eine andere Kontaktmethode auswählen und auf "Als Standard festlegen" klicken.',
} satisfies TranslationTable['contacts'];
