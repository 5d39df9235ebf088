/*
 * Supplies the Polish text for a company card area: issuing cards, verifying the bank account
 * behind them, changing limits and settling the balance. Fixed wording is stored as plain strings,
 * while messages that need a name, amount, date or link are arrow functions returning the finished
 * sentence. No state is kept and no condition is tested here, so the calling code decides which
 * message applies and passes values that are ready to show. The satisfies clause at the end checks
 * the keys against the shared translation table and gives the destructured parameters their types.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Because satisfies is used instead of a type annotation, the object keeps its own narrower type
 * while a missing or misspelt key still fails to compile. A new key therefore has to be added to
 * TranslationTable as well.
 */
export const tallivoCard = {
    accountEndingIn: 'Konto kończące się na',
    // The payer stands after the verb "płaci" as its subject, so the name can go in undeclined.
    // lastFour is expected to be cut to the final digits already; nothing shortens it here.
    accountOfAnotherAdmin: ({lastFour, payer}) =>
        `Ta przestrzeń robocza ma już konto bankowe kończące się na ${lastFour}, z którego płaci ${payer}. Tylko administrator, który je dodał, może je tu wybrać.`,
    addNewBankAccount: 'Dodaj nowe konto bankowe',
    addShippingDetails: 'Dodaj dane do wysyłki',
    // The form "dodał(a)" covers both genders, since only a name is passed in. The delivery
    // estimate of 2-3 working days is typed into the text and appears again in issuedCard, so both
    // need changing together.
    addedShippingDetails: ({assignee}) => `${assignee} dodał(a) szczegóły wysyłki. Tallivo Card dotrze w ciągu 2-3 dni roboczych.`,
    // settlementDate is printed exactly as received, so it must already be formatted for a Polish
    // reader.
    balanceWillBeSettledOn: ({settlementDate}) => `Saldo zostanie rozliczone w dniu ${settlementDate}`,
    bankAccountVerified: 'Konto bankowe zweryfikowane!',
    bankAccountVerifiedDescription: 'Możesz teraz wydawać karty Tallivo członkom swojej przestrzeni roboczej.',
    bankAccountVerifiedHeader: 'Konto bankowe zweryfikowane',
    cardDetails: 'Szczegóły karty',
    cardLimit: 'Limit karty',
    cardPending: ({name}) => `Karta jest obecnie w oczekiwaniu i zostanie wydana po zweryfikowaniu konta ${name}.`,
    changeCardLimit: 'Zmień limit karty',
    changeCardLimitType: 'Zmień typ limitu karty',
    // The sentence says the monthly limit has already been reached, yet nothing here compares
    // spending with it. Show it only after that check has been made, with limit formatted as an
    // amount.
    changeCardMonthlyLimitTypeWarning: ({limit}) =>
        `Jeśli zmienisz typ limitu tej karty na Miesięczny, nowe transakcje zostaną odrzucone, ponieważ miesięczny limit ${limit} został już osiągnięty.`,
    // Differs from the monthly warning in what has used up the limit: here it is spending not yet
    // approved, not the spending of a calendar month.
    changeCardPacewiseLimitTypeWarning: ({limit}) =>
        `Jeśli zmienisz typ limitu tej karty na Inteligentny Limit, nowe transakcje zostaną odrzucone, ponieważ niezatwierdzony limit ${limit} został już osiągnięty.`,
    changeLimit: 'Zmień limit',
    changeLimitType: 'Zmień typ limitu',
    chooseBankAccount: 'Wybierz konto bankowe',
    chooseExistingBank: 'Wybierz istniejące firmowe konto bankowe do spłaty salda karty Tallivo lub dodaj nowe',
    currentBalance: 'Bieżące saldo',
    currentBalanceDescription: 'Bieżące saldo to suma wszystkich zaksięgowanych transakcji kartą Tallivo od dnia ostatniego rozliczenia.',
    deactivate: 'Dezaktywuj kartę',
    disclaimer:
        'Karta Tallivo Visa® Commercial jest wydawana przez The Bancorp Bank, N.A., członka FDIC, na podstawie licencji Visa U.S.A. Inc. i może nie być akceptowana przez wszystkich sprzedawców przyjmujących karty Visa. Apple® i logo Apple® są znakami towarowymi Apple Inc., zarejestrowanymi w USA i innych krajach. App Store jest znakiem usługowym Apple Inc. Google Play i logo Google Play są znakami towarowymi Google LLC.',
    earnedCashback: 'Cashback',
    earnedCashbackDescription:
        'Saldo cashbacku zależy od rozliczonych miesięcznych wydatków kartami Tallivo w Twojej przestrzeni roboczej.',
    euUkDisclaimer:
        'Karty dla mieszkańców EOG wydaje Transact Payments Malta Limited, a karty dla mieszkańców Wielkiej Brytanii wydaje Transact Payments Limited, na podstawie licencji Visa Europe Limited. Transact Payments Malta Limited posiada zezwolenie Malta Financial Services Authority i podlega jej nadzorowi jako instytucja finansowa zgodnie z ustawą o instytucjach finansowych z 1994 r. Numer rejestracyjny C 91879. Transact Payments Limited posiada zezwolenie Gibraltar Financial Service Commission i podlega jej nadzorowi.',
    findCard: 'Znajdź kartę',
    finishSetup: 'Dokończ konfigurację',
    // Of the three limit warnings this one names no end to the declines. monthlyLimitWarning says
    // they last until next month, and pacewiseLimitWarning until more spending is approved, so the
    // choice must follow the card's limit type.
    fixedLimitWarning: ({limit}) => `Jeśli zmienisz limit tej karty na ${limit}, nowe transakcje zostaną odrzucone.`,
    frequency: {
        daily: 'Codziennie',
        monthly: 'Co miesiąc',
    },
    getStartedIssuing: 'Na początek wydaj pierwszą kartę wirtualną lub fizyczną.',
    goToValetor: 'Przejdź do Valetor',
    gotIt: 'Rozumiem',
    issueAndManageCards: 'Wydawaj karty Tallivo i zarządzaj nimi',
    issueCard: 'Wydaj kartę',
    issueNewCard: 'Wydaj nową kartę',
    issuedCard: ({assignee}) => `wydano ${assignee} kartę Tallivo! Karta dotrze w ciągu 2-3 dni roboczych.`,
    // Used while the shipping details are still unconfirmed, so it promises dispatch after
    // confirmation and leaves out the 2-3 day estimate given by issuedCard.
    issuedCardNoShippingDetails: ({assignee}) =>
        `Wydano ${assignee} kartę Tallivo! Karta zostanie wysłana po potwierdzeniu danych wysyłkowych.`,
    // A virtual card has nothing to ship, so the text says it can be used at once. link is
    // inserted whole and must arrive in the form in which it should be displayed.
    issuedCardVirtual: ({assignee, link}) => `wydano ${assignee} kartę wirtualną: ${link}. Karta może być używana od razu.`,
    lastFour: 'Ostatnie 4',
    limit: 'Limit',
    monthlyLimitWarning: ({limit}) => `Jeśli zmienisz limit tej karty na ${limit}, nowe transakcje będą odrzucane do następnego miesiąca.`,
    name: 'Nazwa',
    newCard: 'Nowa karta',
    oneMoreStep: 'Jeszcze jeden krok...',
    oneMoreStepDescription:
        'Wygląda na to, że musimy ręcznie zweryfikować Twoje konto bankowe. Przejdź do Valetor, gdzie czekają na Ciebie instrukcje.',
    pacewiseLimitWarning: ({limit}) =>
        `Jeśli zmienisz limit tej karty na ${limit}, nowe transakcje będą odrzucane, dopóki nie zatwierdzisz więcej wydatków na karcie.`,
    physical: 'Fizyczna',
    remainingLimit: 'Pozostały limit',
    remainingLimitDescription:
        'Pozostały limit zależy od tego, jak długo jesteś naszym klientem, od danych firmy podanych przy rejestracji i od środków na firmowym koncie bankowym. Może się zmieniać z dnia na dzień.',
    requestLimitIncrease: 'Poproś o wyższy limit',
    settleBalance: 'Rozlicz saldo',
    settlementAccount: 'Konto rozliczeniowe',
    settlementAccountDescription: 'Wybierz konto do spłaty salda karty Tallivo.',
    // The result contains an HTML anchor, so it has to be rendered as markup or the reader will
    // see the tag. The link sits inside a double-quoted href and must not contain a double quote
    // itself; neither value is escaped here.
    settlementAccountInfo: ({reconciliationAccountSettingsLink, accountNumber}) =>
        `Upewnij się, że to konto jest zgodne z <a href="${reconciliationAccountSettingsLink}">kontem do uzgodnień</a> (${accountNumber}), aby ciągłe uzgadnianie działało poprawnie.`,
    settlementFrequency: 'Częstotliwość rozliczeń',
    settlementFrequencyDescription: 'Wybierz, jak często będziesz spłacać saldo karty Tallivo.',
    settlementFrequencyInfo:
        'Jeśli chcesz przejść na miesięczne rozliczenie, musisz połączyć swoje konto bankowe za pomocą Plaid i mieć pozytywną historię salda z ostatnich 90 dni.',
    verificationInProgress: 'Trwa weryfikacja...',
    verifyingBankAccount: 'Weryfikowanie konta bankowego...',
    verifyingBankAccountDescription: 'Poczekaj, sprawdzamy, czy tego konta można używać do wydawania kart Tallivo.',
    verifyingHeader: 'Weryfikacja',
    verifyingTheDetails: 'Weryfikujemy kilka szczegółów. Valetor poinformuje Cię, gdy karty Tallivo będą gotowe do wydania.',
    virtual: 'Wirtualna',
} satisfies TranslationTable['workspace']['tallivoCard'];
