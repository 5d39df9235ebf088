/*
 * Supplies the Dutch wording for the settings of a workspace's Xero connection: what is imported,
 * how and when reports and invoices are exported, and which accounts payments are booked on.
 * Nearly all of it is fixed text grouped per setting, where a group holds a label, a description
 * and a nested set of texts per choice. Two entries are functions because they weave a category
 * name into the sentence. The closing satisfies clause checks the object against the shared table
 * at compile time and has no effect at run time.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Because of satisfies, a missing required key or an extra key fails to compile, while the object
 * keeps its own inferred type. Upper-case keys such as ACCRUAL, LAST_EXPENSE and AWT_PAYMENT
 * belong to that checked shape, so translate the strings and leave the keys alone. ACCRUAL and
 * CASH appear twice under accountingMethods, once for the short name and once for the explanation,
 * and the two texts for a key must describe the same moment of export.
 */
export const xero = {
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Uit eigen zak gemaakte uitgaven worden geëxporteerd wanneer ze definitief zijn goedgekeurd.',
            CASH: 'Uit eigen zak gemaakte uitgaven worden geëxporteerd wanneer ze zijn betaald.',
        },
        description: 'Kies wanneer u de uitgaven wilt exporteren:',
        label: 'Wanneer exporteren',
        values: {
            ACCRUAL: 'Transactiebasis',
            CASH: 'Kasbasis',
        },
    },
    accountsDescription: 'Uw Xero-rekeningschema wordt als categorieën in Tallivo geïmporteerd.',
    accountsSwitchDescription: 'Leden kunnen ingeschakelde categorieën kiezen bij het aanmaken van hun uitgaven.',
    accountsSwitchTitle: 'Kies of nieuwe rekeningen als in- of uitgeschakelde categorieën worden geïmporteerd.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo synchroniseert elke dag automatisch met Xero.',
        invoiceAccountSelectorDescription: 'Kies waar u factuurbetalingen ontvangt, dan maken wij de betaling in Xero aan.',
        purchaseBillStatusTitle: 'Status van aankoopfactuur',
        reimbursedReportsDescription:
            'Telkens als een rapport met Tallivo ACH wordt betaald, wordt de factuurbetaling aangemaakt op de onderstaande Xero-rekening.',
        xeroBillPaymentAccount: 'Xero-rekening voor factuurbetalingen',
        xeroBillPaymentAccountDescription: 'Kies van welke rekening u facturen betaalt, dan maken wij de betaling in Xero aan.',
        xeroInvoiceDaruzuzionAccount: 'Xero-rekening voor geïnde facturen',
    },
    bankTransactions: 'Banktransacties',
    customers: 'Doorbelasten aan klanten',
    customersDescription:
        'Kies of u in Tallivo aan klanten wilt doorbelasten. Uw Xero-klantcontacten kunnen als tag aan uitgaven worden gekoppeld, die dan als verkoopfactuur naar Xero gaan.',
    exportDate: {
        description: 'Gebruik deze datum bij het exporteren van rapporten naar Xero.',
        label: 'Datum van aankoopfactuur',
        values: {
            LAST_EXPENSE: {
                description: 'Datum van de meest recente uitgave op het rapport.',
                label: 'Datum van laatste uitgave',
            },
            REPORT_EXPORTED: {
                description: 'Datum waarop het rapport naar Xero is geëxporteerd.',
                label: 'Exportdatum',
            },
            REPORT_SUBMITTED: {
                description: 'Datum waarop het rapport ter goedkeuring is ingediend.',
                label: 'Indieningsdatum',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'Geëxporteerde uitgaven worden als banktransacties op de onderstaande Xero-bankrekening geboekt, met dezelfde datums als op uw bankafschrift.',
    exportDescription: 'Bepaal hoe Tallivo-gegevens naar Xero worden geëxporteerd.',
    exportExpensesDescription: 'Rapporten worden geëxporteerd als aankoopfactuur met de hieronder gekozen datum en status.',
    exportInvoices: 'Facturen exporteren als',
    exportInvoicesDescription: 'Verkoopfacturen tonen altijd de datum waarop de factuur is verstuurd.',
    importDescription: 'Kies welke coderingen u uit Xero in Tallivo wilt importeren.',
    invoiceStatus: {
        description: 'Gebruik deze status bij het exporteren van aankoopfacturen naar Xero.',
        label: 'Status van aankoopfactuur',
        values: {
            AWT_APPROVAL: 'In afwachting van goedkeuring',
            AWT_PAYMENT: 'In afwachting van betaling',
            DRAFT: 'Conceptversie',
        },
    },
    // The parameter needs no annotation, since its type flows in from the table through satisfies.
    // The name is inserted untranslated: "Region" gives "Xero Region toewijzen aan". The sentence
    // stops at "aan" because the chosen target is meant to follow it.
    mapTrackingCategoryTo: ({categoryName}) => `Xero ${categoryName} toewijzen aan`,
    // Takes the same name as mapTrackingCategoryTo and puts it mid-sentence, so "Region" gives
    // "Kies waar u Region wilt toewijzen bij het exporteren naar Xero."
    mapTrackingCategoryToDescription: ({categoryName}) => `Kies waar u ${categoryName} wilt toewijzen bij het exporteren naar Xero.`,
    noAccountsFound: 'Geen rekeningen gevonden',
    noAccountsFoundDescription: 'Voeg de rekening toe in Xero en synchroniseer de verbinding opnieuw',
    notConfigured: 'Niet ingesteld',
    notImported: 'Niet geïmporteerd',
    organization: 'Xero-organisatie',
    organizationDescription: 'Kies de Xero-organisatie waarvan u gegevens wilt importeren.',
    purchaseBill: 'Aankoopfactuur',
    purchaseBillDate: 'Datum van aankoopfactuur',
    salesInvoice: 'Verkoopfactuur',
    taxesDescription: 'Kies hoe Tallivo omgaat met belastingen uit Xero.',
    trackingCategories: 'Trackingcategorieën',
    trackingCategoriesDescription: 'Kies hoe Tallivo omgaat met trackingcategorieën uit Xero.',
    trackingCategoriesOptions: {
        DEFAULT: 'Standaard van Xero-contact',
        REPORT_FIELD: 'Rapportvelden',
        TAG: 'Tags',
    },
    xeroBankAccount: 'Xero-bankrekening',
    xeroBankAccountDescription: 'Kies waar uitgaven als banktransacties worden geboekt.',
} satisfies TranslationTable['workspace']['xero'];
