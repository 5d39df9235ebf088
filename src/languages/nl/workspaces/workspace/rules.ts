/*
 * Provides the Dutch text for workspace rules, split into category rules, custom rules, expense
 * report rules and individual expense rules. Fixed labels are plain strings, while sentences that
 * depend on a category, amount, link or feature are functions that return the finished text. Help
 * addresses come from CONST, and page links within the app arrive as arguments. Parameter types
 * are inferred from the satisfies clause at the end, so a changed parameter name has to match
 * TranslationTable.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const rules = {
    categoryRules: {
        approver: 'Goedkeurder',
        defaultTaxRate: 'Standaard belastingtarief',
        descriptionHint: 'Hint voor beschrijving',
        // The category name goes into the sentence exactly as passed, between Dutch curly quotes,
        // so 'Reizen' reads as “Reizen”. The caller should not add quotes of its own.
        descriptionHintDescription: ({categoryName}) =>
            `Herinner werknemers eraan om aanvullende informatie te verstrekken voor uitgaven in de categorie “${categoryName}”. Deze hint verschijnt in het beschrijvingsveld van uitgaven.`,
        descriptionHintLabel: 'Hint',
        descriptionHintSubtitle: 'Tip: hoe korter, hoe beter!',
        // This link uses Markdown brackets, whereas the longer descriptions under
        // individualExpenseRules use anchor tags inside a muted-text wrapper. Keep the notation
        // when editing, because the two forms need different rendering.
        enableWorkflows: ({moreFeaturesLink}) =>
            `Ga naar [Meer functies](${moreFeaturesLink}), schakel workflows in en voeg goedkeuringen toe om deze functie te gebruiken.`,
        expenseLimitTypes: {
            daily: 'Categorietotaal',
            dailySubtitle: 'Markeer het totaal van de categorie per onkostendeclaratie.',
            expense: 'Individuele uitgave',
            expenseSubtitle: 'Markeer bedragen per categorie. Deze regel gaat vóór de algemene werkruimteregel voor het maximumbedrag.',
        },
        flagAmountsOver: 'Bedragen markeren boven',
        flagAmountsOverDescription: ({categoryName}) => `Geldt voor de categorie “${categoryName}”.`,
        flagAmountsOverSubtitle: 'Dit gaat vóór het maximumbedrag voor alle uitgaven.',
        maxAmount: 'Maximumbedrag',
        requireDescription: 'Beschrijving vereisen',
        requireReceiptsOver: 'Bonnen vereisen boven',
        requireReceiptsOverList: {
            always: 'Altijd bonnen vereisen',
            // The amount is inserted unchanged, so any currency sign and number formatting must
            // already be in it: '€75' becomes "€75 • Standaard". It labels the default choice
            // between the always and never options.
            default: ({defaultAmount}) => `${defaultAmount} • Standaard`,
            never: 'Nooit bonnen vereisen',
        },
        title: 'Categorieregels',
    },
    customRules: {
        cardSubtitle: 'Hier staan de regels van je team, zodat iedereen weet wat wordt vergoed.',
        title: 'Aangepaste regels',
    },
    expenseReportRules: {
        autoApproveCompliantReportsSubtitle: 'Bepaal welke onkostendeclaraties automatisch mogen worden goedgekeurd.',
        autoApproveCompliantReportsTitle: 'Conforme rapporten automatisch goedkeuren',
        autoApproveReportsUnderDescription: 'Volledig conforme onkostendeclaraties onder dit bedrag worden automatisch goedgekeurd.',
        autoApproveReportsUnderTitle: 'Rapporten automatisch goedkeuren onder',
        // Both the argument and its currency field may be left out, in which case the text shows
        // the bare number instead of "undefined". With '€' it ends in "€20.000". The dot is the
        // Dutch thousands separator, so the figure is twenty thousand, and it is written into the
        // sentence rather than passed in.
        autoPayApprovedReportsLimitError: ({currency = ''} = {}) => `Voer een bedrag in dat minder is dan ${currency}20.000`,
        autoPayApprovedReportsLockedSubtitle:
            'Ga naar Meer functies, schakel workflows in en voeg betalingen toe om deze functie te gebruiken.',
        autoPayApprovedReportsSubtitle: 'Bepaal welke onkostendeclaraties automatisch mogen worden betaald.',
        autoPayApprovedReportsTitle: 'Goedgekeurde rapporten automatisch betalen',
        autoPayReportsUnderDescription: 'Volledig conforme onkostendeclaraties onder dit bedrag worden automatisch betaald.',
        autoPayReportsUnderTitle: 'Rapporten automatisch betalen onder',
        // Used where the named feature itself has to be switched on: featureName lands directly
        // before "in", as the object of "schakel". The sibling
        // unlockFeatureEnableWorkflowsSubtitle covers the case where workflows come first.
        enableFeatureSubtitle: ({featureName, moreFeaturesLink}) =>
            `Ga naar [meer functies](${moreFeaturesLink}) en schakel ${featureName} in om deze functie te gebruiken.`,
        preventSelfApprovalsSubtitle: 'Voorkom dat leden van de werkruimte hun eigen onkostendeclaraties goedkeuren.',
        preventSelfApprovalsTitle: 'Zelfgoedkeuring voorkomen',
        randomReportAuditDescription:
            'Laat sommige rapporten handmatig goedkeuren, ook als ze voor automatische goedkeuring in aanmerking komen.',
        randomReportAuditTitle: 'Steekproef van rapporten',
        steps: {approvals: 'goedkeuringen', payments: 'betalingen'},
        subtitle: 'Automatiseer de controle, goedkeuring en betaling van onkostendeclaraties.',
        title: 'Onkostendeclaraties',
        // Here workflows are switched on first and featureName is then added to them. The name
        // falls mid-sentence, so it should be lower case, as the words under steps are:
        // 'goedkeuringen' gives "voeg goedkeuringen toe".
        unlockFeatureEnableWorkflowsSubtitle: ({featureName, moreFeaturesLink}) =>
            `Ga naar [meer functies](${moreFeaturesLink}), schakel workflows in en voeg ${featureName} toe om deze functie te gebruiken.`,
    },
    individualExpenseRules: {
        adultEntertainment: 'Entertainment voor volwassenen',
        alcohol: 'Alcohol',
        alwaysNonReimbursable: 'Nooit vergoedbaar',
        alwaysNonReimbursableDescription: 'Uitgaven worden nooit aan werknemers terugbetaald',
        alwaysReimbursable: 'Altijd vergoedbaar',
        alwaysReimbursableDescription: 'Uitgaven worden altijd aan werknemers terugbetaald',
        attendeeTracking: 'Deelnemers bijhouden',
        attendeeTrackingHint: 'Houd voor elke uitgave de kosten per persoon bij.',
        billable: 'Factureerbaar',
        billableDefault: 'Standaard factureerbaar',
        // The tags link is an argument because it depends on the caller's workspace page, unlike
        // the eReceipts link below, which is a constant. The muted-text wrapper has to stay
        // balanced around the whole sentence.
        billableDefaultDescription: ({tagsPageLink}) =>
            `<muted-text>Kies of contante uitgaven en creditcarduitgaven standaard factureerbaar zijn. Factureerbare uitgaven schakel je in of uit bij <a href="${tagsPageLink}">tags</a>.</muted-text>`,
        billableDescription: 'Uitgaven worden meestal aan klanten doorbelast',
        cashExpenseDefault: 'Standaard voor contante uitgaven',
        cashExpenseDefaultDescription:
            'Kies hoe contante uitgaven worden aangemaakt. Een uitgave geldt als contant als het geen geïmporteerde bedrijfskaarttransactie is. Daaronder vallen handmatig aangemaakte uitgaven, bonnen, dagvergoedingen, afstanden en uren.',
        days: 'dagen',
        eReceipts: 'eReceipts',
        // Takes no arguments, yet is a function, so the constant is read when the text is
        // requested. The Markdown label spans several words, and all of them become the clickable
        // part.
        eReceiptsHint: () =>
            `eReceipts worden automatisch aangemaakt [voor de meeste USD-krediettransacties](${CONST.DEEP_DIVE_ERECEIPTS}).`,
        gambling: 'Gokken',
        hotelIncidentals: 'Bijkomende hotelkosten',
        maxAge: 'Maximale ouderdom',
        maxExpenseAge: 'Maximale ouderdom van uitgaven',
        // Returns both plural forms and leaves the choice to the caller. The singular is a fixed
        // string, while other is a function of the count, so 30 gives "30 dagen". A count passed
        // straight to other is not checked: 0 gives "0 dagen", and 1 would give "1 dagen", which
        // is why one exists separately.
        maxExpenseAgeDays: () => ({one: '1 dag', other: (count) => `${count} dagen`}),
        maxExpenseAgeDescription: 'Markeer uitgaven die ouder zijn dan een bepaald aantal dagen.',
        maxExpenseAmount: 'Maximumbedrag per uitgave',
        maxExpenseAmountDescription: 'Markeer uitgaven boven dit bedrag, tenzij een categorieregel anders bepaalt.',
        nonBillable: 'Niet-factureerbaar',
        nonBillableDescription: 'Uitgaven worden af en toe aan klanten doorbelast',
        nonReimbursableDefault: 'Niet-vergoedbaar',
        nonReimbursableDefaultDescription: 'Uitgaven worden af en toe aan werknemers terugbetaald',
        prohibitedDefaultDescription:
            'Markeer bonnen waarop alcohol, gokken of andere verboden posten staan. Uitgaven met zulke bonnen moeten handmatig worden gecontroleerd.',
        prohibitedExpenses: 'Verboden uitgaven',
        receiptRequiredAmount: 'Bon vereist boven',
        receiptRequiredAmountDescription: 'Vereis een bon voor uitgaven boven dit bedrag, tenzij een categorieregel anders bepaalt.',
        reimbursableDefault: 'Vergoedbaar',
        reimbursableDefaultDescription: 'Uitgaven worden meestal aan werknemers terugbetaald',
        // Takes two separate page links, and each must stay on its own word: categoriesPageLink on
        // "categorieën" and tagsPageLink on "tags". Both are plain strings, so swapping them would
        // still compile.
        subtitle: ({categoriesPageLink, tagsPageLink}) =>
            `<muted-text>Stel controles en standaardwaarden voor afzonderlijke uitgaven in. U kunt ook regels maken voor <a href="${categoriesPageLink}">categorieën</a> en <a href="${tagsPageLink}">tags</a>.</muted-text>`,
        title: 'Uitgaven',
        tobacco: 'Tabak',
    },
} satisfies TranslationTable['workspace']['rules'];
