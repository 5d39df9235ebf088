/*
 * Supplies the Dutch messages for rule violations on an expense, and the prompts for choosing
 * which values to keep among duplicates. Many functions accept a call without arguments and then
 * give a more general sentence, because the details of a violation may be absent. Optional parts
 * bring their own space, which keeps the spacing right whether they appear or not. The longest
 * choice is in rter, where the order of the checks decides which message wins.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup possibly undefined, which forces prohibitedExpense to handle types that
 * have no Dutch name here.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    gambling: 'gokken',
    tobacco: 'tabak',
    adultEntertainment: 'entertainment voor volwassenen',
    hotelIncidentals: 'bijkomende hotelkosten',
};

export const violations = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>Bon in afwachting door een verbroken bankverbinding. Los dit op in <a href="${workspaceCompanyCardRoute}">Bedrijfskaarten</a>.</muted-text-label>`,
    allTagLevelsRequired: 'Alle tags vereist',
    autoReportedRejectedExpense: 'Deze uitgave is afgewezen.',
    billableExpense: 'Factureerbaar niet langer geldig',
    brokenConnection530Error: 'Bon in afwachting door een verbroken bankverbinding',
    // A limit of "€75" gives "Bon vereist boven €75"; without one only "Bon vereist" remains.
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Bon vereist${formattedLimit ? ` boven ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'Categorie niet langer geldig',
    categoryToKeep: 'Kies welke categorie je wilt behouden',
    confirmDetails: 'Bevestig de gegevens die je behoudt',
    confirmDuplicatesInfo: 'De duplicaten die je niet behoudt, gaan in de wacht tot de indiener ze verwijdert.',
    conversionSurcharge: ({surcharge}) => `Toegepaste ${surcharge}% conversietoeslag`,
    // Passes the message through unchanged, so no Dutch wording is added to it here.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: 'Tarief niet geldig voor deze werkruimte',
    descriptionToKeep: 'Kies welke beschrijving je wilt behouden',
    duplicatedTransaction: 'Mogelijk duplicaat',
    fieldRequired: 'Rapportvelden zijn vereist',
    futureDate: 'Datum in de toekomst niet toegestaan',
    hold: 'Deze uitgave is in de wacht gezet',
    invoiceMarkup: ({invoiceMarkup}) => `Opgehoogd met ${invoiceMarkup}%`,
    isTransactionBillable: 'Kies of de transactie factureerbaar is',
    isTransactionReimbursable: 'Kies of de transactie vergoedbaar is',
    keepThisOne: 'Deze behouden',
    markAsCashToIgnore: 'Markeer als contant om dit te negeren en om betaling te vragen.',
    maxAge: ({maxAge}) => `Datum ouder dan ${maxAge} dagen`,
    memberBrokenConnectionError:
        'Bon in afwachting door een verbroken bankverbinding. Vraag een beheerder van de werkruimte dit op te lossen.',
    merchantToKeep: 'Kies welke handelaar je wilt behouden',
    missingCategory: 'Categorie ontbreekt',
    missingComment: 'Beschrijving vereist voor de geselecteerde categorie',
    // An empty tagName also falls back to "Tag", because || treats it like a missing one.
    missingTag: ({tagName} = {}) => `${tagName || 'Tag'} ontbreekt`,
    // Any type other than distance or card, including none, is worded as a difference from the
    // scanned receipt. A variance of 12 gives "Bedrag 12% groter dan gescande bon"; a variance of
    // 0 or a missing one leaves the percentage out.
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return 'Bedrag verschilt van berekende afstand';
            case 'card':
                return 'Bedrag groter dan kaarttransactie';
            default:
                return `Bedrag ${displayPercentVariance ? `${displayPercentVariance}% ` : ''}groter dan gescande bon`;
        }
    },
    modifiedDate: 'Datum verschilt van gescande bon',
    nonTallivoworksExpense: 'Niet-Tallivoworks uitgave',
    none: 'Geen',
    overAutoApprovalLimit: ({formattedLimit}) => `Uitgave boven de limiet van ${formattedLimit} voor automatische goedkeuring`,
    overCategoryLimit: ({formattedLimit}) => `Bedrag boven ${formattedLimit}/persoon categorielimiet`,
    overCategoryTotal: ({formattedLimit}) => `Categorietotaal boven ${formattedLimit} in dit rapport`,
    overLimit: ({formattedLimit}) => `Bedrag boven ${formattedLimit}/persoon limiet`,
    overLimitAttendee: ({formattedLimit}) => `Bedrag boven ${formattedLimit}/persoon limiet`,
    overTripLimit: ({formattedLimit}) => `Bedrag boven ${formattedLimit}/ritlimiet`,
    perDayLimit: ({formattedLimit}) => `Bedrag boven de dagelijkse ${formattedLimit}/persoon categoriegrens`,
    // Accepts one type, a list or nothing. The value is wrapped in an array and flattened one
    // level, so "gambling" and ["gambling"] both give "Verboden uitgave: gokken".
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        const types = [prohibitedExpenseTypes ?? []].flat();
        // A type without a Dutch name is shown as received, so it stays visible instead of
        // dropping out of the list.
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        return `Verboden uitgave:${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: 'Mogelijk met AI gemaakt ontvangstbewijs',
    receiptNotScanwisened: 'Bon en gegevens van de uitgave handmatig toegevoegd.',
    // The limit decides first and the category only refines the wording. With "€75" and a category
    // the result is "Bon vereist boven de categorielimiet van €75"; with a category alone it tells
    // that the category limit was exceeded, without an amount.
    receiptRequired: ({formattedLimit, category} = {}) => {
        if (formattedLimit) {
            return `Bon vereist boven ${category ? 'de categorielimiet van ' : ''}${formattedLimit}`;
        }
        return category ? 'Bon vereist bij overschrijding van categorielimiet' : 'Bon vereist';
    },
    resolvedDuplicates: 'heeft het duplicaat opgelost',
    reviewDuplicatesInfo: 'Deze uitgave lijkt sterk op een andere. Controleer de duplicaten om door te gaan.',
    reviewRequired: 'Controle vereist',
    // The checks run from most to least specific and the first match returns. Moving one changes
    // which message is shown when several conditions hold.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Comes before the general check, so this type keeps its own text even when
        // brokenBankConnection is also true. It is the same for admins and members.
        if (rterType === 'brokenCardConnection530') {
            return 'Kan bon niet automatisch koppelen vanwege verbroken bankverbinding.';
        }
        // Either the flag or the type is enough. Only an admin gets the reconnect link, so
        // companyCardPageURL matters in that case alone.
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `Bankverbinding verbroken. <a href="${companyCardPageURL}">Opnieuw verbinden om bon te koppelen</a>`
                : 'Bankverbinding verbroken. Vraag een beheerder om opnieuw te verbinden om de bon te koppelen.';
        }
        // Past seven days there is no message at all, so callers must cope with an empty string. A
        // broken connection was handled above and is still reported for older transactions.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // Reached only with a working connection and a transaction that is not marked as older
        // than seven days. member is used in the admin text alone.
        return isAdmin
            ? `Vraag ${member} om het als contant te markeren of wacht 7 dagen en probeer het opnieuw.`
            : 'In afwachting van samenvoeging met kaarttransactie.';
    },
    // Leaving out canEdit counts as true, so the advice to enter the details by hand disappears
    // only when canEdit is passed as false.
    scanwiseFailed: ({canEdit = true} = {}) => `Bonnetjes scannen mislukt.${canEdit ? ' Voer gegevens handmatig in.' : ''}`,
    someTagLevelsRequired: ({tagName} = {}) => `${tagName || 'Tag'} ontbreekt`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName || 'Tag'} niet langer geldig`,
    tagToKeep: 'Kies welke tag je wilt behouden',
    taxAmountChanged: 'Belastingbedrag is gewijzigd',
    taxCodeToKeep: 'Kies welke belastingcode je wilt behouden',
    // Falls back to the general word "Belasting" when taxName is empty or missing.
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || 'Belasting'} niet langer geldig`,
    taxRateChanged: 'Belastingtarief is gewijzigd',
    taxRequired: 'Belastingtarief ontbreekt',
} satisfies TranslationTable['violations'];
