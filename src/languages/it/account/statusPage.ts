/*
 * Gives the Italian texts for setting a status, choosing when it clears and naming a vacation
 * delegate. The choices for clearing are grouped under timePeriods, and functions insert names or
 * times into the sentences.
 */
import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    // Begins in lowercase because it is a fragment to place within a longer line.
    asVacationDelegate: ({nameOrEmail}) => `come delegato per le vacanze di ${nameOrEmail}`,
    clearAfter: 'Cancella dopo',
    clearStatus: 'Cancella stato',
    date: 'Data',
    message: 'Messaggio',
    save: 'Salva',
    setVacationDelegate: 'Imposta un delegato per le vacanze che approvi i report per tuo conto mentre sei fuori ufficio.',
    status: 'Stato',
    statusExplanation:
        "Aggiungi un'emoji per far sapere al volo a colleghi e amici cosa succede. Se vuoi, puoi aggiungere anche un messaggio!",
    time: 'Ora',
    timePeriods: {
        afterToday: 'Oggi',
        afterWeek: 'Una settimana',
        custom: 'Personalizzato',
        never: 'Mai',
        oneHour: '1 ora',
        thirtyMinutes: '30 minuti',
    },
    // Also a fragment, but it names two people: who received the report, then whom they stand in
    // for.
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) =>
        `a ${submittedToName} come delegato per le vacanze di ${vacationDelegateName}`,
    timeShouldBeAhead: 'Scegli un orario tra almeno un minuto',
    today: 'Oggi',
    // The time is inserted unformatted; tomorrow has its own fixed text below.
    untilTime: ({time}) => `Fino a ${time}`,
    untilTomorrow: 'Fino a domani',
    vacationDelegate: 'Delegato per le vacanze',
    vacationDelegateError: "Si è verificato un errore durante l'aggiornamento del delegato per le vacanze.",
    // A warning, not a refusal: it says that continuing will email the admins of the workspaces
    // the delegate has not joined.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Stai nominando ${nameOrEmail} tuo delegato per le vacanze, ma non fa ancora parte di tutti i tuoi spazi di lavoro. Se continui, tutti i relativi amministratori riceveranno un'email con la richiesta di aggiungere questa persona.`,
    whenClearStatus: 'Quando dobbiamo cancellare il tuo stato?',
} satisfies TranslationTable['statusPage'];
