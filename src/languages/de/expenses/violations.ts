/*
 * Provides the German texts for problems found on an expense, such as missing receipts, exceeded
 * limits or broken bank connections. Fixed problems are plain strings, while the functions shape a
 * sentence around the details they receive. Several of them accept no argument at all and then
 * fall back to a general wording, so a violation without details still produces readable text.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Maps expense type keys to German names. It is typed as partial because the keys come in as
 * arbitrary strings, so a lookup can find nothing.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    adultEntertainment: 'Erwachsenenunterhaltung',
    alcohol: 'Alkohol',
    gambling: 'Glücksspiel',
    hotelIncidentals: 'Hotelnebenkosten',
    tobacco: 'Tabak',
};

export const violations = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>Beleg ausstehend aufgrund einer unterbrochenen Bankverbindung. Bitte beheben Sie dies unter <a href="${workspaceCompanyCardRoute}">Unternehmenskarten</a>.</muted-text-label>`,
    allTagLevelsRequired: 'Alle Tags erforderlich',
    autoReportedRejectedExpense: 'Diese Ausgabe wurde abgelehnt.',
    billableExpense: '"Abrechenbar" nicht mehr gültig',
    brokenConnection530Error: 'Beleg ausstehend aufgrund einer unterbrochenen Bankverbindung',
    // The limit is optional: "25 €" gives "Beleg erforderlich über 25 €", no limit gives "Beleg
    // erforderlich".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Beleg erforderlich${formattedLimit ? ` über ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'Kategorie nicht mehr gültig',
    categoryToKeep: 'Wählen Sie, welche Kategorie Sie behalten möchten',
    confirmDetails: 'Bestätigen Sie die Details, die Sie behalten',
    confirmDuplicatesInfo: 'Duplikate, die Sie nicht behalten, werden zurückgehalten, damit die einreichende Person sie löschen kann.',
    conversionSurcharge: ({surcharge}) => `Angewandte ${surcharge}% Umrechnungsgebühr`,
    // Passes the rule's message through unchanged, so its language is whatever the message was
    // written in.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: 'Tarif in diesem Arbeitsbereich nicht gültig',
    descriptionToKeep: 'Wählen Sie, welche Beschreibung Sie behalten möchten',
    duplicatedTransaction: 'Duplikat',
    fieldRequired: 'Berichtsfelder sind erforderlich',
    futureDate: 'Datum in der Zukunft nicht erlaubt',
    hold: 'Diese Ausgabe wurde zurückgehalten.',
    invoiceMarkup: ({invoiceMarkup}) => `Um ${invoiceMarkup}% aufgeschlagen`,
    isTransactionBillable: 'Wählen Sie, ob die Transaktion abrechenbar ist',
    isTransactionReimbursable: 'Wählen Sie, ob die Transaktion erstattungsfähig ist',
    keepThisOne: 'Diese behalten',
    markAsCashToIgnore: 'Als Barzahlung markieren, um dies zu ignorieren und die Zahlung anzufordern.',
    maxAge: ({maxAge}) => `Datum älter als ${maxAge} Tage`,
    memberBrokenConnectionError:
        'Beleg ausstehend aufgrund einer unterbrochenen Bankverbindung. Bitte bitten Sie einen Administrator des Arbeitsbereichs, das Problem zu lösen.',
    merchantToKeep: 'Wählen Sie, welchen Händler Sie behalten möchten',
    missingCategory: 'Kategorie fehlt',
    missingComment: 'Beschreibung für die gewählte Kategorie erforderlich',
    // Using || rather than a default value also replaces an empty tag name with "Tag".
    missingTag: ({tagName} = {}) => `${tagName || 'Tag'} fehlt`,
    // The type decides the comparison that is named: calculated distance, card transaction, or
    // scanned receipt for any other or missing type.
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return 'Betrag weicht von berechneter Entfernung ab';
            case 'card':
                return 'Betrag größer als Kartentransaktion';
            default:
                // A missing percentage and 0 both give the sentence without a number; 12 gives
                // "Betrag 12% höher als der gescannte Beleg".
                return displayPercentVariance
                    ? `Betrag ${displayPercentVariance}% höher als der gescannte Beleg`
                    : 'Betrag höher als der gescannte Beleg';
        }
    },
    modifiedDate: 'Datum weicht vom gescannten Beleg ab',
    nonTallivoworksExpense: 'Nicht-Tallivoworks-Ausgabe',
    none: 'Keine',
    overAutoApprovalLimit: ({formattedLimit}) => `Ausgabe überschreitet die automatische Genehmigungsgrenze von ${formattedLimit}`,
    // The limits below differ in scope, such as per person, per trip, per day or report total.
    // formattedLimit is inserted as it is, so it must already include the currency.
    overCategoryLimit: ({formattedLimit}) => `Betrag über dem ${formattedLimit}/Personen-Kategorielimit`,
    overCategoryTotal: ({formattedLimit}) => `Kategorietotal in diesem Bericht über ${formattedLimit}`,
    overLimit: ({formattedLimit}) => `Betrag über dem Limit von ${formattedLimit}/Person`,
    overLimitAttendee: ({formattedLimit}) => `Betrag über dem Limit von ${formattedLimit}/Person`,
    overTripLimit: ({formattedLimit}) => `Betrag über ${formattedLimit}/Fahrtgrenze`,
    perDayLimit: ({formattedLimit}) => `Betrag über dem täglichen ${formattedLimit}/Personen-Kategorielimit`,
    // Lists the prohibited types after the colon, for example "Verbotene Ausgaben: Alkohol,
    // Tabak"; with no types the text ends at the colon.
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        // Wrapping and then flattening by one level accepts a single string, an array or nothing:
        // "alcohol" becomes ["alcohol"], an array keeps its entries, and undefined becomes an
        // empty list.
        const types = [prohibitedExpenseTypes ?? []].flat();
        // A type without a German name is shown under its raw key rather than being dropped.
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        return `Verbotene Ausgaben:${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: 'Möglicherweise KI-generierter Beleg',
    receiptNotScanwisened: 'Beleg und Ausgabendetails wurden manuell hinzugefügt.',
    // Combines two optional details into four wordings. The category's name is not printed; its
    // presence only switches the text to the category limit.
    receiptRequired: ({formattedLimit, category} = {}) => {
        if (formattedLimit) {
            return category
                ? `Beleg erforderlich bei Beträgen über dem Kategorielimit von ${formattedLimit}`
                : `Beleg erforderlich über ${formattedLimit}`;
        }
        return category ? 'Beleg erforderlich über dem Kategorienlimit' : 'Beleg erforderlich';
    },
    resolvedDuplicates: 'hat das Duplikat geklärt',
    reviewDuplicatesInfo: 'Diese Ausgabe ähnelt einer anderen. Bitte überprüfen Sie die Duplikate, um fortzufahren.',
    reviewRequired: 'Prüfung erforderlich',
    // Explains why a card expense has no matched receipt yet. The checks run from the most
    // specific cause to the general waiting state, and the first match wins, so their order
    // matters.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Tested before the general broken connection case, so this type keeps its own text even
        // when brokenBankConnection is also true. It is the same for admins and members.
        if (rterType === 'brokenCardConnection530') {
            return 'Kassenbon kann aufgrund einer unterbrochenen Bankverbindung nicht automatisch zugeordnet werden.';
        }
        // Either signal is enough. Only admins get the reconnect link, so companyCardPageURL
        // matters for them alone; members are told to ask an admin.
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `Bankverbindung unterbrochen. <a href="${companyCardPageURL}">Jetzt wieder verbinden, um den Beleg zuzuordnen</a>`
                : 'Bankverbindung unterbrochen. Bitte einen Admin bitten, sie wieder zu verbinden, um den Beleg zuzuordnen.';
        }
        // Past seven days the advice to wait no longer applies, so the result is an empty string,
        // which callers must expect.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // Reached when no connection problem is reported and the transaction is not flagged as
        // old. Only the admin text uses member.
        return isAdmin
            ? `Bitten Sie ${member}, die Ausgabe als Barzahlung zu markieren, oder warten Sie 7 Tage und versuchen Sie es erneut.`
            : 'Warten auf die Zusammenführung mit der Kartentransaktion.';
    },
    // Editing is assumed unless canEdit is false, which drops the request to enter the details by
    // hand.
    scanwiseFailed: ({canEdit = true} = {}) => `Beleg-Scan fehlgeschlagen.${canEdit ? ' Details manuell eingeben.' : ''}`,
    someTagLevelsRequired: ({tagName} = {}) => `${tagName || 'Tag'} fehlt`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName || 'Tag'} nicht mehr gültig`,
    tagToKeep: 'Wählen Sie, welchen Tag Sie behalten möchten',
    taxAmountChanged: 'Steuerbetrag wurde geändert',
    taxCodeToKeep: 'Wählen Sie, welchen Steuercode Sie behalten möchten',
    // Falls back to the general word "Steuer" when the tax name is missing or empty.
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || 'Steuer'} nicht mehr gültig`,
    taxRateChanged: 'Steuersatz wurde geändert',
    taxRequired: 'Steuersatz fehlt',
} satisfies TranslationTable['violations'];
