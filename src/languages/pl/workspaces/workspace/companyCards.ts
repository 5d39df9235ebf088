/*
 * Holds the Polish texts for connecting company card feeds and assigning the cards to members. The
 * addNewCard branch follows the setup path, from picking a bank, country and feed type through the
 * instructions for enabling a feed to the details it asks for; the remaining entries cover card
 * assignment and transaction start dates. Three introductions share one helper, so their common
 * sentence is written once. Some texts use Markdown and others HTML, so each has to reach a
 * renderer that understands its format.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Builds the opening sentence shared by the heading, mastercard and visa entries. The argument is
 * the object of "Mamy", so it must be a phrase in the Polish accusative, such as "globalne
 * integracje z Visa". The result ends with a colon after a blank line, so the caller is expected
 * to show the steps right below it.
 */
function feedIntroduction(integration: string) {
    return `Mamy ${integration}, dzięki czemu szybko i dokładnie przeniesiemy dane Twoich transakcji do Tallivo.\n\nAby rozpocząć, wystarczy:`;
}

/**
 * The keys cdf, gl1025 and vcf recur in cardProviders, enableFeed and feedDetails, giving a
 * provider's name, its instructions and the labels for its identifiers. A change to one provider
 * usually touches all three groups. The stripe key appears in the first two only, as no feed
 * details are worded for it. The satisfies check reports missing or misspelled keys, and also
 * gives the destructured parameters below their types.
 */
export const companyCards = {
    addCards: 'Dodaj karty',
    addNewCard: {
        amexBusiness: 'Wybierz to, jeśli na przodzie twoich kart jest napis „Business”',
        amexCorporate: 'Wybierz to, jeśli na przedniej stronie Twoich kart jest napis „Corporate”',
        amexPersonal: 'Wybierz to, jeśli Twoje karty są prywatne',
        cardProviders: {
            cdf: 'Karty Komercyjne Mastercard',
            gl1025: 'American Express Corporate Cards',
            stripe: 'Karty Stripe',
            vcf: 'Karty Komercyjne Visa',
        },
        commercialFeedDetails:
            'Wymaga konfiguracji w banku. To typowy wybór większych firm i często najlepsza opcja, jeśli spełniasz warunki.',
        commercialFeedPlaidDetails:
            'Wymaga konfiguracji w banku, ale przeprowadzimy Cię przez nią. Zwykle dostępny tylko dla większych firm.',
        directFeedDetails: 'Najprostszy sposób. Zaloguj się danymi swojej karty i połącz od razu.',
        enableFeed: {
            // Returns Markdown, not HTML: square brackets make links and single asterisks
            // emphasise the last step. The escaped newlines put a blank line between the numbered
            // steps, and removing them would run the steps together.
            cdf: () =>
                `1. Przeczytaj [ten artykuł pomocy](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}), aby dowiedzieć się, jak skonfigurować Karty Komercyjne Mastercard.\n\n2. [Skontaktuj się z bankiem](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}), aby sprawdzić, czy obsługuje kanał komercyjny dla Twojego programu, i poproś o jego włączenie.\n\n3. *Gdy kanał zostanie włączony i będziesz mieć jego szczegóły, przejdź do następnego ekranu.*`,
            // Has the same three-step Markdown layout as cdf, but the second step tells the user
            // to expect a letter from the issuer instead of contacting a bank. The last step
            // assumes the feed information is at hand, which the gl1025 labels in feedDetails then
            // ask for.
            gl1025: () =>
                `1. Przeczytaj [ten artykuł pomocy](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP}), aby sprawdzić, czy American Express może włączyć kanał komercyjny dla Twojego programu.\n\n2. Gdy kanał zostanie włączony, Amex wyśle Ci list produkcyjny.\n\n3. *Gdy już masz informacje o kanale, przejdź do następnego ekranu.*`,
            // The general variant, which names no card network; it speaks of a direct integration
            // with whoever issued the card.
            heading: () => feedIntroduction('bezpośrednią integrację z wydawcą Twojej karty'),
            // Yields "Mamy globalne integracje z Mastercard, dzięki czemu..." followed by the
            // shared lead-in to the steps.
            mastercard: () => feedIntroduction('globalne integracje z Mastercard'),
            // The last step asks the user to submit, whereas the cdf, gl1025 and vcf instructions
            // send them on to a next screen to enter feed details. The menu names inside the text
            // refer to the provider's own dashboard, so they should match what the user sees
            // there.
            stripe: () =>
                `1. Odwiedź Dashboard Stripe i przejdź do [Ustawienia](${CONST.COMPANY_CARDS_STRIPE_HELP}).\n\n2. W sekcji Integracje Produktów kliknij Włącz obok Tallivo.\n\n3. Gdy kanał zostanie włączony, kliknij Prześlij poniżej, a my zajmiemy się jego dodaniem.`,
            // The provider name is put at the end unchanged, so a display name such as "Visa"
            // belongs here, not a key such as vcf.
            title: ({provider}) => `Włącz swój kanał ${provider}`,
            // Mirrors the cdf instructions with the Visa help address, so a change to the wording
            // of one normally belongs in the other as well.
            vcf: () =>
                `1. Przeczytaj [ten artykuł pomocy](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}), aby dowiedzieć się, jak skonfigurować Karty Komercyjne Visa.\n\n2. [Skontaktuj się z bankiem](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}), aby sprawdzić, czy obsługuje kanał komercyjny dla Twojego programu, i poproś o jego włączenie.\n\n3. *Gdy kanał zostanie włączony i będziesz mieć jego szczegóły, przejdź do następnego ekranu.*`,
            // Differs from the mastercard entry only in the network name handed to the helper.
            visa: () => feedIntroduction('globalne integracje z Visa'),
        },
        enterNameOfBank: 'Wprowadź nazwę banku',
        error: {
            pleaseSelectBank: 'Wybierz bank, aby kontynuować',
            pleaseSelectBankAccount: 'Wybierz konto bankowe, aby kontynuować',
            pleaseSelectCountry: 'Wybierz kraj, aby kontynuować',
            pleaseSelectFeedType: 'Wybierz typ kanału, aby kontynuować',
            pleaseSelectProvider: 'Wybierz dostawcę kart, aby kontynuować',
        },
        exitModal: {
            cancelText: 'Pomiń',
            confirmText: 'Zgłoś problem',
            prompt: 'Widzimy, że dodawanie kart nie zostało dokończone. Jeśli coś nie działa, daj nam znać, a pomożemy.',
            title: 'Coś nie działa?',
        },
        feedDetails: {
            cdf: {
                distributionLabel: 'ID dystrybucji',
                helpLabel: 'Gdzie znajdę ID dystrybucji?',
                title: 'Jakie jest ID dystrybucji Mastercard?',
            },
            gl1025: {
                fileNameLabel: 'Nazwa dostarczanego pliku',
                helpLabel: 'Gdzie znajdę nazwę dostarczanego pliku?',
                title: 'Jak nazywa się plik dostarczany przez Amex?',
            },
            vcf: {
                bankLabel: 'ID instytucji finansowej (banku)',
                companyLabel: 'ID firmy',
                helpLabel: 'Gdzie znajdę te identyfikatory?',
                processorLabel: 'ID operatora płatności',
                title: 'Jakie są dane kanału Visa?',
            },
        },
        howDoYouWantToConnect: 'Jak chcesz połączyć się z bankiem?',
        // Uses an HTML anchor inside muted-text, unlike the Markdown links in enableFeed, so the
        // two kinds of text cannot be swapped between renderers.
        learnMoreAboutOptions: () =>
            `<muted-text>Dowiedz się więcej o tych <a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">opcjach</a>.</muted-text>`,
        other: 'Inne',
        whatBankIssuesCard: 'Który bank wydaje te karty?',
        whereIsYourBankLocated: 'Gdzie znajduje się Twój bank?',
        whoIsYourBankAccount: 'Z jakiego banku korzystasz?',
        yourCardProvider: 'Kto jest dostawcą Twoich kart?',
    },
    assignCard: 'Przypisz kartę',
    // Starts in lower case because it continues a line that already names who did the assigning.
    // The link value is printed as received, so the caller must pass it ready for display. The
    // closing sentence promises transactions in this chat, which makes the text right only for the
    // chat where they will arrive.
    assignedCard: ({assignee, link}) => `przypisano użytkownikowi ${assignee}: ${link}. Zaimportowane transakcje pojawią się w tym czacie.`,
    // Same opening as assignedCard without the promise about imported transactions, for a chat in
    // which they will not appear.
    assignedCardElsewhere: ({assignee, link}) => `przypisano użytkownikowi ${assignee}: ${link}.`,
    brokenConnectionError:
        '<rbr>Połączenie z kanałem karty jest przerwane. Proszę <a href="#">zaloguj się do swojego banku</a> abyśmy mogli ponownie nawiązać połączenie.</rbr>',
    card: 'Karta',
    cardName: 'Nazwa karty',
    cardNumber: 'Numer karty',
    cardholder: 'Posiadacz karty',
    chooseCard: 'Wybierz kartę',
    chooseCardFeed: 'Wybierz kanał kart',
    // Emphasises the assignee with HTML and ends with a valetor-link element. That custom tag
    // carries no address of its own, so the renderer has to supply what happens on a click.
    chooseCardFor: ({assignee}) =>
        `Wybierz kartę dla <strong>${assignee}</strong>. Nie możesz znaleźć karty, której szukasz? <valetor-link>Daj nam znać.</valetor-link>`,
    chooseTransactionStartDate: 'Wybierz datę początkową transakcji',
    commercialFeed: 'Kanał komercyjny',
    companyCard: 'karta firmowa',
    confirmationDescription: 'Od razu zaczniemy importować transakcje.',
    customCloseDate: 'Własna data zamknięcia',
    customStartDate: 'Własna data początkowa',
    directFeed: 'Kanał bezpośredni',
    // The colon lets the holder's name stand in its basic form, with no Polish case ending to work
    // out.
    cardOfHolder: ({name}) => `Karta: ${name}`,
    // Begins in lower case and puts the noun before the name, so feedName "Visa" gives "karty
    // Visa".
    feedName: ({feedName}) => `karty ${feedName}`,
    findCard: 'Znajdź kartę',
    fromTheBeginning: 'Od początku',
    letsDoubleCheck: 'Sprawdźmy jeszcze raz, czy wszystko się zgadza.',
    noActiveCards: 'Brak aktywnych kart w tym kanale',
    selectCards: 'Wybierz karty',
    somethingMightBeBroken:
        '<muted-text><centered-text>Albo coś może być zepsute. W każdym razie, jeśli masz jakieś pytania, <valetor-link>skontaktuj się z Valetor</valetor-link>.</centered-text></muted-text>',
    startDateDescription:
        'Zaimportujemy wszystkie transakcje od tej daty. Jeśli jej nie podasz, sięgniemy tak daleko wstecz, jak pozwala Twój bank.',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: 'Niestandardowy dzień miesiąca',
        LAST_BUSINESS_DAY_OF_MONTH: 'Ostatni dzień roboczy miesiąca',
        LAST_DAY_OF_MONTH: 'Ostatni dzień miesiąca',
    },
    ukRegulation:
        'Tallivo, Inc. jest agentem Plaid Financial Ltd., autoryzowanej instytucji płatniczej nadzorowanej przez Financial Conduct Authority na podstawie Payment Services Regulations 2017 (numer referencyjny firmy: 804718). Plaid świadczy regulowane usługi dostępu do informacji o rachunku za pośrednictwem Tallivo Limited jako swojego agenta.',
    whoNeedsCardAssigned: 'Komu przypisać kartę?',
} satisfies TranslationTable['workspace']['companyCards'];
