import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    asVacationDelegate: ({nameOrEmail}) => `jako zastępca urlopowy ${nameOrEmail}`,
    clearAfter: 'Wyczyść po',
    clearStatus: 'Wyczyść status',
    date: 'Data',
    message: 'Wiadomość',
    save: 'Zapisz',
    setVacationDelegate: 'Wyznacz zastępcę urlopowego, który będzie zatwierdzać raporty w Twoim imieniu podczas Twojej nieobecności.',
    status: 'Status',
    statusExplanation: 'Dodaj emoji, aby współpracownicy i znajomi od razu wiedzieli, co u Ciebie. Możesz też dodać wiadomość!',
    time: 'Godzina',
    timePeriods: {
        afterToday: 'Dzisiaj',
        afterWeek: 'Tydzień',
        custom: 'Niestandardowy',
        never: 'Nigdy',
        oneHour: '1 godzina',
        thirtyMinutes: '30 minut',
    },
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) =>
        `do ${submittedToName} jako zastępca urlopowy ${vacationDelegateName}`,
    timeShouldBeAhead: 'Wybierz godzinę późniejszą o co najmniej minutę od obecnej',
    today: 'Dzisiaj',
    untilTime: ({time}) => `Do ${time}`,
    untilTomorrow: 'Do jutra',
    vacationDelegate: 'Zastępca urlopowy',
    vacationDelegateError: 'Wystąpił błąd podczas zmiany zastępcy urlopowego.',
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Wyznaczasz ${nameOrEmail} na swojego zastępcę urlopowego. Ta osoba nie należy jeszcze do wszystkich Twoich przestrzeni roboczych. Jeśli przejdziesz dalej, ich administratorzy otrzymają e-mail z prośbą o jej dodanie.`,
    whenClearStatus: 'Kiedy wyczyścić Twój status?',
} satisfies TranslationTable['statusPage'];
