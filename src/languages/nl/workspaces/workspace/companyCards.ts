/*
 * Supplies the Dutch wording for linking company card feeds to a workspace and assigning the cards
 * to members. The addNewCard texts cover the setup: country and bank, type of feed, instructions
 * for switching it on, and the feed identifiers. The remaining texts cover choosing a card, its
 * holder and a start date, and messages about assignments or a broken connection. feedIntroduction
 * builds a shared opening for several issuers, while other feeds have numbered steps of their own.
 * Help addresses come from CONST, and names come in as arguments.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Shared by heading, mastercard and visa, so an edit here changes all three. issuer lands
 * mid-sentence after "met", which is why heading can pass a lower-case phrase instead of a brand
 * name.
 */
function feedIntroduction(issuer: string) {
    // The blank line and the closing 'Zo begint u:' announce steps that this text does not
    // contain, so they have to be shown after it.
    return `We hebben een directe integratie met ${issuer} en kunnen uw transactiegegevens snel en nauwkeurig in Tallivo importeren.\n\nZo begint u:`;
}

/**
 * Two notations occur in this object. The enableFeed steps use Markdown links and asterisks, while
 * texts such as learnMoreAboutOptions and chooseCardFor use HTML-like tags, so a text moved
 * between the groups must be rewritten in the other notation. The upper-case keys under
 * statementCloseDate differ from their camelCase neighbours and cannot be restyled without failing
 * the satisfies check.
 */
export const companyCards = {
    addCards: 'Kaarten toevoegen',
    addNewCard: {
        amexBusiness: 'Kies dit als er “Business” op de voorkant van uw kaarten staat',
        amexCorporate: 'Kies dit als er “Corporate” op de voorkant van uw kaarten staat',
        amexPersonal: 'Kies dit als uw kaarten persoonlijk zijn',
        cardProviders: {
            cdf: 'Mastercard Commercial Cards',
            gl1025: 'American Express Corporate Cards',
            stripe: 'Stripe-kaarten',
            vcf: 'Visa Commercial Cards',
        },
        commercialFeedDetails:
            'Moet met uw bank worden ingesteld. Dit is de gebruikelijke keuze van grotere bedrijven en vaak de beste optie als u ervoor in aanmerking komt.',
        commercialFeedPlaidDetails: 'Moet met uw bank worden ingesteld, wij helpen u daarbij. Meestal alleen voor grotere bedrijven.',
        directFeedDetails: 'De eenvoudigste manier. Log in met de inloggegevens van uw kaart en maak meteen verbinding.',
        enableFeed: {
            // Both links read the same constant, so the help article and the advice to contact the
            // bank open one page. The asterisks emphasise the third step as a whole, and the
            // double line breaks keep the steps in separate paragraphs.
            cdf: () =>
                `1. Bezoek [dit helpartikel](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) voor gedetailleerde instructies over hoe u uw Mastercard Commercial Cards kunt instellen.\n\n2. [Neem contact op met uw bank](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) om te verifiëren of zij een commerciële feed voor uw programma ondersteunen, en vraag hen om deze in te schakelen.\n\n3. *Zodra de feed is ingeschakeld en u de details heeft, ga verder naar het volgende scherm.*`,
            // Differs from cdf and vcf in that the issuer itself switches on the feed and sends a
            // letter, so there is one link and no step for contacting a bank.
            gl1025: () =>
                `1. Bezoek [dit hulpartikel](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP}) om te zien of American Express een commerciële feed voor uw programma kan inschakelen.\n\n2. Zodra de feed is ingeschakeld, stuurt Amex u een productiefbrief.\n\n3. *Zodra u de feedgegevens heeft, gaat u verder naar het volgende scherm.*`,
            // Generic version for when no issuer is named: the sentence reads 'een directe
            // integratie met uw kaartuitgever'.
            heading: () => feedIntroduction('uw kaartuitgever'),
            mastercard: () => feedIntroduction('Mastercard'),
            // The third step points to a button below, so this text has to stand above that
            // button. The labels it quotes must agree with what the user sees on screen.
            stripe: () =>
                `1. Bezoek het Dashboard van Stripe en ga naar [Instellingen](${CONST.COMPANY_CARDS_STRIPE_HELP}).\n\n2. Klik onder Productintegraties op Inschakelen naast Tallivo.\n\n3. Zodra de feed is ingeschakeld, klik op Verzenden hieronder en we zullen eraan werken om het toe te voegen.`,
            // The hyphen is fixed in the template: provider 'Visa' gives 'Schakel uw Visa-feed
            // in', so the argument must come without one.
            title: ({provider}) => `Schakel uw ${provider}-feed in`,
            // Follows the same three steps as cdf, with one Visa constant behind both links. The
            // texts are separate copies, so a change in the procedure has to be made in both.
            vcf: () =>
                `1. Bezoek [dit hulpartikel](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) voor gedetailleerde instructies over hoe u uw Visa Commercial Cards instelt.\n\n2. [Neem contact op met uw bank](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) om te verifiëren of zij een commerciële feed voor uw programma ondersteunen, en vraag hen om deze in te schakelen.\n\n3. *Zodra de feed is ingeschakeld en u de details heeft, gaat u verder naar het volgende scherm.*`,
            visa: () => feedIntroduction('Visa'),
        },
        enterNameOfBank: 'Voer de naam van de bank in',
        error: {
            pleaseSelectBank: 'Selecteer eerst een bank',
            pleaseSelectBankAccount: 'Selecteer eerst een bankrekening',
            pleaseSelectCountry: 'Selecteer eerst een land',
            pleaseSelectFeedType: 'Selecteer eerst een feedtype',
            pleaseSelectProvider: 'Selecteer eerst een kaartaanbieder',
        },
        exitModal: {
            cancelText: 'Overslaan',
            confirmText: 'Probleem melden',
            prompt: 'U hebt het toevoegen van uw kaarten niet afgerond. Liep u tegen een probleem aan, laat het ons dan weten, zodat we kunnen helpen.',
            title: 'Werkt er iets niet?',
        },
        feedDetails: {
            cdf: {
                distributionLabel: 'Distributie-ID',
                helpLabel: 'Waar vind ik de distributie-ID?',
                title: 'Wat is de distributie-ID van Mastercard?',
            },
            gl1025: {
                fileNameLabel: 'Naam van leveringsbestand',
                helpLabel: 'Waar vind ik de naam van het leveringsbestand?',
                title: 'Wat is de naam van het Amex-leveringsbestand?',
            },
            vcf: {
                bankLabel: 'ID van financiële instelling (bank)',
                companyLabel: 'Bedrijfs-ID',
                helpLabel: "Waar vind ik deze ID's?",
                processorLabel: 'Verwerker-ID',
                title: 'Wat zijn de gegevens van de Visa-feed?',
            },
        },
        howDoYouWantToConnect: 'Hoe wilt u verbinding maken met uw bank?',
        // Just the word "opties" is linked, so a rewrite has to keep the anchor around a word that
        // makes sense as a link.
        learnMoreAboutOptions: () =>
            `<muted-text>Meer informatie over deze <a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">opties</a>.</muted-text>`,
        other: 'Andere',
        whatBankIssuesCard: 'Welke bank geeft deze kaarten uit?',
        whereIsYourBankLocated: 'Waar is uw bank gevestigd?',
        whoIsYourBankAccount: 'Wat is uw bank?',
        yourCardProvider: 'Wie is uw kaartaanbieder?',
    },
    assignCard: 'Kaart toewijzen',
    // Starts with a lower-case verb and no subject, so it has to follow the name of whoever
    // assigned the card. link stands after "een" and must read as a noun.
    assignedCard: ({assignee, link}) =>
        `heeft ${assignee} een ${link} toegewezen! Geïmporteerde transacties zullen in deze chat verschijnen.`,
    // Leaves out the sentence saying that imported transactions appear in this chat, which suits
    // places where that does not hold.
    assignedCardElsewhere: ({assignee, link}) => `heeft ${assignee} een ${link} toegewezen.`,
    brokenConnectionError:
        '<rbr>De verbinding met de kaartfeed is verbroken. Om die te herstellen: <a href="#">log in op uw bank</a>.</rbr>',
    card: 'Kaart',
    cardName: 'Kaartnaam',
    cardNumber: 'Kaartnummer',
    cardholder: 'Kaarthouder',
    chooseCard: 'Kies een kaart',
    chooseCardFeed: 'Kies een kaartfeed',
    // The support link is a custom tag without an address, so the renderer has to supply the
    // target.
    chooseCardFor: ({assignee}) =>
        `Kies een kaart voor <strong>${assignee}</strong>. Kun je de kaart die je zoekt niet vinden? <valetor-link>Laat het ons weten.</valetor-link>`,
    chooseTransactionStartDate: 'Kies een startdatum voor transacties',
    commercialFeed: 'Commerciële feed',
    companyCard: 'bedrijfskaart',
    confirmationDescription: 'We beginnen direct met het importeren van transacties.',
    customCloseDate: 'Aangepaste sluitingsdatum',
    customStartDate: 'Aangepaste startdatum',
    directFeed: 'Direct feed',
    // The "van" phrase works for names with any ending, so no possessive form has to be built.
    cardOfHolder: ({name}) => `Kaart van ${name}`,
    // Uses the plural because a feed can hold several cards: feedName 'Visa' gives 'Kaarten van
    // Visa'.
    feedName: ({feedName}) => `Kaarten van ${feedName}`,
    findCard: 'Kaart zoeken',
    fromTheBeginning: 'Vanaf het begin',
    letsDoubleCheck: 'Laten we controleren of alles klopt.',
    noActiveCards: 'Geen actieve kaarten in deze feed',
    selectCards: 'Kaarten selecteren',
    somethingMightBeBroken:
        '<muted-text><centered-text>Of er is iets stuk. Hebt u vragen, <valetor-link>neem dan contact op met Valetor</valetor-link>.</centered-text></muted-text>',
    startDateDescription: 'We importeren alle transacties vanaf deze datum. Zonder datum gaan we zo ver terug als uw bank toestaat.',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: 'Aangepaste dag van de maand',
        LAST_BUSINESS_DAY_OF_MONTH: 'Laatste werkdag van de maand',
        LAST_DAY_OF_MONTH: 'Laatste dag van de maand',
    },
    ukRegulation:
        'Tallivo, Inc. is een agent van Plaid Financial Ltd., een erkende betaalinstelling onder toezicht van de Financial Conduct Authority krachtens de Payment Services Regulations 2017 (referentienummer: 804718). Plaid levert u gereguleerde rekeninginformatiediensten via Tallivo Limited als zijn agent.',
    whoNeedsCardAssigned: 'Wie moet een kaart toegewezen krijgen?',
} satisfies TranslationTable['workspace']['companyCards'];
