import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: 'Próbne logowanie do banku',
        notice: 'To wersja próbna. Nie łączymy się z żadnym prawdziwym bankiem, a konta są fikcyjne.',
        chooseBank: 'Wybierz bank',
        logIn: 'Zaloguj się',
    },
    identityCheck: {
        title: 'Próbna weryfikacja tożsamości',
        notice: 'To wersja próbna. Nie rejestrujemy ani nie sprawdzamy dokumentu ani twarzy: to Ty wybierasz wynik weryfikacji.',
        chooseOutcome: 'Jak ma się zakończyć weryfikacja?',
        passed: 'Moja tożsamość jest potwierdzona',
        unreadable: 'Mojego dokumentu nie da się odczytać',
        pending: 'Ktoś musi to sprawdzić',
        failed: 'Mojej tożsamości nie da się potwierdzić',
        finish: 'Zakończ weryfikację',
    },
    // Both number endings come from the caller. fullSSN is the ending that leads to a request for
    // the whole number, questions the one that leads to extra questions; swapping them would
    // announce the wrong result.
    ssnNotice: ({fullSSN, questions}) =>
        `To wersja próbna i nikogo nie sprawdzamy. Wymyśl numer: przy końcówce ${fullSSN} poprosimy o cały numer, a przy końcówce ${questions} zadamy dodatkowe pytania.`,
    fail: 'Symuluj błąd',
    leave: 'Wyjdź',
} satisfies TranslationTable['trialProviders'];
