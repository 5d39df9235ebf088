/*
 * Holds the Polish texts for the page where workspace features are switched on or off. Most
 * branches describe one feature or one section with a title and subtitle, while companyCards also
 * covers the management of card feeds. Separate branches word the warnings shown when a feature
 * cannot simply be switched, each telling the user what to change first. Only companyCards
 * contains functions, because its texts mention integrations, banks and feeds by name.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Within companyCards, personal repeats the text of cardFeedAllowDeletingTransaction, and
 * corporate that of cardFeedRestrictDeletingTransaction, so each pair should be reworded together.
 * The disableCard entries exist in both companyCards and tallivoCard with different prompts, which
 * makes the branch part of their meaning. Likewise, workflowWarningModal concerns switching off
 * workflows as a whole, while disableApprovalPrompt in workflows concerns approvals alone.
 */
export const moreFeatures = {
    categories: {
        subtitle: 'Śledź i porządkuj wydatki.',
        title: 'Kategorie',
    },
    companyCards: {
        assignCard: 'Przypisz kartę',
        bankConnectionDescription: 'Spróbuj dodać karty ponownie. Inna możliwość:',
        bankConnectionError: 'Problem z połączeniem z bankiem',
        cardDetails: 'Szczegóły karty firmowej',
        cardFeedAllowDeletingTransaction: 'Zezwól na usuwanie transakcji',
        cardFeedName: 'Nazwa kanału kart',
        cardFeedNameDescription: 'Nadaj kanałowi kart unikalną nazwę, aby odróżnić go od innych.',
        cardFeedRestrictDeletingTransaction: 'Ogranicz usuwanie transakcji',
        cardFeedTransaction: 'Usuwanie transakcji',
        cardFeedTransactionDescription: 'Wybierz, czy posiadacze kart mogą usuwać transakcje kartą. Te zasady obejmą nowe transakcje.',
        cardName: 'Nazwa karty',
        cardNumber: 'Numer karty',
        cardholder: 'Posiadacz karty',
        connectWithPlaid: 'Połącz przez Plaid',
        connectWithTallivoCard: 'Wypróbuj kartę Tallivo.',
        corporate: 'Ogranicz usuwanie transakcji',
        defaultCard: 'Karta domyślna',
        disableCardButton: 'Czat z Valetor',
        disableCardPrompt:
            'Nie możesz wyłączyć kart firmowych, ponieważ ta funkcja jest w użyciu. Skontaktuj się z Valetor, aby uzyskać dalsze instrukcje.',
        disableCardTitle: 'Wyłącz karty firmowe',
        emptyAddedFeedDescription: 'Na początek przypisz pierwszą kartę jednemu z członków.',
        emptyAddedFeedTitle: 'Przypisz karty firmowe',
        error: {
            feedNameRequired: 'Nazwa kanału kart jest wymagana',
            statementCloseDateRequired: 'Wybierz datę zamknięcia wyciągu.',
        },
        feed: {
            features: {
                assignCards: 'Przypisuj karty całemu zespołowi',
                automaticImport: 'Automatyczny import transakcji',
                support: 'Obsługa wszystkich głównych dostawców kart',
            },
            title: 'Importuj karty firmowe',
        },
        giveItNameInstruction: 'Nadaj karcie nazwę, która odróżni ją od innych.',
        // The bracketed part, including its leading space, appears only when type is given. With
        // type "Karta" and integration "Xero" the result is "Eksport (karta) do Xero"; without a
        // type it is "Eksport do Xero". Checking type first also keeps toLowerCase from being
        // called on undefined.
        integrationExport: ({integration, type}) => `Eksport${type ? ` (${type.toLowerCase()})` : ''} do ${integration}`,
        // Contains an HTML link, so it needs a renderer for markup. The exportPageLink value must
        // lead to the export settings of the same integration, because the sentence sends the user
        // there to change which accounts are offered.
        integrationExportTitle: ({integration, exportPageLink}) =>
            `Wybierz konto ${integration}, do którego mają być eksportowane transakcje. Aby zmienić dostępne konta, wybierz inną <a href="${exportPageLink}">opcję eksportu</a>.`,
        // A shorter variant without the link to the export options, so it takes no exportPageLink
        // and returns plain text. The integration name still comes from the argument and is not
        // fixed by the key.
        integrationExportTitleXero: ({integration}) => `Wybierz konto ${integration}, do którego transakcje powinny być eksportowane.`,
        lastUpdated: 'Ostatnia aktualizacja',
        noAccountsFound: 'Nie znaleziono kont',
        // Goes with noAccountsFound as its explanation. It names two steps in order, adding the
        // account in the connected system and then synchronising again, since a new account
        // becomes selectable here only after the sync.
        noAccountsFoundDescription: ({connection}) => `Proszę dodać konto w ${connection} i ponownie zsynchronizować połączenie.`,
        // Deliberately ends with a comma and a space: pendingBankLink, "kliknij tutaj", completes
        // the sentence as a clickable part. Trimming the trailing space would join the two. In the
        // same way, pendingFeedDescription stops at "przez" and bankConnectionDescription at a
        // colon, so both need something shown after them.
        pendingBankDescription: ({bankName}) =>
            `Proszę połączyć się z ${bankName} za pomocą okna przeglądarki, które właśnie się otworzyło. Jeśli się nie otworzyło, `,
        pendingBankLink: 'kliknij tutaj',
        pendingBankTitle: 'Sprawdź okno przeglądarki',
        pendingFeedDescription: 'Obecnie przeglądamy szczegóły Twojego kanału. Gdy to zrobimy, skontaktujemy się z Tobą przez',
        pendingFeedTitle: 'Rozpatrujemy Twoją prośbę...',
        personal: 'Zezwól na usuwanie transakcji',
        removeCardFeed: 'Usuń kanał kart',
        removeCardFeedDescription: 'Czy na pewno chcesz usunąć ten kanał kart? Cofnie to przypisanie wszystkich kart.',
        // Names the feed in the title, while removeCardFeedDescription carries the consequence,
        // namely that every card in the feed loses its assignment. Showing the title alone would
        // hide that effect from the user.
        removeCardFeedTitle: ({feedName}) => `Usuń kanał ${feedName}`,
        setFeedNameDescription: 'Nadaj kanałowi kart unikalną nazwę, aby odróżnić go od innych',
        setTransactionLiabilityDescription: 'Po włączeniu posiadacze kart mogą usuwać transakcje kartą. Ta zasada obejmie nowe transakcje.',
        statementCloseDateDescription: 'Podaj, kiedy zamyka się wyciąg z Twojej karty, a utworzymy odpowiadający mu wyciąg w Tallivo.',
        statementCloseDateTitle: 'Data zamknięcia wyciągu',
        subtitle: 'Importuj wydatki z istniejących kart firmowych.',
        tallivoCardBannerLearnMoreButton: 'Dowiedz się więcej',
        tallivoCardBannerSubtitle: 'Zyskaj cashback za każdy zakup w USA, nieograniczoną liczbę kart wirtualnych i własne limity wydatków.',
        tallivoCardBannerTitle: 'Zdobądź kartę Tallivo',
        title: 'Karty firmowe',
        transactionStartDate: 'Data początkowa transakcji',
        unassign: 'Cofnij przypisanie',
        unassignCard: 'Cofnij przypisanie karty',
        unassignCardDescription: 'Cofnięcie przypisania tej karty usunie z konta jej posiadacza wszystkie transakcje ze szkiców raportów.',
        updateCard: 'Zaktualizuj kartę',
        updating: 'Aktualizowanie...',
    },
    connections: {
        subtitle: 'Synchronizuj plan kont i nie tylko.',
        title: 'Księgowość',
    },
    connectionsWarningModal: {
        disconnectText: 'Aby wyłączyć księgowość, odłącz połączenie księgowe od przestrzeni roboczej.',
        featureEnabledText: 'Aby włączyć lub wyłączyć tę funkcję, zmień ustawienia importu z systemu księgowego.',
        featureEnabledTitle: 'Nie tak szybko...',
        manageSettings: 'Zarządzaj ustawieniami',
    },
    distanceRates: {
        subtitle: 'Dodawaj, aktualizuj i egzekwuj stawki.',
        title: 'Stawki za odległość',
    },
    earnSection: {
        subtitle: 'Usprawnij przychody i szybciej otrzymuj pieniądze.',
        title: 'Zarabiaj',
    },
    integrateSection: {
        subtitle: 'Połącz Tallivo z popularnymi produktami finansowymi.',
        title: 'Integruj',
    },
    invoices: {
        subtitle: 'Wysyłaj i odbieraj faktury.',
        title: 'Faktury',
    },
    manageSection: {
        subtitle: 'Dodaj mechanizmy kontroli, które pomogą zmieścić się w budżecie.',
        title: 'Zarządzaj',
    },
    organizeSection: {
        subtitle: 'Grupuj i analizuj wydatki oraz rejestruj każdy zapłacony podatek.',
        title: 'Zorganizuj',
    },
    perDiem: {
        subtitle: 'Ustaw stawki diety, aby kontrolować dzienne wydatki pracowników.',
        title: 'Per diem',
    },
    receiptPartners: {
        subtitle: 'Importuj paragony automatycznie.',
        title: 'Partnerzy paragonowi',
    },
    receiptPartnersWarningModal: {
        confirmText: 'Rozumiem',
        description: 'Czy na pewno chcesz odłączyć tę integrację?',
        disconnectText: 'Aby wyłączyć tę funkcję, najpierw rozłącz integrację Uber for Business.',
        featureEnabledTitle: 'Rozłącz Uber',
    },
    reportFields: {
        subtitle: 'Skonfiguruj własne pola dla wydatków.',
        title: 'Pola raportu',
    },
    rules: {
        subtitle: 'Wymagaj paragonów, oznaczaj wysokie wydatki i nie tylko.',
        title: 'Zasady',
    },
    spendSection: {
        subtitle: 'Włącz funkcje, które pomogą rozwijać Twój zespół.',
        title: 'Wydatki',
    },
    subtitle: 'Włączaj kolejne funkcje w miarę rozwoju firmy. Każda z nich pojawi się w menu, gdzie można ją dostosować.',
    tags: {
        subtitle: 'Klasyfikuj koszty i śledź wydatki do refaktury.',
        title: 'Tagi',
    },
    tallivoCard: {
        disableCardButton: 'Czat z Valetor',
        disableCardPrompt:
            'Nie możesz wyłączyć karty Tallivo, ponieważ jest już używana. Skontaktuj się z Valetor, aby uzyskać dalsze instrukcje.',
        disableCardTitle: 'Wyłącz kartę Tallivo',
        feed: {
            ctaTitle: 'Wydaj nową kartę',
            features: {
                cashBack: 'Cashback za każdy zakup w USA',
                spend: 'Kontrola wydatków i własne limity',
                unlimited: 'Nieograniczona liczba kart wirtualnych',
            },
            subTitle: 'Daj zespołowi karty z ustalonymi przez siebie limitami i śledź każdy zakup na bieżąco.',
            title: 'Zdobądź kartę Tallivo',
        },
        subtitle: 'Zyskaj wgląd w wydatki i kontrolę nad nimi.',
        title: 'Tallivo Card',
    },
    taxes: {
        subtitle: 'Dokumentuj i odzyskuj podatki podlegające odliczeniu.',
        title: 'Podatki',
    },
    workflowWarningModal: {
        confirmText: 'Przejdź do kart Tallivo',
        featureEnabledText:
            'Karty Tallivo w tej przestrzeni roboczej polegają na przepływach zatwierdzeń, aby określić ich Inteligentne Limity.\n\nProszę zmienić typy limitów na kartach z Inteligentnymi Limitami przed wyłączeniem przepływów pracy.',
        featureEnabledTitle: 'Nie tak szybko...',
    },
    workflows: {
        disableApprovalPrompt:
            'Karty Tallivo z tej przestrzeni roboczej obecnie polegają na zatwierdzeniu, aby określić ich Inteligentne Limity. Proszę zmienić typy limitów dla wszystkich Kart Tallivo z Inteligentnymi Limitami przed wyłączeniem zatwierdzeń.',
        subtitle: 'Określ, jak wydatki są zatwierdzane i opłacane.',
        title: 'Przepływy pracy',
    },
} satisfies TranslationTable['workspace']['moreFeatures'];
