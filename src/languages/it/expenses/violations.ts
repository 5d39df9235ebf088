/*
 * Builds the Italian texts for expense rule violations and for the choices offered when resolving
 * duplicates. Simple cases are fixed strings, while functions insert limits, names or percentages
 * and choose between variants. Several functions default their whole argument to an empty object,
 * so they still give a usable general text when no details are supplied. Nothing is calculated
 * here: limits arrive already formatted and percentages are printed as given.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Maps prohibited expense types to Italian. Partial makes the lookup possibly undefined, so
 * prohibitedExpense has to provide a fallback.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    adultEntertainment: 'intrattenimento per adulti',
    alcohol: 'alcol',
    gambling: "gioco d'azzardo",
    hotelIncidentals: "spese accessorie dell'hotel",
    tobacco: 'tabacco',
};

export const violations = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>Ricevuta in sospeso a causa di una connessione bancaria interrotta. Risolvi il problema in <a href="${workspaceCompanyCardRoute}">Carte aziendali</a>.</muted-text-label>`,
    allTagLevelsRequired: 'Tutti i tag sono obbligatori',
    autoReportedRejectedExpense: 'Questa spesa è stata rifiutata.',
    billableExpense: 'Fatturabile non più valido',
    brokenConnection530Error: 'Ricevuta in sospeso a causa di una connessione bancaria interrotta',
    // With a limit of "€25" this gives "Ricevuta obbligatoria oltre €25"; without one it ends
    // after "obbligatoria".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Ricevuta obbligatoria${formattedLimit ? ` oltre ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'Categoria non più valida',
    categoryToKeep: 'Scegli quale categoria mantenere',
    confirmDetails: 'Conferma i dettagli da mantenere',
    confirmDuplicatesInfo: 'I duplicati che non mantieni resteranno in sospeso, così chi li ha inviati potrà eliminarli.',
    conversionSurcharge: ({surcharge}) => `Applicata una maggiorazione di conversione del ${surcharge}%`,
    // Passes the message through untranslated, so it appears in whatever language it was written
    // in.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: 'Tariffa non valida per questo spazio di lavoro',
    descriptionToKeep: 'Scegli quale descrizione mantenere',
    duplicatedTransaction: 'Possibile duplicato',
    fieldRequired: 'I campi del report sono obbligatori',
    futureDate: 'Data futura non consentita',
    hold: 'Questa spesa è stata messa in sospeso',
    invoiceMarkup: ({invoiceMarkup}) => `Maggiorato del ${invoiceMarkup}%`,
    isTransactionBillable: 'Scegli se la transazione è fatturabile',
    isTransactionReimbursable: 'Scegli se la transazione è rimborsabile',
    keepThisOne: 'Mantieni questa',
    markAsCashToIgnore: 'Segna come contante per ignorare e richiedere il pagamento.',
    maxAge: ({maxAge}) => `Data più vecchia di ${maxAge} giorni`,
    memberBrokenConnectionError:
        'Ricevuta in sospeso a causa di una connessione bancaria interrotta. Si prega di chiedere a un amministratore dello spazio di lavoro di risolvere.',
    merchantToKeep: 'Scegli quale esercente mantenere',
    missingCategory: 'Categoria mancante',
    missingComment: 'Descrizione obbligatoria per la categoria selezionata',
    // Uses || so that an empty tag name also falls back to "il tag", in lower case because it
    // falls mid-sentence.
    missingTag: ({tagName} = {}) => `Manca ${tagName || 'il tag'}`,
    // The percentage is used only in the default case, where 12 gives "Importo 12% superiore alla
    // ricevuta scansionata"; zero or a missing value leaves the number out.
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return "L'importo differisce dalla distanza calcolata";
            case 'card':
                return 'Importo superiore alla transazione con carta';
            default:
                return `Importo ${displayPercentVariance ? `${displayPercentVariance}% ` : ''}superiore alla ricevuta scansionata`;
        }
    },
    modifiedDate: 'La data differisce dalla ricevuta scansionata',
    nonTallivoworksExpense: 'Spesa non-Tallivoworks',
    none: 'Nessuno',
    overAutoApprovalLimit: ({formattedLimit}) => `La spesa supera il limite di approvazione automatica di ${formattedLimit}`,
    overCategoryLimit: ({formattedLimit}) => `Importo superiore al limite di categoria di ${formattedLimit}/persona`,
    overCategoryTotal: ({formattedLimit}) => `Totale della categoria oltre ${formattedLimit} in questo report`,
    overLimit: ({formattedLimit}) => `Importo oltre il limite di ${formattedLimit}/persona`,
    overLimitAttendee: ({formattedLimit}) => `Importo oltre il limite di ${formattedLimit}/persona`,
    overTripLimit: ({formattedLimit}) => `Importo superiore al limite di ${formattedLimit}/viaggio`,
    perDayLimit: ({formattedLimit}) => `Importo oltre il limite giornaliero ${formattedLimit}/persona per categoria`,
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        // Accepts one type, a list or nothing: wrapping and then flattening turns "alcohol" into a
        // list of one, leaves a list as it was and turns undefined into an empty list.
        const types = [prohibitedExpenseTypes ?? []].flat();
        // A type without a translation is shown by its raw key, so it is not lost from the list:
        // "alcohol" and "tobacco" give "alcol, tabacco".
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        return `Spesa vietata:${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: "Ricevuta forse generata dall'IA",
    receiptNotScanwisened: 'Ricevuta e dettagli della spesa aggiunti manualmente.',
    // A limit takes priority over the category. With "€75" and a category the text is "Ricevuta
    // obbligatoria oltre il limite di categoria di €75"; with neither it is just "Ricevuta
    // richiesta".
    receiptRequired: ({formattedLimit, category} = {}) => {
        if (formattedLimit) {
            return `Ricevuta obbligatoria oltre ${category ? 'il limite di categoria di ' : ''}${formattedLimit}`;
        }
        return category ? 'Ricevuta richiesta oltre il limite di categoria' : 'Ricevuta richiesta';
    },
    resolvedDuplicates: 'ha risolto il duplicato',
    reviewDuplicatesInfo: "Questa spesa ha dettagli simili a un'altra. Rivedi i duplicati per continuare.",
    reviewRequired: 'Revisione necessaria',
    // Picks the text for a receipt not yet matched to a card transaction. The checks run from most
    // to least specific, and the first that applies wins.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Must come before the general broken connection check, otherwise a true
        // brokenBankConnection would give this case the reconnect wording.
        if (rterType === 'brokenCardConnection530') {
            return 'Impossibile associare automaticamente la ricevuta a causa di una connessione bancaria interrotta.';
        }
        // Admins get a link to reconnect, while others are told to ask an admin, so
        // companyCardPageURL matters only for admins.
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `Connessione bancaria interrotta. <a href="${companyCardPageURL}">Riconnetti per abbinarla alla ricevuta</a>`
                : 'Connessione bancaria interrotta. Chiedi a un amministratore di riconnetterla per abbinare la ricevuta.';
        }
        // Comes after the connection checks, so an old transaction still reports a broken
        // connection; otherwise there is nothing left to wait for and the text is empty.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        return isAdmin
            ? `Chiedi a ${member} di contrassegnarlo come contante o attendi 7 giorni e riprova`
            : 'In attesa di unione con la transazione della carta.';
    },
    // canEdit defaults to true, so the advice to enter the details by hand disappears only when
    // the caller turns it off.
    scanwiseFailed: ({canEdit = true} = {}) => `Scansione della ricevuta fallita.${canEdit ? ' Inserisci i dettagli manualmente.' : ''}`,
    someTagLevelsRequired: ({tagName} = {}) => `Manca ${tagName || 'il tag'}`,
    // The fallback is capitalised because it opens the sentence, unlike "il tag" in missingTag.
    tagOutOfPolicy: ({tagName} = {}) => `${tagName || 'Tag'} non più valido`,
    tagToKeep: 'Scegli quale tag mantenere',
    taxAmountChanged: "L'importo della tassa è stato modificato",
    taxCodeToKeep: 'Scegli quale codice tassa mantenere',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || 'Tassa'} non più valido`,
    taxRateChanged: "L'aliquota è stata modificata",
    taxRequired: 'Aliquota mancante',
} satisfies TranslationTable['violations'];
