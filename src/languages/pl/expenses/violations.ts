/*
 * Turns expense violations into Polish messages. Cases without data are fixed strings, and the
 * rest are functions that fit the sentence to what they receive, several of them working even
 * without an argument. Optional parts carry their own space, so leaving one out leaves no gap.
 * modifiedAmount, receiptRequired and rter choose between whole sentences, while prohibitedExpense
 * translates codes through PROHIBITED_EXPENSES. Some results contain links and need HTML
 * rendering, and rter can return an empty string.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Typed as Partial so that a lookup may be undefined, which makes prohibitedExpense provide a
 * fallback for codes not listed here.
 */
const PROHIBITED_EXPENSES: Partial<Record<string, string>> = {
    adultEntertainment: 'rozrywka dla dorosłych',
    alcohol: 'alkohol',
    gambling: 'hazard',
    hotelIncidentals: 'wydatki hotelowe',
    tobacco: 'tytoń',
};

export const violations = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        `<muted-text-label>Paragon oczekuje z powodu zerwanego połączenia bankowego. Rozwiąż problem w <a href="${workspaceCompanyCardRoute}">Kartach firmowych</a>.</muted-text-label>`,
    allTagLevelsRequired: 'Wymagane są wszystkie tagi',
    autoReportedRejectedExpense: 'Ten wydatek został odrzucony.',
    billableExpense: 'Refakturowanie nie jest już dostępne',
    brokenConnection530Error: 'Paragon oczekuje z powodu zerwanego połączenia z bankiem',
    // A limit of "100 zł" gives "Wymagany paragon powyżej 100 zł"; without one the text stops
    // after "paragon".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Wymagany paragon${formattedLimit ? ` powyżej ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'Kategoria nie jest już ważna',
    categoryToKeep: 'Wybierz, którą kategorię zachować',
    confirmDetails: 'Potwierdź dane, które zachowujesz',
    confirmDuplicatesInfo: 'Pozostałe duplikaty zostaną wstrzymane, aby osoba przesyłająca mogła je usunąć.',
    // The percent sign is added here, so surcharge must come without it; invoiceMarkup follows the
    // same rule.
    conversionSurcharge: ({surcharge}) => `Zastosowano ${surcharge}% opłatę za przeliczenie`,
    // The message is returned as received, in whatever language it was written.
    customRules: ({message}) => message,
    customUnitOutOfPolicy: 'Stawka nie obowiązuje w tej przestrzeni roboczej',
    descriptionToKeep: 'Wybierz, który opis zachować',
    duplicatedTransaction: 'Duplikat',
    fieldRequired: 'Pola raportu są wymagane',
    futureDate: 'Data w przyszłości jest niedozwolona',
    hold: 'Ten wydatek został wstrzymany',
    invoiceMarkup: ({invoiceMarkup}) => `Zwiększono o ${invoiceMarkup}%`,
    isTransactionBillable: 'Wybierz, czy transakcja jest do refaktury',
    isTransactionReimbursable: 'Wybierz, czy transakcja podlega zwrotowi',
    keepThisOne: 'Zachowaj ten',
    markAsCashToIgnore: 'Oznacz jako gotówkę, aby zignorować i zażądać płatności.',
    // Polish uses "dzień" for exactly one and "dni" for other whole numbers: 1 gives "1 dzień", 30
    // gives "30 dni".
    maxAge: ({maxAge}) => `Data starsza niż ${maxAge} ${maxAge === 1 ? 'dzień' : 'dni'}`,
    memberBrokenConnectionError:
        'Paragon oczekuje z powodu zerwanego połączenia z bankiem. Proszę poprosić administratora przestrzeni roboczej o rozwiązanie problemu.',
    merchantToKeep: 'Wybierz, którego sprzedawcę zachować',
    missingCategory: 'Brak kategorii',
    missingComment: 'Wybrana kategoria wymaga opisu',
    // An empty tagName is replaced by the general word too, because || tests for any falsy value.
    missingTag: ({tagName} = {}) => `Brak: ${tagName || 'tag'}`,
    // The type selects what the amount is compared with. displayPercentVariance matters just for
    // the scanned receipt text, where 15 gives "Kwota 15% większa niż zeskanowany paragon".
    modifiedAmount: ({type, displayPercentVariance} = {}) => {
        switch (type) {
            case 'distance':
                return 'Kwota różni się od obliczonej odległości';
            case 'card':
                return 'Kwota większa niż transakcja kartą';
            // Also reached when the type is missing or unknown. A variance of 0 is falsy, so the
            // percentage is left out then as well.
            default:
                return `Kwota ${displayPercentVariance ? `${displayPercentVariance}% ` : ''}większa niż zeskanowany paragon`;
        }
    },
    modifiedDate: 'Data różni się od daty na zeskanowanym paragonie',
    nonTallivoworksExpense: 'Wydatek spoza Tallivoworks',
    none: 'Brak',
    overAutoApprovalLimit: ({formattedLimit}) => `Wydatek przekracza limit automatycznej akceptacji wynoszący ${formattedLimit}`,
    overCategoryLimit: ({formattedLimit}) => `Kwota przekracza limit ${formattedLimit} na osobę w kategorii`,
    // Concerns the sum for a category within one report, whereas overCategoryLimit is about the
    // amount per person.
    overCategoryTotal: ({formattedLimit}) => `Suma w kategorii przekracza ${formattedLimit} w tym raporcie`,
    overLimit: ({formattedLimit}) => `Kwota przekracza limit ${formattedLimit}/osobę`,
    // Reads the same as overLimit but is a separate entry, so rewording one does not change the
    // other.
    overLimitAttendee: ({formattedLimit}) => `Kwota przekracza limit ${formattedLimit}/osobę`,
    overTripLimit: ({formattedLimit}) => `Kwota przekraczająca limit ${formattedLimit}/przejazd`,
    perDayLimit: ({formattedLimit}) => `Kwota przekracza dzienny limit ${formattedLimit}/osoba dla kategorii`,
    prohibitedExpense: ({prohibitedExpenseTypes} = {}) => {
        // Accepts a single code or an array. Wrapping and flattening by one level gives a plain
        // list in both cases: "alcohol" becomes ["alcohol"], an array keeps its items, and a
        // missing value gives an empty list.
        const types = [prohibitedExpenseTypes ?? []].flat();
        // A code without a translation is shown as it is. The codes "alcohol" and "tobacco" become
        // "alkohol, tytoń".
        const names = types.map((type) => PROHIBITED_EXPENSES[type] ?? type).join(', ');
        return `Zabroniony wydatek:${names ? ` ${names}` : ''}`;
    },
    receiptGeneratedWithAI: 'Paragon mógł zostać wygenerowany przez AI',
    receiptNotScanwisened: 'Paragon i dane wydatku dodano ręcznie.',
    // The category is tested for presence and its name is not shown. Limit "100 zł" with a
    // category gives "Wymagany paragon powyżej limitu kategorii 100 zł"; without a category the
    // words "limitu kategorii" are dropped.
    receiptRequired: ({formattedLimit, category} = {}) => {
        if (formattedLimit) {
            return `Wymagany paragon powyżej ${category ? 'limitu kategorii ' : ''}${formattedLimit}`;
        }
        // Without a limit to quote, the category still decides whether the text mentions a
        // category limit.
        return category ? 'Paragon wymagany powyżej limitu kategorii' : 'Wymagany paragon';
    },
    resolvedDuplicates: 'rozwiązano duplikat',
    reviewDuplicatesInfo: 'Ten wydatek ma podobne dane jak inny. Przejrzyj duplikaty, aby kontynuować.',
    reviewRequired: 'Wymaga sprawdzenia',
    // The checks run in order and the first match wins: a specific connection error, a broken
    // connection in general, the age of the transaction, then ordinary waiting. member and
    // companyCardPageURL appear just in texts for administrators, so their empty defaults do not
    // affect other readers.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Has to precede the next check, because with brokenBankConnection also set the general
        // text would be returned instead.
        if (rterType === 'brokenCardConnection530') {
            return 'Nie można automatycznie dopasować paragonu z powodu przerwanego połączenia z bankiem.';
        }
        // Either the flag or the type is enough. An administrator gets a link for reconnecting,
        // while others are told to ask an administrator.
        if (brokenBankConnection || rterType === 'brokenCardConnection') {
            return isAdmin
                ? `Połączenie bankowe zostało przerwane. <a href="${companyCardPageURL}">Połącz ponownie, aby dopasować paragon</a>`
                : 'Połączenie bankowe zostało przerwane. Poproś administratora o ponowne połączenie, aby dopasować paragon.';
        }
        // An older transaction yields no text, so a caller must be ready for an empty string. The
        // connection problems above are still reported whatever the age.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // Reached when no connection problem was reported and the transaction is not flagged as
        // older than 7 days, which is why waiting is still offered as an option.
        return isAdmin
            ? `Poproś ${member}, aby oznaczył jako gotówkę lub poczekaj 7 dni i spróbuj ponownie.`
            : 'Oczekiwanie na połączenie z transakcją kartową.';
    },
    // Omitting canEdit keeps the request to enter the data by hand; passing false removes it for
    // readers who cannot edit.
    scanwiseFailed: ({canEdit = true} = {}) => `Skanowanie paragonu nie powiodło się.${canEdit ? ' Wprowadź dane ręcznie.' : ''}`,
    someTagLevelsRequired: ({tagName} = {}) => `Brak: ${tagName || 'tag'}`,
    // The fallback is capitalised because it opens the sentence, unlike the one in missingTag. A
    // tagName that is given keeps its own spelling.
    tagOutOfPolicy: ({tagName} = {}) => `${tagName || 'Tag'} nie jest już ważny`,
    tagToKeep: 'Wybierz, który tag zachować',
    taxAmountChanged: 'Kwota podatku została zmieniona',
    taxCodeToKeep: 'Wybierz, który kod podatku zachować',
    // As in tagOutOfPolicy, an empty or missing name becomes a capitalised general word: "Podatek
    // już nie jest ważny".
    taxOutOfPolicy: ({taxName} = {}) => `${taxName || 'Podatek'} już nie jest ważny`,
    taxRateChanged: 'Stawka podatku została zmieniona',
    taxRequired: 'Brak stawki podatku',
} satisfies TranslationTable['violations'];
