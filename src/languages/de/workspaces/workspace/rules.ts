/*
 * Provides the German wording for workspace rules: limits and receipts per category, automatic
 * approval and payment of reports, and defaults for single expenses. Most entries are fixed
 * strings, while those that depend on a category, amount, feature or page address are functions
 * that insert the caller's values unchanged. Some texts carry HTML tags and others Markdown links,
 * so a text has to reach a renderer that understands its markup. Nothing here checks a rule; the
 * strings merely describe it.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Because of the satisfies clause at the end, the compiler reports a key that the table type does
 * not know and infers the destructured parameters below from it. A new parameter therefore has to
 * be added to the table type first.
 */
export const rules = {
    categoryRules: {
        approver: 'Genehmiger',
        defaultTaxRate: 'Standardsteuersatz',
        descriptionHint: 'Beschreibungshinweis',
        // The category name is placed inside German quotation marks here, so pass it bare: Reisen
        // becomes „Reisen“.
        descriptionHintDescription: ({categoryName}) =>
            `Erinnern Sie die Mitarbeiter daran, zusätzliche Informationen für Ausgaben der Kategorie „${categoryName}“ bereitzustellen. Dieser Hinweis erscheint im Beschreibungsfeld der Ausgaben.`,
        descriptionHintLabel: 'Hinweis',
        descriptionHintSubtitle: 'Profi-Tipp: Je kürzer, desto besser!',
        // Names approvals as the thing to add, so it fits only features that depend on them;
        // unlockFeatureEnableWorkflowsSubtitle is the variant with a free feature name. The
        // address goes into the round brackets of a Markdown link.
        enableWorkflows: ({moreFeaturesLink}) =>
            `Gehen Sie zu [Mehr Funktionen](${moreFeaturesLink}) und aktivieren Sie die Arbeitsabläufe, dann fügen Sie Genehmigungen hinzu, um diese Funktion freizuschalten.`,
        expenseLimitTypes: {
            daily: 'Kategorietotal',
            dailySubtitle: 'Kennzeichnet die Gesamtausgaben der Kategorie je Spesenabrechnung.',
            expense: 'Einzelausgabe',
            expenseSubtitle:
                'Kennzeichnet einzelne Beträge nach Kategorie. Diese Regel hat Vorrang vor dem maximalen Ausgabenbetrag des Arbeitsbereichs.',
        },
        flagAmountsOver: 'Beträge markieren über',
        // Scopes the limit to one category, using the same quotation marks as the description hint
        // so both texts show the name alike.
        flagAmountsOverDescription: ({categoryName}) => `Gilt für die Kategorie „${categoryName}“.`,
        flagAmountsOverSubtitle: 'Dies hat Vorrang vor dem Maximalbetrag für alle Ausgaben.',
        maxAmount: 'Maximalbetrag',
        requireDescription: 'Beschreibung erforderlich',
        requireReceiptsOver: 'Belege erforderlich über',
        requireReceiptsOverList: {
            always: 'Immer Belege anfordern',
            // Joins the amount, the shared separator and the word Standard. The amount is inserted
            // as it comes, so currency and number format must already be applied: '75 €' gives '75
            // €', then the separator, then 'Standard'.
            default: ({defaultAmount}) => `${defaultAmount} ${CONST.DOT_SEPARATOR} Standard`,
            never: 'Belege niemals verlangen',
        },
        title: 'Kategorienregeln',
    },
    customRules: {
        cardSubtitle: 'Hier befindet sich die Ausgabenrichtlinie deines Teams, damit alle genau wissen, was abgedeckt ist.',
        title: 'Benutzerdefinierte Regeln',
    },
    expenseReportRules: {
        autoApproveCompliantReportsSubtitle: 'Legen Sie fest, welche Spesenabrechnungen automatisch genehmigt werden dürfen.',
        autoApproveCompliantReportsTitle: 'Konforme Berichte automatisch genehmigen',
        autoApproveReportsUnderDescription: 'Vollständig konforme Spesenabrechnungen unter diesem Betrag werden automatisch genehmigt.',
        autoApproveReportsUnderTitle: 'Automatisch genehmigen unter',
        // Both defaults matter: {} allows a call with no argument, and the empty string keeps
        // "undefined" out of the sentence. With '€' the text says '€20.000', without a currency
        // just '20.000'. The dot is the German thousands separator, so the figure is twenty
        // thousand. It is written into the text, and a changed limit has to be changed here as
        // well.
        autoPayApprovedReportsLimitError: ({currency = ''} = {}) =>
            `Bitte geben Sie einen Betrag ein, der kleiner als ${currency}20.000 ist.`,
        autoPayApprovedReportsLockedSubtitle:
            'Gehen Sie zu Mehr Funktionen und aktivieren Sie die Arbeitsabläufe, dann fügen Sie Zahlungen hinzu, um diese Funktion freizuschalten.',
        autoPayApprovedReportsSubtitle: 'Legen Sie fest, welche Spesenabrechnungen automatisch bezahlt werden dürfen.',
        autoPayApprovedReportsTitle: 'Genehmigte Berichte automatisch bezahlen',
        autoPayReportsUnderDescription: 'Vollständig konforme Spesenabrechnungen unter diesem Betrag werden automatisch bezahlt.',
        autoPayReportsUnderTitle: 'Automatisch bezahlen unter',
        // For features that are switched on directly under the linked page. The name follows
        // "aktivieren Sie" in mid-sentence, so it has to read as the object of that verb.
        enableFeatureSubtitle: ({featureName, moreFeaturesLink}) =>
            `Gehen Sie zu [Mehr Funktionen](${moreFeaturesLink}) und aktivieren Sie ${featureName}, um diese Funktion freizuschalten.`,
        preventSelfApprovalsSubtitle: 'Verhindern Sie, dass Arbeitsbereichsmitglieder ihre eigenen Spesenabrechnungen genehmigen.',
        preventSelfApprovalsTitle: 'Selbstgenehmigungen verhindern',
        randomReportAuditDescription:
            'Verlangen Sie für einige Berichte eine manuelle Genehmigung, auch wenn sie automatisch genehmigt werden könnten.',
        randomReportAuditTitle: 'Zufällige Berichtsprüfung',
        steps: {approvals: 'Genehmigungen', payments: 'Zahlungen'},
        subtitle: 'Automatisieren Sie Regelprüfung, Genehmigung und Zahlung von Spesenabrechnungen.',
        title: 'Spesenabrechnungen',
        // For features that need two steps: workflows are enabled first, then the named feature is
        // added to them. With 'Genehmigungen' the second sentence begins 'Fügen Sie dann
        // Genehmigungen hinzu'. Use enableFeatureSubtitle when the feature itself is what gets
        // enabled.
        unlockFeatureEnableWorkflowsSubtitle: ({featureName, moreFeaturesLink}) =>
            `Gehen Sie zu [Mehr Funktionen](${moreFeaturesLink}) und aktivieren Sie die Arbeitsabläufe. Fügen Sie dann ${featureName} hinzu, um diese Funktion freizuschalten.`,
    },
    individualExpenseRules: {
        adultEntertainment: 'Erwachsenenunterhaltung',
        alcohol: 'Alkohol',
        alwaysNonReimbursable: 'Nie erstattungsfähig',
        alwaysNonReimbursableDescription: 'Ausgaben werden Mitarbeitern nie erstattet',
        alwaysReimbursable: 'Immer erstattungsfähig',
        alwaysReimbursableDescription: 'Ausgaben werden Mitarbeitern immer erstattet',
        attendeeTracking: 'Teilnehmerverfolgung',
        attendeeTrackingHint: 'Verfolgen Sie für jede Ausgabe die Kosten pro Person.',
        billable: 'Abrechenbar',
        billableDefault: 'Abrechnungsstandard',
        // The address lands inside a double-quoted href, so it must not contain a double quote
        // itself, or the attribute would end early.
        billableDefaultDescription: ({tagsPageLink}) =>
            `<muted-text>Wählen Sie aus, ob Bar- und Kreditkartenausgaben standardmäßig abrechnungsfähig sein sollen. Abrechnungsfähige Ausgaben werden in <a href="${tagsPageLink}">Tags</a> aktiviert oder deaktiviert.</muted-text>`,
        billableDescription: 'Ausgaben werden meistens an Kunden weiterberechnet',
        cashExpenseDefault: 'Standard für Barausgaben',
        cashExpenseDefaultDescription:
            'Wählen Sie, wie Barausgaben angelegt werden. Als Barausgabe gilt alles, was keine importierte Firmenkartentransaktion ist, also manuell erstellte Ausgaben, Belege, Tagespauschalen sowie Entfernungs- und Zeitausgaben.',
        days: 'Tage',
        eReceipts: 'eReceipts',
        // Takes no argument, yet is a function like the other texts that link to an address from
        // CONST. The link is Markdown, unlike the HTML anchors in the neighbouring descriptions.
        eReceiptsHint: () =>
            `eReceipts werden automatisch erstellt [für die meisten USD-Kredit-Transaktionen](${CONST.DEEP_DIVE_ERECEIPTS}).`,
        gambling: 'Glücksspiel',
        hotelIncidentals: 'Hotelnebenkosten',
        maxAge: 'Maximales Alter',
        maxExpenseAge: 'Maximales Ausgabenalter',
        // Returns the plural forms rather than a finished text, leaving the choice between them to
        // the consumer. The singular is a fixed string because its number is known; other receives
        // the count, so 30 gives '30 Tage' and 0 gives '0 Tage'.
        maxExpenseAgeDays: () => ({one: '1 Tag', other: (count) => `${count} Tage`}),
        maxExpenseAgeDescription: 'Kennzeichnen Sie Ausgaben, die älter als eine bestimmte Anzahl von Tagen sind.',
        maxExpenseAmount: 'Maximaler Ausgabenbetrag',
        maxExpenseAmountDescription: 'Kennzeichnen Sie Ausgaben über diesem Betrag, sofern keine Kategorievorschrift Vorrang hat.',
        nonBillable: 'Nicht abrechenbar',
        nonBillableDescription: 'Ausgaben werden gelegentlich an Kunden weiterberechnet',
        nonReimbursableDefault: 'Nicht erstattungsfähig',
        nonReimbursableDefaultDescription: 'Ausgaben werden Mitarbeitern gelegentlich erstattet',
        prohibitedDefaultDescription:
            'Kennzeichnen Sie Belege, auf denen Alkohol, Glücksspiel oder andere eingeschränkte Posten stehen. Ausgaben mit solchen Belegen müssen manuell geprüft werden.',
        prohibitedExpenses: 'Verbotene Ausgaben',
        receiptRequiredAmount: 'Beleg erforderlich ab',
        receiptRequiredAmountDescription:
            'Verlangen Sie Belege für Ausgaben über diesem Betrag, sofern keine Kategorievorschrift Vorrang hat.',
        reimbursableDefault: 'Erstattungsfähig',
        reimbursableDefaultDescription: 'Ausgaben werden Mitarbeitern meistens erstattet',
        // Takes two addresses by name, so their order in the call is irrelevant, but swapping the
        // names would send the Kategorien link to the tags page and the reverse.
        subtitle: ({categoriesPageLink, tagsPageLink}) =>
            `<muted-text>Legen Sie Ausgabenkontrollen und Standardwerte für einzelne Ausgaben fest. Sie können auch Regeln für <a href="${categoriesPageLink}">Kategorien</a> und <a href="${tagsPageLink}">Tags</a> erstellen.</muted-text>`,
        title: 'Ausgaben',
        tobacco: 'Tabak',
    },
} satisfies TranslationTable['workspace']['rules'];
