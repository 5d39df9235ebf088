/*
 * Dutch texts for setting a status, choosing when it clears and appointing a vacation delegate.
 * Fixed labels are plain strings; the four entries that need a name or a time are functions, whose
 * destructured parameters take their types from the table entry after satisfies.
 */
import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    asVacationDelegate: ({nameOrEmail}) => `als vakantievervanger van ${nameOrEmail}`,
    clearAfter: 'Wissen na',
    clearStatus: 'Status wissen',
    date: 'Datum',
    message: 'Bericht',
    save: 'Opslaan',
    setVacationDelegate: 'Stel een vakantievervanger in die namens jou rapporten goedkeurt terwijl je afwezig bent.',
    status: 'Status',
    statusExplanation: "Voeg een emoji toe, zodat collega's en vrienden meteen zien wat er speelt. Je kunt er ook een bericht bij zetten!",
    time: 'Tijd',
    timePeriods: {
        afterToday: 'Vandaag',
        afterWeek: 'Een week',
        custom: 'Aangepast',
        never: 'Nooit',
        oneHour: '1 uur',
        thirtyMinutes: '30 minuten',
    },
    // Names both sides of a submission: submittedToName 'A' and vacationDelegateName 'B' give "aan
    // A als vakantievervanger van B".
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) =>
        `aan ${submittedToName} als vakantievervanger van ${vacationDelegateName}`,
    timeShouldBeAhead: 'Kies een tijdstip dat minstens één minuut in de toekomst ligt',
    today: 'Vandaag',
    // Inserts time unchanged, so the caller formats it first.
    untilTime: ({time}) => `Tot ${time}`,
    untilTomorrow: 'Tot morgen',
    vacationDelegate: 'Vakantievervanger',
    vacationDelegateError: 'Er is een fout opgetreden bij het bijwerken van je vakantievervanger.',
    // Fits just the case where the delegate is absent from some workspaces, because it announces
    // an e-mail to their admins.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Je wijst ${nameOrEmail} aan als je vakantievervanger. Deze persoon zit nog niet in al je werkruimtes. Als je doorgaat, krijgen alle beheerders van je werkruimtes een e-mail om hem/haar toe te voegen.`,
    whenClearStatus: 'Wanneer moeten we je status wissen?',
} satisfies TranslationTable['statusPage'];
