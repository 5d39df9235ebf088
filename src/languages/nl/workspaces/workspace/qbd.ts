/*
 * Provides the Dutch texts for connecting a workspace to QuickBooks Desktop, from first setup
 * through import choices to export settings. The object is almost entirely static strings grouped
 * by setting; the setup error is the one entry built at call time. Several nested groups are keyed
 * by option codes instead of descriptive names, so a setting's stored value can lead directly to
 * its label or explanation. Those codes are identifiers and stay untranslated, while their values
 * are shown to users. The texts address the reader with the formal "u", unlike the member and per
 * diem texts, which use "je".
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * In accounts, a key is an export code plus an optional suffix: VENDOR_BILL is the label,
 * VENDOR_BILLDescription explains it, VENDOR_BILLAccountDescription prompts for the account choice
 * and VENDOR_BILLError tells why it is unavailable. Not every code has every suffix: JOURNAL_ENTRY
 * has only an Error, and CREDIT_CARD_CHARGE has none, so code that joins these parts must allow
 * for gaps. ACCRUAL and CASH occur in both alternateText and values and must stay paired. Some
 * sentences occur twice, such as JOURNAL_ENTRYError and outOfPocketTaxEnabledError; edit both.
 */
export const qbd = {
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
        CHECK: 'Cheque',
        CHECKAccountDescription: 'Kies waar u cheques vandaan wilt verzenden.',
        CHECKDescription: 'We maken een gespecificeerde cheque voor elk Tallivo-rapport en sturen deze vanaf de onderstaande bankrekening.',
        CHECKError: 'Cheques zijn niet beschikbaar wanneer locaties zijn ingeschakeld. Kies een andere exportoptie.',
        CREDIT_CARD_CHARGE: 'Creditcard',
        CREDIT_CARD_CHARGEAccountDescription: 'Kies waar u creditcardtransacties wilt exporteren.',
        CREDIT_CARD_CHARGEDescription:
            "We zullen automatisch de naam van de handelaar op de creditcardtransactie koppelen aan eventuele overeenkomstige leveranciers in QuickBooks. Als er geen leveranciers bestaan, maken we een 'Credit Card Misc.' leverancier voor associatie aan.",
        JOURNAL_ENTRY: 'Journaalboeking',
        JOURNAL_ENTRYError: 'Journaalposten zijn niet beschikbaar wanneer belastingen zijn ingeschakeld. Kies een andere exportoptie.',
        VENDOR_BILL: 'Leveranciersfactuur',
        VENDOR_BILLAccountDescription: 'Kies een leverancier om toe te passen op alle creditcardtransacties.',
        VENDOR_BILLDescription:
            'We maken een gespecificeerde leveranciersfactuur voor elk Tallivo-rapport met de datum van de laatste uitgave en voegen deze toe aan de onderstaande rekening. Als deze periode is afgesloten, boeken we naar de 1e van de volgende open periode.',
        VENDOR_BILLError:
            'Leveranciersfacturen zijn niet beschikbaar wanneer locaties zijn ingeschakeld. Kies alstublieft een andere exportoptie.',
    },
    accountsDescription: 'Uw QuickBooks Desktop-rekeningschema wordt als categorieën in Tallivo geïmporteerd.',
    accountsPayable: 'Crediteurenadministratie',
    accountsPayableDescription: 'Kies waar u leveranciersfacturen wilt aanmaken.',
    accountsSwitchDescription: 'Leden kunnen ingeschakelde categorieën kiezen bij het aanmaken van hun uitgaven.',
    accountsSwitchTitle: 'Kies of nieuwe rekeningen als in- of uitgeschakelde categorieën worden geïmporteerd.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo synchroniseert elke dag automatisch met QuickBooks Desktop.',
        createEntities: 'Entiteiten automatisch aanmaken',
        createEntitiesDescription: 'Tallivo maakt automatisch leveranciers aan in QuickBooks Desktop als ze nog niet bestaan.',
    },
    bankAccount: 'Bankrekening',
    bankAccountDescription: 'Kies waar u cheques vandaan wilt verzenden.',
    classes: 'Klassen',
    classesDescription: 'Kies hoe Tallivo omgaat met klassen uit QuickBooks Desktop.',
    creditCardAccount: 'Creditcardrekening',
    customers: 'Klanten/projecten',
    customersDescription: 'Kies hoe Tallivo omgaat met klanten/projecten uit QuickBooks Desktop.',
    date: 'Exportdatum',
    defaultVendorDescription: 'Stel een standaardleverancier in die bij export voor alle creditcardtransacties geldt.',
    exportCheckDescription:
        'We maken een gespecificeerde cheque voor elk Tallivo-rapport en sturen deze vanaf de onderstaande bankrekening.',
    exportCompanyCardsDescription: 'Bepaal hoe aankopen met bedrijfskaarten naar QuickBooks Desktop worden geëxporteerd.',
    exportDate: {
        description: 'Gebruik deze datum bij het exporteren van rapporten naar QuickBooks Desktop.',
        label: 'Exportdatum',
        values: {
            LAST_EXPENSE: {
                description: 'Datum van de meest recente uitgave op het rapport.',
                label: 'Datum van laatste uitgave',
            },
            REPORT_EXPORTED: {
                description: 'Datum waarop het rapport is geëxporteerd naar QuickBooks Desktop.',
                label: 'Exportdatum',
            },
            REPORT_SUBMITTED: {
                description: 'Datum waarop het rapport ter goedkeuring is ingediend.',
                label: 'Indieningsdatum',
            },
        },
    },
    exportDescription: 'Bepaal hoe Tallivo-gegevens naar QuickBooks Desktop worden geëxporteerd.',
    exportInvoices: 'Facturen exporteren naar',
    exportJournalEntryDescription:
        'We maken een gespecificeerde journaalpost voor elk Tallivo-rapport en boeken die op de onderstaande rekening.',
    exportOutOfPocketExpensesCheckToggle: 'Cheques markeren als “later afdrukken”',
    exportOutOfPocketExpensesDescription: 'Bepaal hoe uit eigen zak gemaakte uitgaven naar QuickBooks Desktop worden geëxporteerd.',
    exportTallivoCard: 'Tallivo Card-transacties exporteren als',
    exportVendorBillDescription:
        'We maken een gespecificeerde leveranciersfactuur voor elk Tallivo-rapport en voegen die toe aan de onderstaande rekening. Als deze periode is afgesloten, boeken we op de 1e van de volgende open periode.',
    importDescription: 'Kies welke coderingen u uit QuickBooks Desktop in Tallivo wilt importeren.',
    items: 'Artikelen',
    itemsDescription: 'Kies hoe Tallivo omgaat met artikelen uit QuickBooks Desktop.',
    noAccountsFound: 'Geen rekeningen gevonden',
    noAccountsFoundDescription: 'Voeg de rekening toe in QuickBooks Desktop en synchroniseer de verbinding opnieuw',
    notConfigured: 'Niet ingesteld',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop ondersteunt geen belastingen bij de export van journaalposten. Omdat u belastingen in uw werkruimte hebt ingeschakeld, is deze exportoptie niet beschikbaar.',
    outOfPocketTaxEnabledError: 'Journaalposten zijn niet beschikbaar wanneer belastingen zijn ingeschakeld. Kies een andere exportoptie.',
    qbdSetup: 'QuickBooks Desktop instellen',
    reportFieldsDisplayedAsDescription: 'Rapportniveau',
    requiredSetupDevice: {
        body1: 'U moet deze verbinding instellen op de computer waarop uw QuickBooks Desktop-bedrijfsbestand staat.',
        body2: 'Daarna kunt u overal synchroniseren en exporteren.',
        title: 'Verbinden kan niet vanaf dit apparaat',
    },
    setupPage: {
        body: 'Open de volgende link op de computer waarop QuickBooks Desktop draait om het instellen te voltooien.',
        // The caller supplies the support address, which goes unchanged into the href; leaving it
        // out would produce a link to "undefined". The text relies on a renderer that knows
        // muted-text and centered-text, and the tags must close in reverse order of opening. The
        // backtick string lets the double quotes around the href stand without escaping.
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>De QuickBooks Desktop-verbinding werkt momenteel niet. Probeer het later nog eens of <a href="${valetorLink}">neem contact op met Valetor</a> als het probleem zich blijft voordoen.</centered-text></muted-text>`,
        setupErrorTitle: 'Er is iets misgegaan',
        title: 'Open deze link om te verbinden',
    },
    tagsDisplayedAsDescription: 'Regelniveau',
} satisfies TranslationTable['workspace']['qbd'];
