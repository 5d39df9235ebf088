/*
 * Provides the German texts for connecting company card feeds and assigning the cards to members.
 * Adding a feed runs through country, bank, feed type and provider, then instructions for enabling
 * the feed and a form for its identifiers. Instructions differ by route: direct connections share
 * one introduction built by `feedIntroduction`, while commercial feeds and Stripe have their own
 * numbered steps. The remaining entries cover choosing a card, a start date and a statement close
 * date, and the chat messages posted after an assignment.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Builds the introduction shared by the direct connections, so a change of wording here reaches
 * `heading`, `mastercard` and `visa` together. The issuer follows „mit“ and therefore has to be in
 * the dative: a brand name fits unchanged, but a descriptive phrase must be inflected by the
 * caller, as in „Ihrem Kartenaussteller“.
 */
function feedIntroduction(issuer: string) {
    // The text ends in a colon after a blank line, so it is a lead-in that needs steps displayed
    // below it.
    return `Wir haben eine direkte Integration mit ${issuer} und können Ihre Transaktionsdaten schnell und genau in Tallivo übernehmen.\n\nUm loszulegen, einfach:`;
}

/**
 * The keys `cdf`, `vcf` and `gl1025` recur in `cardProviders`, `enableFeed` and `feedDetails`,
 * giving each of these feeds its label, its instructions and its form texts. A new feed of this
 * kind needs an entry in all three groups. `stripe` has a label and instructions but no
 * `feedDetails`. The upper-case keys under `statementCloseDate` are looked up by name as well, so
 * they must not be changed to match the style of the others.
 */
export const companyCards = {
    addCards: 'Karten hinzufügen',
    addNewCard: {
        amexBusiness: 'Wählen Sie dies aus, wenn auf der Vorderseite Ihrer Karten "Business" steht.',
        amexCorporate: 'Wählen Sie dies aus, wenn auf der Vorderseite Ihrer Karten „Corporate“ steht.',
        amexPersonal: 'Wählen Sie dies aus, wenn Ihre Karten privat sind.',
        cardProviders: {
            cdf: 'Mastercard Commercial Cards',
            gl1025: 'American Express Corporate Cards',
            stripe: 'Stripe-Karten',
            vcf: 'Visa Commercial Cards',
        },
        commercialFeedDetails:
            'Muss mit Ihrer Bank eingerichtet werden. Die übliche Wahl größerer Unternehmen und oft die beste Option, wenn Sie die Voraussetzungen erfüllen.',
        commercialFeedPlaidDetails:
            'Muss mit Ihrer Bank eingerichtet werden, wir begleiten Sie dabei. Meist nur für größere Unternehmen verfügbar.',
        directFeedDetails: 'Der einfachste Weg. Melden Sie sich mit den Zugangsdaten Ihrer Karte an und verbinden Sie sich sofort.',
        enableFeed: {
            // These instructions use Markdown, with links as `[text](address)` and emphasis as
            // `*text*`, unlike the tag-based entries elsewhere in this object. The `\n\n` between
            // steps separates them into paragraphs; without it the numbered steps would run
            // together.
            cdf: () =>
                `1. Lesen Sie [diesen Hilfeartikel](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) mit einer ausführlichen Anleitung zur Einrichtung Ihrer Mastercard Commercial Cards.\n\n2. [Kontaktieren Sie Ihre Bank](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}), um zu klären, ob sie einen kommerziellen Feed für Ihr Programm unterstützt, und bitten Sie sie, ihn zu aktivieren.\n\n3. *Sobald der Feed aktiviert ist und Sie seine Daten haben, fahren Sie mit dem nächsten Schritt fort.*`,
            // This route differs from the other commercial feeds in its second step: the user
            // waits for a letter from the card company and does not contact a bank.
            gl1025: () =>
                `1. Lesen Sie [diesen Hilfeartikel](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP}), um zu erfahren, ob American Express einen kommerziellen Feed für Ihr Programm aktivieren kann.\n\n2. Sobald der Feed aktiviert ist, sendet Ihnen Amex ein Freischaltungsschreiben.\n\n3. *Sobald Sie die Feed-Daten haben, fahren Sie mit dem nächsten Schritt fort.*`,
            // The general variant for when no particular brand is named; the phrase is already in
            // the dative that `feedIntroduction` needs.
            heading: () => feedIntroduction('Ihrem Kartenaussteller'),
            mastercard: () => feedIntroduction('Mastercard'),
            // The last step tells the user to submit, because here the feed is added on the user's
            // behalf and no feed data has to be entered.
            stripe: () =>
                `1. Öffnen Sie das Stripe-Dashboard und gehen Sie zu [Einstellungen](${CONST.COMPANY_CARDS_STRIPE_HELP}).\n\n2. Klicken Sie unter Produktintegrationen neben Tallivo auf Aktivieren.\n\n3. Sobald der Feed aktiviert ist, klicken Sie unten auf Einreichen, und wir fügen ihn hinzu.`,
            // The provider becomes the first part of a hyphenated compound: 'Visa' gives
            // „Aktivieren Sie Ihren Visa-Feed“.
            title: ({provider}) => `Aktivieren Sie Ihren ${provider}-Feed`,
            // Follows the same three steps as `cdf`, with its own help address and card programme,
            // so a change to the shared wording has to be made in both.
            vcf: () =>
                `1. Lesen Sie [diesen Hilfeartikel](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) mit einer ausführlichen Anleitung zur Einrichtung Ihrer Visa Commercial Cards.\n\n2. [Kontaktieren Sie Ihre Bank](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}), um zu klären, ob sie einen kommerziellen Feed für Ihr Programm unterstützt, und bitten Sie sie, ihn zu aktivieren.\n\n3. *Sobald der Feed aktiviert ist und Sie seine Daten haben, fahren Sie mit dem nächsten Schritt fort.*`,
            visa: () => feedIntroduction('Visa'),
        },
        enterNameOfBank: 'Namen der Bank eingeben',
        error: {
            pleaseSelectBank: 'Bitte wählen Sie eine Bank aus, bevor Sie fortfahren.',
            pleaseSelectBankAccount: 'Bitte wählen Sie ein Bankkonto aus, bevor Sie fortfahren.',
            pleaseSelectCountry: 'Bitte wählen Sie ein Land aus, bevor Sie fortfahren.',
            pleaseSelectFeedType: 'Bitte wählen Sie einen Feed-Typ aus, bevor Sie fortfahren.',
            pleaseSelectProvider: 'Bitte wählen Sie einen Kartenanbieter, bevor Sie fortfahren.',
        },
        exitModal: {
            cancelText: 'Überspringen',
            confirmText: 'Problem melden',
            prompt: 'Sie haben das Hinzufügen Ihrer Karten nicht abgeschlossen. Falls ein Problem aufgetreten ist, sagen Sie uns Bescheid, damit wir helfen können.',
            title: 'Funktioniert etwas nicht?',
        },
        feedDetails: {
            cdf: {
                distributionLabel: 'Distribution-ID',
                helpLabel: 'Wo finde ich die Distribution-ID?',
                title: 'Wie lautet die Distribution-ID von Mastercard?',
            },
            gl1025: {
                fileNameLabel: 'Name der Lieferdatei',
                helpLabel: 'Wo finde ich den Namen der Lieferdatei?',
                title: 'Wie heißt die Amex-Lieferdatei?',
            },
            vcf: {
                bankLabel: 'ID des Finanzinstituts (Bank)',
                companyLabel: 'Unternehmens-ID',
                helpLabel: 'Wo finde ich diese IDs?',
                processorLabel: 'ID des Zahlungsabwicklers',
                title: 'Wie lauten die Daten des Visa-Feeds?',
            },
        },
        howDoYouWantToConnect: 'Wie möchten Sie sich mit Ihrer Bank verbinden?',
        // Reads the help address when called and returns markup, in which only the word „Optionen“
        // is linked.
        learnMoreAboutOptions: () =>
            `<muted-text>Erfahren Sie mehr über diese <a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">Optionen</a>.</muted-text>`,
        other: 'Andere',
        whatBankIssuesCard: 'Welche Bank stellt diese Karten aus?',
        whereIsYourBankLocated: 'Wo hat Ihre Bank ihren Sitz?',
        whoIsYourBankAccount: 'Wer ist Ihre Bank?',
        yourCardProvider: 'Wer ist Ihr Kartenanbieter?',
    },
    assignCard: 'Karte zuweisen',
    // Begins with the lower-case verb „hat“, so it must be displayed after the name of the person
    // who made the assignment. `link` takes the place of the noun after „eine“ and should
    // therefore be a ready-made link whose text is feminine, such as „Firmenkarte“.
    assignedCard: ({assignee, link}) =>
        `hat ${assignee} eine ${link} zugewiesen! Importierte Transaktionen werden in diesem Chat angezeigt.`,
    // The same sentence without the remark about transactions, for a chat in which the imported
    // transactions will not appear.
    assignedCardElsewhere: ({assignee, link}) => `hat ${assignee} eine ${link} zugewiesen.`,
    brokenConnectionError:
        '<rbr>Die Verbindung zum Karten-Feed ist unterbrochen. Bitte <a href="#">Melden Sie sich bei Ihrer Bank an</a> damit wir die Verbindung erneut herstellen können.</rbr>',
    card: 'Karte',
    cardName: 'Kartenname',
    cardNumber: 'Kartennummer',
    cardholder: 'Karteninhaber',
    chooseCard: 'Karte auswählen',
    chooseCardFeed: 'Karten-Feed auswählen',
    // `<valetor-link>` has no address of its own, so the component that renders the text has to
    // supply the target. The assignee is inserted inside `<strong>` as passed.
    chooseCardFor: ({assignee}) =>
        `Wählen Sie eine Karte für <strong>${assignee}</strong>. Können Sie die gesuchte Karte nicht finden? <valetor-link>Teilen Sie es uns mit.</valetor-link>`,
    chooseTransactionStartDate: 'Wählen Sie ein Startdatum für die Transaktion',
    commercialFeed: 'Kommerzieller Feed',
    companyCard: 'Firmenkarte',
    confirmationDescription: 'Wir beginnen sofort mit dem Import der Transaktionen.',
    customCloseDate: 'Individuelles Abschlussdatum',
    customStartDate: 'Individuelles Startdatum',
    directFeed: 'Direkt-Feed',
    // As with other names in these texts, „von“ avoids a genitive ending, which would be awkward
    // for names ending in „s“.
    cardOfHolder: ({name}) => `Karte von ${name}`,
    // Joins the name with a hyphen to form a compound, so 'Visa' gives „Visa-Karten“; a name that
    // already ends in „Karten“ would repeat the word.
    feedName: ({feedName}) => `${feedName}-Karten`,
    findCard: 'Karte finden',
    fromTheBeginning: 'Von Anfang an',
    letsDoubleCheck: 'Prüfen wir noch einmal, ob alles stimmt.',
    noActiveCards: 'Keine aktiven Karten in diesem Feed',
    selectCards: 'Karten auswählen',
    somethingMightBeBroken:
        '<muted-text><centered-text>Vielleicht liegt auch eine Störung vor. Wie auch immer, wenn Sie Fragen haben, wenden Sie <valetor-link>sich an Valetor</valetor-link>.</centered-text></muted-text>',
    startDateDescription:
        'Wir importieren alle Transaktionen ab diesem Datum. Ohne Datum gehen wir so weit zurück, wie Ihre Bank es erlaubt.',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: 'Individueller Tag des Monats',
        LAST_BUSINESS_DAY_OF_MONTH: 'Letzter Geschäftstag des Monats',
        LAST_DAY_OF_MONTH: 'Letzter Tag des Monats',
    },
    ukRegulation:
        'Tallivo, Inc. ist ein Vertreter von Plaid Financial Ltd., einem zugelassenen Zahlungsinstitut, das von der Financial Conduct Authority gemäß den Payment Services Regulations 2017 reguliert wird (Firmennummer: 804718). Plaid erbringt für Sie regulierte Kontoinformationsdienste über Tallivo Limited als Vertreter.',
    whoNeedsCardAssigned: 'Wem soll eine Karte zugewiesen werden?',
} satisfies TranslationTable['workspace']['companyCards'];
