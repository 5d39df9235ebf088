/*
 * Contains the Italian labels, hints and error messages for editing a workspace's name,
 * description, address, avatar and default currency.
 */
import type {TranslationTable} from '@src/languages/types';

export const editor = {
    addressContext:
        'Per abilitare Tallivo Travel serve un indirizzo dello spazio di lavoro. Inserisci un indirizzo associato alla tua azienda.',
    avatarUploadFailureMessage: "Si è verificato un errore durante il caricamento dell'avatar. Riprova.",
    // Explains why the currency field is locked: the workspace is tied to a bank account. The
    // currency follows "in", so a code fits as it is: "EUR" gives "un conto bancario in EUR".
    currencyInputDisabledText: ({currency}) =>
        `La valuta predefinita non può essere modificata perché questo spazio di lavoro è collegato a un conto bancario in ${currency}.`,
    currencyInputHelpText: 'Tutte le spese di questo spazio di lavoro verranno convertite in questa valuta.',
    currencyInputLabel: 'Valuta predefinita',
    descriptionInputLabel: 'Descrizione',
    genericFailureMessage: "Si è verificato un errore durante l'aggiornamento dello spazio di lavoro. Riprova.",
    initialValueInputLabel: 'Valore iniziale',
    nameInputHelpText: 'È il nome che vedrai nel tuo spazio di lavoro.',
    nameInputLabel: 'Nome',
    nameIsRequiredError: 'Devi dare un nome al tuo spazio di lavoro',
    policy: 'Politica di spesa',
    save: 'Salva',
    typeInputLabel: 'Tipo',
} satisfies TranslationTable['workspace']['editor'];
