/*
 * Provides the Dutch texts for the QuickBooks Online connection: what to import, how to export
 * expenses, cards and invoices, and which accounts to use. Every entry is a fixed string, so
 * callers read values directly and never pass arguments. Option codes serve as keys in the nested
 * groups, which ties a chosen export type to its label, explanation and error. Compared with the
 * Desktop texts, this set adds debit cards, locations, taxes, invoice collection and inviting
 * employees. Both sets use the formal "u", and shared sentences are copied, not referenced, so a
 * wording change has to be made in each.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Export codes here are lower case, as in journal_entry, where the Desktop set has JOURNAL_ENTRY,
 * so a code from one set finds nothing in the other. The same suffix scheme applies, with gaps:
 * check has only an Error, and the two card types have descriptions but no Error. The two
 * exportDestination groups cover bill, check and journal_entry, not the cards. The errors state
 * two limits that must agree wherever they recur: bills and checks are unavailable with locations
 * enabled, journal entries with taxes enabled. Vendor names such as 'Debit Card Misc.' are quoted
 * in English on purpose of matching the named vendor.
 */
export const qbo = {
    account: 'Rekening',
    accountDescription: 'Kies waar u journaalposten wilt boeken.',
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
    accounts: {
        bill: 'Leveranciersfactuur',
        billAccountDescription: 'Kies een leverancier om toe te passen op alle creditcardtransacties.',
        billDescription:
            'We maken een gespecificeerde leveranciersfactuur voor elk Tallivo-rapport met de datum van de laatste uitgave en voegen deze toe aan de onderstaande rekening. Als deze periode is afgesloten, boeken we naar de 1e van de volgende open periode.',
        billError:
            'Leveranciersfacturen zijn niet beschikbaar wanneer locaties zijn ingeschakeld. Kies alstublieft een andere exportoptie.',
        check: 'Cheque',
        checkError: 'Cheques zijn niet beschikbaar wanneer locaties zijn ingeschakeld. Kies een andere exportoptie.',
        credit_card: 'Creditcard',
        credit_cardAccountDescription: 'Kies waar u creditcardtransacties wilt exporteren.',
        credit_cardDescription:
            "We zullen automatisch de naam van de handelaar op de creditcardtransactie koppelen aan eventuele overeenkomstige leveranciers in QuickBooks. Als er geen leveranciers bestaan, maken we een 'Credit Card Misc.' leverancier voor associatie aan.",
        debit_card: 'Debetkaart',
        debit_cardAccountDescription: 'Kies waar u debetkaarttransacties wilt exporteren.',
        debit_cardDescription:
            "We zullen automatisch de naam van de handelaar op de debetkaarttransactie koppelen aan eventuele overeenkomstige leveranciers in QuickBooks. Als er geen leveranciers bestaan, maken we een 'Debit Card Misc.' leverancier voor associatie.",
        journal_entry: 'Journaalboeking',
        journal_entryError: 'Journaalposten zijn niet beschikbaar wanneer belastingen zijn ingeschakeld. Kies een andere exportoptie.',
    },
    accountsDescription: 'Uw QuickBooks Online-rekeningschema wordt als categorieën in Tallivo geïmporteerd.',
    accountsPayable: 'Crediteurenadministratie',
    accountsPayableDescription: 'Kies waar u leveranciersfacturen wilt aanmaken.',
    accountsSwitchDescription: 'Leden kunnen ingeschakelde categorieën kiezen bij het aanmaken van hun uitgaven.',
    accountsSwitchTitle: 'Kies of nieuwe rekeningen als in- of uitgeschakelde categorieën worden geïmporteerd.',
    advancedConfig: {
        accountSelectDescription: 'Kies van welke rekening u facturen betaalt, dan maken wij de betaling in QuickBooks Online aan.',
        autoSyncDescription: 'Tallivo synchroniseert elke dag automatisch met QuickBooks Online.',
        createEntities: 'Entiteiten automatisch aanmaken',
        createEntitiesDescription:
            'Tallivo maakt automatisch leveranciers aan in QuickBooks Online als ze nog niet bestaan, en klanten bij het exporteren van facturen.',
        inviteEmployees: 'Werknemers uitnodigen',
        inviteEmployeesDescription: 'Importeer werknemersrecords uit QuickBooks Online en nodig werknemers uit voor deze werkruimte.',
        invoiceAccountSelectorDescription: 'Kies waar u factuurbetalingen ontvangt, dan maken wij de betaling in QuickBooks Online aan.',
        qboBillPaymentAccount: 'QuickBooks-rekening voor factuurbetalingen',
        qboInvoiceDaruzuzionAccount: 'QuickBooks-rekening voor geïnde facturen',
        reimbursedReportsDescription:
            'Telkens als een rapport met Tallivo ACH wordt betaald, wordt de factuurbetaling aangemaakt op de onderstaande QuickBooks Online-rekening.',
    },
    archive: 'Debiteurenarchief',
    bankAccount: 'Bankrekening',
    bankAccountDescription: 'Kies waar u cheques vandaan wilt verzenden.',
    classes: 'Klassen',
    classesDescription: 'Kies hoe Tallivo omgaat met klassen uit QuickBooks Online.',
    companyCardsLocationEnabledDescription:
        'QuickBooks Online ondersteunt geen locaties bij de export van leveranciersfacturen. Omdat u locaties in uw werkruimte hebt ingeschakeld, is deze exportoptie niet beschikbaar.',
    connectedTo: 'Verbonden met',
    creditCardAccount: 'Creditcardrekening',
    customers: 'Klanten/projecten',
    customersDescription: 'Kies hoe Tallivo omgaat met klanten/projecten uit QuickBooks Online.',
    date: 'Exportdatum',
    defaultVendorDescription: 'Stel een standaardleverancier in die bij export voor alle creditcardtransacties geldt.',
    exportCheckDescription:
        'We maken een gespecificeerde cheque voor elk Tallivo-rapport en sturen deze vanaf de onderstaande bankrekening.',
    exportCompanyCardsDescription: 'Bepaal hoe aankopen met bedrijfskaarten naar QuickBooks Online worden geëxporteerd.',
    exportDate: {
        description: 'Gebruik deze datum bij het exporteren van rapporten naar QuickBooks Online.',
        label: 'Exportdatum',
        values: {
            LAST_EXPENSE: {
                description: 'Datum van de meest recente uitgave op het rapport.',
                label: 'Datum van laatste uitgave',
            },
            REPORT_EXPORTED: {
                description: 'Datum waarop het rapport is geëxporteerd naar QuickBooks Online.',
                label: 'Exportdatum',
            },
            REPORT_SUBMITTED: {
                description: 'Datum waarop het rapport ter goedkeuring is ingediend.',
                label: 'Indieningsdatum',
            },
        },
    },
    exportDescription: 'Bepaal hoe Tallivo-gegevens naar QuickBooks Online worden geëxporteerd.',
    exportDestinationAccountsMisconfigurationError: {
        bill: 'Kies een geldige rekening voor de export van leveranciersfacturen',
        check: 'Kies een geldige rekening voor het exporteren van cheques',
        journal_entry: 'Kies een geldige rekening voor journaalpostexport',
    },
    exportDestinationSetupAccountsInfo: {
        bill: 'Om de export van leveranciersfacturen te gebruiken, stel een crediteurenrekening in QuickBooks Online in.',
        check: 'Om cheque-export te gebruiken, stel een bankrekening in QuickBooks Online in.',
        journal_entry: 'Om de export van journaalposten te gebruiken, stel een journaalrekening in QuickBooks Online in.',
    },
    exportInvoices: 'Facturen exporteren naar',
    exportInvoicesDescription: 'Gebruik deze rekening bij het exporteren van facturen naar QuickBooks Online.',
    exportJournalEntryDescription:
        'We maken een gespecificeerde journaalpost voor elk Tallivo-rapport en boeken die op de onderstaande rekening.',
    exportOutOfPocketExpensesDescription: 'Bepaal hoe uit eigen zak gemaakte uitgaven naar QuickBooks Online worden geëxporteerd.',
    exportTallivoCard: 'Tallivo Card-transacties exporteren als',
    exportVendorBillDescription:
        'We maken een gespecificeerde leveranciersfactuur voor elk Tallivo-rapport en voegen die toe aan de onderstaande rekening. Als deze periode is afgesloten, boeken we op de 1e van de volgende open periode.',
    importDescription: 'Kies welke coderingen u uit QuickBooks Online in Tallivo wilt importeren.',
    locations: 'Locaties',
    locationsDescription: 'Kies hoe Tallivo omgaat met locaties uit QuickBooks Online.',
    locationsLineItemsRestrictionDescription:
        'QuickBooks Online ondersteunt geen locaties op regelniveau voor cheques of leveranciersfacturen. Wilt u locaties op regelniveau, gebruik dan journaalposten en creditcard- of debetkaartuitgaven.',
    noAccountsFound: 'Geen rekeningen gevonden',
    noAccountsFoundDescription: 'Voeg de rekening toe in QuickBooks Online en synchroniseer de verbinding opnieuw.',
    notConfigured: 'Niet ingesteld',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online ondersteunt geen belastingen bij de export van journaalposten. Omdat u belastingen in uw werkruimte hebt ingeschakeld, is deze exportoptie niet beschikbaar.',
    outOfPocketTaxEnabledError: 'Journaalposten zijn niet beschikbaar wanneer belastingen zijn ingeschakeld. Kies een andere exportoptie.',
    receivable: 'Debiteuren',
    taxesDescription: 'Kies hoe Tallivo omgaat met belastingen uit QuickBooks Online.',
    taxesJournalEntrySwitchNote:
        'QuickBooks Online ondersteunt geen belastingen op journaalposten. Wijzig uw exportoptie in leveranciersfactuur of cheque.',
    vendor: 'Leverancier',
} satisfies TranslationTable['workspace']['qbo'];
