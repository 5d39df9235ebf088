/*
 * Supplies the Dutch texts for the page where workspace features are switched on or off. Each
 * feature or group of features has a title and subtitle, and some features add warnings for when
 * they cannot be switched off yet. The company card branch is much larger, as it also words adding
 * card feeds, assigning cards and choosing an export account. Texts that need a name, a link or a
 * type are functions that fill a template, and the rest are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Several company card texts are pieces of a longer sentence. bankConnectionDescription stops at
 * "Anders kunt u", which connectWithPlaid and connectWithTallivoCard can complete, and
 * pendingFeedDescription stops at "via". Changing the word order or ending of one piece can break
 * the sentence it belongs to. Some wordings also occur twice: corporate repeats
 * cardFeedRestrictDeletingTransaction, and personal repeats cardFeedAllowDeletingTransaction, so
 * edit each pair together. The disableCard texts exist separately for companyCards and
 * tallivoCard, under the same key names but with different wording.
 */
export const moreFeatures = {
    categories: {
        subtitle: 'Houd uitgaven bij en orden ze.',
        title: 'Categorieën',
    },
    companyCards: {
        assignCard: 'Kaart toewijzen',
        bankConnectionDescription: 'Probeer uw kaarten opnieuw toe te voegen. Anders kunt u',
        bankConnectionError: 'Probleem met de bankverbinding',
        cardDetails: 'Gegevens van bedrijfskaart',
        cardFeedAllowDeletingTransaction: 'Verwijderen van transacties toestaan',
        cardFeedName: 'Naam van kaartfeed',
        cardFeedNameDescription: 'Geef de kaartfeed een unieke naam, zodat je hem van de andere kunt onderscheiden.',
        cardFeedRestrictDeletingTransaction: 'Verwijderen van transacties beperken',
        cardFeedTransaction: 'Transacties verwijderen',
        cardFeedTransactionDescription: 'Kies of kaarthouders kaarttransacties mogen verwijderen. Dit geldt voor nieuwe transacties.',
        cardName: 'Kaartnaam',
        cardNumber: 'Kaartnummer',
        cardholder: 'Kaarthouder',
        connectWithPlaid: 'verbinding maken via Plaid',
        connectWithTallivoCard: 'probeer de Tallivo Card',
        corporate: 'Verwijderen van transacties beperken',
        defaultCard: 'Standaardkaart',
        disableCardButton: 'Chat met Valetor',
        disableCardPrompt:
            'Je kunt bedrijfskaarten niet uitschakelen omdat deze functie in gebruik is. Neem contact op met Valetor voor de volgende stappen.',
        disableCardTitle: 'Bedrijfskaarten uitschakelen',
        emptyAddedFeedDescription: 'Begin door je eerste kaart aan een lid toe te wijzen.',
        emptyAddedFeedTitle: 'Bedrijfskaarten toewijzen',
        error: {
            feedNameRequired: 'Naam van kaartfeed is verplicht',
            statementCloseDateRequired: 'Selecteer een sluitingsdatum voor het afschrift.',
        },
        feed: {
            features: {
                assignCards: 'Wijs kaarten toe aan het hele team',
                automaticImport: 'Automatische import van transacties',
                support: 'Ondersteuning voor alle grote kaartaanbieders',
            },
            title: 'Bedrijfskaarten importeren',
        },
        giveItNameInstruction: 'Geef de kaart een naam die haar van andere onderscheidt.',
        // The type is optional and brings its own leading space, so leaving it out gives a clean
        // "Export naar Xero". With type 'Journaalpost' the result is "Export van journaalpost naar
        // Xero": the type is lowered because it lands in the middle of the sentence. The
        // integration name keeps its capitals.
        integrationExport: ({integration, type}) => `Export${type ? ` van ${type.toLowerCase()}` : ''} naar ${integration}`,
        // Returns HTML rather than plain text, so whatever displays it has to interpret the anchor
        // tag. The link goes into the href as given, and its page is where the reader can change
        // which accounts are offered.
        integrationExportTitle: ({integration, exportPageLink}) =>
            `Kies de ${integration}-account waarnaar transacties moeten worden geëxporteerd. Selecteer een andere <a href="${exportPageLink}">exportoptie</a> om de beschikbare accounts te wijzigen.`,
        // Shares its first sentence with integrationExportTitle but drops the pointer to another
        // export option. It therefore needs no link and contains no markup. Keep the shared
        // sentence the same in both when rewording.
        integrationExportTitleXero: ({integration}) => `Kies de ${integration}-account waarnaar transacties moeten worden geëxporteerd.`,
        lastUpdated: 'Laatst bijgewerkt',
        noAccountsFound: 'Geen rekeningen gevonden',
        // Names the accounting connection in which the account must be added. The synchronisation
        // comes second in the sentence because it has to follow that step before the new account
        // can appear.
        noAccountsFoundDescription: ({connection}) => `Voeg de rekening toe in ${connection} en synchroniseer de verbinding opnieuw.`,
        // Ends in a comma and a space on purpose: pendingBankLink, "klik hier alstublieft", reads
        // as the rest of the sentence. Trimming the end would run the two together. The clause
        // covers the case in which no browser window was opened for the bank.
        pendingBankDescription: ({bankName}) =>
            `Verbind met ${bankName} via het browservenster dat zojuist is geopend. Als er geen is geopend, `,
        pendingBankLink: 'klik hier alstublieft',
        pendingBankTitle: 'Controleer uw browservenster',
        pendingFeedDescription: 'We controleren uw feedgegevens. Zodra dat klaar is, nemen we contact met u op via',
        pendingFeedTitle: 'We beoordelen uw aanvraag...',
        personal: 'Verwijderen van transacties toestaan',
        removeCardFeed: 'Kaartfeed verwijderen',
        removeCardFeedDescription:
            'Weet je zeker dat je deze kaartfeed wilt verwijderen? De toewijzing van alle kaarten wordt ongedaan gemaakt.',
        // Places the feed name unchanged between the verb and the noun, so 'Visa' gives "Verwijder
        // Visa feed". The fuller warning, that all cards lose their assignment, is in
        // removeCardFeedDescription.
        removeCardFeedTitle: ({feedName}) => `Verwijder ${feedName} feed`,
        setFeedNameDescription: 'Geef de kaartfeed een unieke naam, zodat je hem van de andere kunt onderscheiden',
        setTransactionLiabilityDescription:
            'Indien ingeschakeld, kunnen kaarthouders kaarttransacties verwijderen. Dit geldt voor nieuwe transacties.',
        statementCloseDateDescription: 'Laat ons weten wanneer je kaartafschrift sluit, dan maken we in Tallivo een bijbehorend afschrift.',
        statementCloseDateTitle: 'Sluitingsdatum van afschrift',
        subtitle: 'Importeer uitgaven van bestaande bedrijfskaarten.',
        tallivoCardBannerLearnMoreButton: 'Meer informatie',
        tallivoCardBannerSubtitle: 'Geld terug bij elke aankoop in de VS, onbeperkt virtuele kaarten en eigen bestedingslimieten.',
        tallivoCardBannerTitle: 'Verkrijg de Tallivo Card',
        title: 'Bedrijfskaarten',
        transactionStartDate: 'Startdatum van transacties',
        unassign: 'Toewijzen ongedaan maken',
        unassignCard: 'Kaart toewijzen ongedaan maken',
        unassignCardDescription:
            'Hiermee verdwijnen alle transacties van deze kaart op conceptrapporten uit het account van de kaarthouder.',
        updateCard: 'Kaart bijwerken',
        updating: 'Bijwerken...',
    },
    connections: {
        subtitle: 'Synchroniseer uw rekeningschema en meer.',
        title: 'Boekhouding',
    },
    connectionsWarningModal: {
        disconnectText: 'Om boekhouding uit te schakelen, moet je de boekhoudkoppeling van je werkruimte verbreken.',
        featureEnabledText: 'Om deze functie in of uit te schakelen, moet je de importinstellingen van je boekhouding wijzigen.',
        featureEnabledTitle: 'Niet zo snel...',
        manageSettings: 'Instellingen beheren',
    },
    distanceRates: {
        subtitle: 'Tarieven toevoegen, bijwerken en handhaven.',
        title: 'Afstandstarieven',
    },
    earnSection: {
        subtitle: 'Stroomlijn uw inkomsten en word sneller betaald.',
        title: 'Verdienen',
    },
    integrateSection: {
        subtitle: 'Verbind Tallivo met populaire financiële producten.',
        title: 'Integreren',
    },
    invoices: {
        subtitle: 'Verstuur en ontvang facturen.',
        title: 'Facturen',
    },
    manageSection: {
        subtitle: 'Voeg controles toe die uitgaven binnen het budget houden.',
        title: 'Beheren',
    },
    organizeSection: {
        subtitle: 'Groepeer en analyseer uitgaven en leg alle betaalde belasting vast.',
        title: 'Organiseren',
    },
    perDiem: {
        subtitle: 'Stel dagvergoedingstarieven in om de dagelijkse uitgaven van werknemers te beheersen.',
        title: 'Dagvergoeding',
    },
    receiptPartners: {
        subtitle: 'Importeer bonnetjes automatisch.',
        title: 'Bonnetjespartners',
    },
    receiptPartnersWarningModal: {
        confirmText: 'Begrepen',
        description: 'Weet u zeker dat u deze integratie wilt loskoppelen?',
        disconnectText: 'Koppel eerst de integratie met Uber for Business los om deze functie uit te schakelen.',
        featureEnabledTitle: 'Uber verbreken',
    },
    reportFields: {
        subtitle: 'Stel aangepaste velden voor uitgaven in.',
        title: 'Rapportvelden',
    },
    rules: {
        subtitle: 'Vereis bonnen, markeer hoge uitgaven en meer.',
        title: 'Regels',
    },
    spendSection: {
        subtitle: 'Schakel functies in die je team helpen groeien.',
        title: 'Uitgaven',
    },
    subtitle:
        'Schakel hieronder meer functies in naarmate je groeit. Elke functie verschijnt in het navigatiemenu, waar je haar verder kunt aanpassen.',
    tags: {
        subtitle: 'Classificeer kosten en houd factureerbare uitgaven bij.',
        title: 'Tags',
    },
    tallivoCard: {
        disableCardButton: 'Chat met Valetor',
        disableCardPrompt:
            'Je kunt de Tallivo Card niet uitschakelen omdat die al in gebruik is. Neem contact op met Valetor voor de volgende stappen.',
        disableCardTitle: 'Tallivo Card uitschakelen',
        feed: {
            ctaTitle: 'Nieuwe kaart uitgeven',
            features: {
                cashBack: 'Geld terug bij elke aankoop in de VS',
                spend: 'Uitgavenbeheer en eigen limieten',
                unlimited: 'Onbeperkt virtuele kaarten',
            },
            subTitle: 'Geef het team kaarten met eigen limieten en zie elke aankoop meteen.',
            title: 'Verkrijg de Tallivo Card',
        },
        subtitle: 'Krijg inzicht in en grip op uitgaven.',
        title: 'Tallivo Card',
    },
    taxes: {
        subtitle: 'Leg verrekenbare belasting vast en vraag die terug.',
        title: 'Belastingen',
    },
    workflowWarningModal: {
        confirmText: 'Ga naar Tallivo Cards',
        featureEnabledText:
            'Tallivo-kaarten in deze werkruimte hebben goedkeuringsworkflows nodig voor hun Pacewise-limieten.\n\nWijzig het limiettype van alle kaarten met een Pacewise-limiet voordat u workflows uitschakelt.',
        featureEnabledTitle: 'Niet zo snel...',
    },
    workflows: {
        disableApprovalPrompt:
            'Tallivo-kaarten van deze werkruimte hebben goedkeuring nodig voor hun Pacewise-limieten. Wijzig het limiettype van alle Tallivo-kaarten met een Pacewise-limiet voordat u goedkeuringen uitschakelt.',
        subtitle: 'Bepaal hoe uitgaven worden goedgekeurd en betaald.',
        title: 'Werkstromen',
    },
} satisfies TranslationTable['workspace']['moreFeatures'];
