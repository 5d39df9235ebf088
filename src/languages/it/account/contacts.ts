/*
 * Gives the Italian texts for adding, verifying, removing and choosing contact methods. Most
 * entries are plain strings, while two are functions that have to be called with a contact method
 * or an email. Failure texts sit in a nested group, so they are read one level deeper than the
 * rest. The SMS number comes from a shared module, so a change there reaches this text without an
 * edit here.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * satisfies checks the object against its table section but keeps the inferred type, and it also
 * gives the unannotated function parameters their types.
 */
export const contacts = {
    contactMethods: 'Metodi di contatto',
    enterMagicCode: ({contactMethod}) => `Inserisci il codice magico inviato a ${contactMethod}. Dovrebbe arrivare tra un minuto o due.`,
    failedNewContact: 'Impossibile aggiungere questo metodo di contatto.',
    featureRequiresValidate: 'Per usare questa funzionalità devi convalidare il tuo account.',
    genericFailureMessages: {
        addContactMethod: 'Impossibile aggiungere questo metodo di contatto. Chiedi aiuto a Valetor.',
        contactMethodRequired: 'Il metodo di contatto è obbligatorio',
        deleteContactMethod: 'Impossibile eliminare il metodo di contatto. Chiedi aiuto a Valetor.',
        enteredMethodIsAlreadySubmitted: 'Questo metodo di contatto esiste già',
        invalidContactMethod: 'Metodo di contatto non valido',
        passwordRequired: 'password obbligatoria.',
        requestContactMethodValidateCode: "Impossibile inviare un nuovo codice magico. Attendi un po' e riprova.",
        setDefaultContactMethod: 'Impossibile impostare un nuovo metodo di contatto predefinito. Chiedi aiuto a Valetor.',
        validateSecondaryLogin: 'Codice magico errato o non valido. Riprova o richiedi un nuovo codice.',
    },
    getInTouch: 'Useremo questo metodo ogni volta che dovremo contattarti.',
    goBackContactMethods: 'Torna ai metodi di contatto',
    // The email goes into an attribute of a custom copy tag, so the result is markup and not plain
    // text.
    helpText: ({email}) =>
        `Aggiungi più modi per inviare le ricevute. Inoltrale a <copy-text text="${email}"/> o inviale via SMS al ${RECEIPT_SHORT_CODE} (solo numeri USA).`,
    newContactMethod: 'Nuovo metodo di contatto',
    pleaseVerify: 'Verifica questo metodo di contatto',
    removeAreYouSure: "Sei sicuro di voler rimuovere questo metodo di contatto? L'azione non può essere annullata.",
    removeContactMethod: 'Rimuovi metodo di contatto',
    setAsDefault: 'Imposta come predefinito',
    validateAccount: 'Convalida il tuo account',
    yourDefaultContactMethod:
        'Questo è il tuo metodo di contatto predefinito. Per eliminarlo devi prima sceglierne un altro e fare clic su “Imposta come predefinito”.',
} satisfies TranslationTable['contacts'];
