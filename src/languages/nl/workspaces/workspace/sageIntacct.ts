/*
 * Supplies the Dutch text for the Sage Intacct connection: sync, export settings, export dates,
 * accounts and employee import. Groups of choices are keyed by upper-case identifiers such as
 * ACCRUAL or VENDOR_BILL, and only the text beside them is Dutch. The one computed entry is
 * defaultVendorDescription; the rest are constant strings or nested groups of them.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The upper-case keys are lookup values and must not be translated. Under accountingMethods,
 * ACCRUAL and CASH occur in both alternateText and values, so a method added to one group needs
 * its counterpart in the other. Under exportDate each key holds a description and a label, whereas
 * the export choices for expenses hold a single string.
 */
export const sageIntacct = {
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
    autoSync: 'Automatische synchronisatie',
    autoSyncDescription: 'Tallivo synchroniseert elke dag automatisch met Sage Intacct.',
    creditCardAccount: 'Creditcardrekening',
    defaultVendor: 'Standaardleverancier',
    // One sentence serves both kinds of expense by switching a prefix. True inserts nothing and
    // gives "terugbetaalbare uitgaven"; false inserts "niet-" and gives "niet-terugbetaalbare
    // uitgaven". The hyphen belongs to the prefix and no space follows the expression, so the two
    // parts join into one Dutch word.
    defaultVendorDescription: ({isReimbursable}) =>
        `Stel een standaard leverancier in die van toepassing zal zijn op ${isReimbursable ? '' : 'niet-'}terugbetaalbare uitgaven die geen overeenkomende leverancier hebben in Sage Intacct.`,
    exportDate: {
        description: 'Gebruik deze datum bij het exporteren van rapporten naar Sage Intacct.',
        label: 'Exportdatum',
        values: {
            EXPORTED: {
                description: 'Datum waarop het rapport is geëxporteerd naar Sage Intacct.',
                label: 'Exportdatum',
            },
            LAST_EXPENSE: {
                description: 'Datum van de meest recente uitgave op het rapport.',
                label: 'Datum van laatste uitgave',
            },
            SUBMITTED: {
                description: 'Datum waarop het rapport ter goedkeuring is ingediend.',
                label: 'Indieningsdatum',
            },
        },
    },
    exportDescription: 'Bepaal hoe Tallivo-gegevens naar Sage Intacct worden geëxporteerd.',
    exportPreferredExporterNote:
        'Elke beheerder van de werkruimte kan voorkeurs-exporteur zijn, maar moet ook domeinbeheerder zijn als u in de domeininstellingen per bedrijfskaart een andere exportrekening instelt.',
    exportPreferredExporterSubNote: 'Daarna ziet de voorkeurs-exporteur de te exporteren rapporten in het eigen account.',
    inviteEmployees: 'Werknemers uitnodigen',
    inviteEmployeesDescription:
        'Importeer werknemersrecords uit Sage Intacct en nodig werknemers uit voor deze werkruimte. Uw goedkeuringsworkflow staat standaard op goedkeuring door de manager en is verder in te stellen op de pagina Leden.',
    noAccountsFound: 'Geen rekeningen gevonden',
    noAccountsFoundDescription: 'Voeg de rekening toe in Sage Intacct en synchroniseer de verbinding opnieuw',
    nonReimbursableExpenses: {
        description: 'Bepaal hoe aankopen met bedrijfskaarten naar Sage Intacct worden geëxporteerd.',
        values: {
            CREDIT_CARD_CHARGE: 'Creditcards',
            VENDOR_BILL: 'Leveranciersfacturen',
        },
    },
    notConfigured: 'Niet ingesteld',
    paymentAccount: 'Sage Intacct-betaalrekening',
    preferredExporter: 'Voorkeurs-exporteur',
    reimbursableExpenses: {
        description: 'Bepaal hoe uit eigen zak gemaakte uitgaven naar Sage Intacct worden geëxporteerd.',
        values: {
            EXPENSE_REPORT: 'Onkostendeclaraties',
            VENDOR_BILL: 'Leveranciersfacturen',
        },
    },
    syncReimbursedReports: 'Vergoede rapporten synchroniseren',
    syncReimbursedReportsDescription:
        'Telkens als een rapport met Tallivo ACH wordt betaald, wordt de factuurbetaling aangemaakt op de onderstaande Sage Intacct-rekening.',
    taxSolution: 'Belastingoplossing',
} satisfies TranslationTable['workspace']['sageIntacct'];
