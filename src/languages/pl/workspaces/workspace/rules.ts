/*
 * Supplies the Polish wording for workspace spending rules: limits and receipts per category, a
 * written expense policy, automatic approval and payment of reports, and defaults for single
 * expenses. Fixed strings cover labels and hints, while functions fill in category names, amounts,
 * feature names and page links. Links come in two notations, Markdown in some messages and
 * HTML-style tags in others, so a message has to reach a renderer that fits its notation. Callers
 * pass finished values; these functions only place them in a sentence and do no formatting or
 * lookup.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Category rules take precedence over the workspace-wide ones according to the texts:
 * flagAmountsOverSubtitle and expenseSubtitle say so from the category side,
 * maxExpenseAmountDescription and receiptRequiredAmountDescription from the general side. Keep
 * both sides in agreement when rewording. The reimbursement choices run in four degrees: always,
 * by default yes, by default no, and never. The two default descriptions therefore say
 * "najczęściej" and "czasem", and stronger words there would blur them with the always variants.
 */
export const rules = {
    categoryRules: {
        approver: 'Zatwierdzający',
        defaultTaxRate: 'Domyślna stawka podatku',
        descriptionHint: 'Wskazówka do opisu',
        // The category name sits inside Polish quotation marks after the word "kategorii", so it
        // can be inserted in its stored form without being declined: "Podróże" gives „Podróże”.
        descriptionHintDescription: ({categoryName}) =>
            `Przypomnij pracownikom o dostarczeniu dodatkowych informacji dotyczących wydatków w kategorii „${categoryName}”. Ta wskazówka pojawia się w polu opisu wydatków.`,
        descriptionHintLabel: 'Wskazówka',
        descriptionHintSubtitle: 'Rada: im krócej, tym lepiej!',
        // Uses Markdown link notation, with moreFeaturesLink as the target. The order in the
        // sentence matters to the user: workflows are switched on first, and approvals are added
        // afterwards.
        enableWorkflows: ({moreFeaturesLink}) =>
            `Przejdź do sekcji [Więcej funkcji](${moreFeaturesLink}) i włącz przepływy pracy, a następnie dodaj zatwierdzenia, aby odblokować tę funkcję.`,
        expenseLimitTypes: {
            daily: 'Suma w kategorii',
            dailySubtitle: 'Oznaczaj łączne wydatki w kategorii w jednym raporcie.',
            expense: 'Pojedynczy wydatek',
            expenseSubtitle:
                'Oznaczaj kwoty wydatków według kategorii. Ta zasada zastępuje ogólną zasadę maksymalnej kwoty wydatku w przestrzeni roboczej.',
        },
        flagAmountsOver: 'Oznaczaj kwoty powyżej',
        // Completes the flagAmountsOver label by naming the category the amount applies to, quoted
        // for the same grammatical reason as in descriptionHintDescription.
        flagAmountsOverDescription: ({categoryName}) => `Dotyczy kategorii „${categoryName}”.`,
        flagAmountsOverSubtitle: 'Zastępuje to maksymalną kwotę ustawioną dla wszystkich wydatków.',
        maxAmount: 'Maksymalna kwota',
        requireDescription: 'Wymagaj opisu',
        requireReceiptsOver: 'Wymagaj paragonów powyżej',
        requireReceiptsOverList: {
            always: 'Zawsze wymagaj paragonów',
            // Marks the option that follows the workspace default by showing its amount. The
            // amount must arrive already formatted, currency included: "100 zł" becomes "100 zł •
            // Domyślny".
            default: ({defaultAmount}) => `${defaultAmount} • Domyślny`,
            never: 'Nigdy nie wymagaj paragonów',
        },
        title: 'Zasady kategorii',
    },
    customRules: {
        cardSubtitle: 'Tutaj znajdują się zasady Twojego zespołu, aby każdy wiedział, które wydatki są pokrywane.',
        title: 'Polityka wydatków',
    },
    expenseReportRules: {
        autoApproveCompliantReportsSubtitle: 'Określ, które raporty wydatków mogą być zatwierdzane automatycznie.',
        autoApproveCompliantReportsTitle: 'Automatycznie zatwierdzaj zgodne raporty',
        autoApproveReportsUnderDescription:
            'Raporty wydatków w pełni zgodne z zasadami i poniżej tej kwoty będą zatwierdzane automatycznie.',
        autoApproveReportsUnderTitle: 'Automatycznie zatwierdzaj raporty poniżej',
        // Two defaults work together: the empty object permits a call without arguments, and the
        // empty string keeps "undefined" out of the text when currency is absent. No argument ends
        // the sentence with "20 000", while a currency of "$" ends it with "$20 000". The defaults
        // cover undefined but not null. The figure is literal text, so a changed limit has to be
        // edited here as well.
        autoPayApprovedReportsLimitError: ({currency = ''} = {}) => `Proszę wprowadzić kwotę mniejszą niż ${currency}20 000`,
        autoPayApprovedReportsLockedSubtitle:
            'Przejdź do sekcji Więcej funkcji i włącz przepływy pracy, a następnie dodaj płatności, aby odblokować tę funkcję.',
        autoPayApprovedReportsSubtitle: 'Określ, które raporty wydatków mogą być opłacane automatycznie.',
        autoPayApprovedReportsTitle: 'Automatycznie opłacaj zatwierdzone raporty',
        autoPayReportsUnderDescription: 'Raporty wydatków w pełni zgodne z zasadami i poniżej tej kwoty będą opłacane automatycznie.',
        autoPayReportsUnderTitle: 'Automatycznie opłacaj raporty poniżej',
        // For a feature that can be switched on directly. The name follows "włącz" and is inserted
        // unchanged, so it must already be in the accusative and lower case; the words in steps
        // have that form, as in "włącz zatwierdzenia".
        enableFeatureSubtitle: ({featureName, moreFeaturesLink}) =>
            `Przejdź do [więcej funkcji](${moreFeaturesLink}) i włącz ${featureName}, aby odblokować tę funkcję.`,
        preventSelfApprovalsSubtitle: 'Nie pozwalaj członkom przestrzeni roboczej zatwierdzać własnych raportów wydatków.',
        preventSelfApprovalsTitle: 'Blokuj samozatwierdzanie',
        randomReportAuditDescription:
            'Wymagaj ręcznego zatwierdzania części raportów, nawet jeśli mogłyby zostać zatwierdzone automatycznie.',
        randomReportAuditTitle: 'Losowa kontrola raportów',
        steps: {approvals: 'zatwierdzenia', payments: 'płatności'},
        subtitle: 'Zautomatyzuj kontrolę zgodności, zatwierdzanie i opłacanie raportów wydatków.',
        title: 'Raporty wydatków',
        // The two-stage counterpart of enableFeatureSubtitle: workflows are enabled first, then
        // featureName is added. With "płatności" the end reads "a następnie dodaj płatności, aby
        // odblokować tę funkcję". autoPayApprovedReportsLockedSubtitle gives the same instructions
        // for payments as a plain string without a link.
        unlockFeatureEnableWorkflowsSubtitle: ({featureName, moreFeaturesLink}) =>
            `Przejdź do [więcej funkcji](${moreFeaturesLink}) i włącz przepływy pracy, a następnie dodaj ${featureName}, aby odblokować tę funkcję.`,
    },
    individualExpenseRules: {
        adultEntertainment: 'Rozrywka dla dorosłych',
        alcohol: 'Alkohol',
        alwaysNonReimbursable: 'Zawsze bez zwrotu',
        alwaysNonReimbursableDescription: 'Wydatki nigdy nie są zwracane pracownikom',
        alwaysReimbursable: 'Zawsze do zwrotu',
        alwaysReimbursableDescription: 'Wydatki są zawsze zwracane pracownikom',
        attendeeTracking: 'Śledzenie uczestników',
        attendeeTrackingHint: 'Śledź koszt każdego wydatku w przeliczeniu na osobę.',
        billable: 'Do refaktury',
        billableDefault: 'Domyślne refakturowanie',
        // Written with HTML-style tags, unlike the Markdown messages in expenseReportRules,
        // because the whole text is wrapped in muted-text. The link goes to the tags page, where
        // the text says billable expenses are switched on or off.
        billableDefaultDescription: ({tagsPageLink}) =>
            `<muted-text>Wybierz, czy wydatki gotówkowe i z kart kredytowych mają być domyślnie refakturowane. Wydatki do refaktury włączysz lub wyłączysz, otwierając <a href="${tagsPageLink}">tagi</a>.</muted-text>`,
        billableDescription: 'Wydatki są najczęściej refakturowane na klientów',
        cashExpenseDefault: 'Domyślne ustawienie wydatków gotówkowych',
        cashExpenseDefaultDescription:
            'Wybierz, jak mają być tworzone wydatki gotówkowe. Gotówkowy jest każdy wydatek, który nie jest zaimportowaną transakcją kartą firmową, czyli wydatki utworzone ręcznie, paragony, diety oraz wydatki za dystans i czas.',
        days: 'dni',
        eReceipts: 'eReceipts',
        // Takes the link target from CONST at call time and uses Markdown notation. The product
        // term eReceipts stays in English here and in the label above, so the two match.
        eReceiptsHint: () =>
            `eReceipts są tworzone automatycznie [dla większości transakcji kredytowych w USD](${CONST.DEEP_DIVE_ERECEIPTS}).`,
        gambling: 'Hazard',
        hotelIncidentals: 'Dodatkowe opłaty hotelowe',
        maxAge: 'Maksymalny wiek',
        maxExpenseAge: 'Maksymalny wiek wydatku',
        // Returns plural forms rather than a finished sentence, leaving the choice to the
        // consumer. Two entries are enough for whole numbers because the Polish noun is "dni" for
        // every count other than 1: 2 gives "2 dni" and 30 gives "30 dni". The one form has its
        // number written in, so it takes no count.
        maxExpenseAgeDays: () => ({one: '1 dzień', other: (count) => `${count} dni`}),
        maxExpenseAgeDescription: 'Oznaczaj wydatki starsze niż określona liczba dni.',
        maxExpenseAmount: 'Maksymalna kwota wydatku',
        maxExpenseAmountDescription: 'Oznaczaj wydatki przekraczające tę kwotę, chyba że zasada kategorii stanowi inaczej.',
        nonBillable: 'Bez refaktury',
        nonBillableDescription: 'Wydatki są czasem refakturowane na klientów',
        nonReimbursableDefault: 'Bez zwrotu',
        nonReimbursableDefaultDescription: 'Wydatki są czasem zwracane pracownikom',
        prohibitedDefaultDescription:
            'Oznaczaj paragony, na których jest alkohol, hazard lub inne zabronione pozycje. Wydatki z takimi paragonami będą wymagały ręcznego sprawdzenia.',
        prohibitedExpenses: 'Zabronione wydatki',
        receiptRequiredAmount: 'Kwota wymagająca paragonu',
        receiptRequiredAmountDescription: 'Wymagaj paragonów, gdy wydatek przekracza tę kwotę, chyba że zasada kategorii stanowi inaczej.',
        reimbursableDefault: 'Do zwrotu',
        reimbursableDefaultDescription: 'Wydatki są najczęściej zwracane pracownikom',
        // Needs both page addresses, one for categories and one for tags. The anchor texts are
        // declined to follow "dla", so the sentence around them cannot be rephrased without
        // checking their endings.
        subtitle: ({categoriesPageLink, tagsPageLink}) =>
            `<muted-text>Ustaw limity wydatków i domyślne wartości dla poszczególnych wydatków. Możesz również tworzyć reguły dla <a href="${categoriesPageLink}">kategorii</a> i <a href="${tagsPageLink}">tagów</a>.</muted-text>`,
        title: 'Wydatki',
        tobacco: 'Tytoń',
    },
} satisfies TranslationTable['workspace']['rules'];
