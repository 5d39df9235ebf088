/*
 * German texts for setting a status with an emoji, a message and a time to clear it, and for
 * naming a vacation delegate who approves reports during an absence. Entries that mention a person
 * or a time are functions; the rest are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    // Starts in lower case because it is a fragment to follow other text, not a sentence.
    asVacationDelegate: ({nameOrEmail}) => `als Urlaubsvertretung von ${nameOrEmail}`,
    clearAfter: 'Löschen nach',
    clearStatus: 'Status löschen',
    date: 'Datum',
    message: 'Nachricht',
    save: 'Speichern',
    setVacationDelegate: 'Legen Sie eine Urlaubsvertretung fest, die während Ihrer Abwesenheit Berichte für Sie genehmigt.',
    status: 'Status',
    statusExplanation:
        'Zeigen Sie Kollegen und Freunden mit einem Emoji, was bei Ihnen los ist. Wenn Sie möchten, können Sie auch eine Nachricht hinzufügen!',
    time: 'Uhrzeit',
    timePeriods: {
        afterToday: 'Heute',
        afterWeek: 'Eine Woche',
        custom: 'Benutzerdefiniert',
        never: 'Nie',
        oneHour: '1 Stunde',
        thirtyMinutes: '30 Minuten',
    },
    // The recipient comes first, then the person being stood in for: "an Kim als Urlaubsvertretung
    // von Robin".
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) =>
        `an ${submittedToName} als Urlaubsvertretung von ${vacationDelegateName}`,
    timeShouldBeAhead: 'Bitte wählen Sie eine Uhrzeit, die mindestens eine Minute in der Zukunft liegt',
    today: 'Heute',
    // The time is not formatted here: "14:30" gives "Bis 14:30".
    untilTime: ({time}) => `Bis ${time}`,
    untilTomorrow: 'Bis morgen',
    vacationDelegate: 'Urlaubsvertretung',
    vacationDelegateError: 'Beim Aktualisieren Ihrer Urlaubsvertretung ist ein Fehler aufgetreten.',
    // Warns before the choice takes effect, since going on sends an email to the workspace admins.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Sie weisen ${nameOrEmail} als Ihre Urlaubsvertretung zu. Diese Person ist noch nicht in allen Ihren Arbeitsbereichen. Wenn Sie fortfahren, wird eine E-Mail an alle Administratoren Ihrer Arbeitsbereiche gesendet, um sie hinzuzufügen.`,
    whenClearStatus: 'Wann sollten wir Ihren Status löschen?',
} satisfies TranslationTable['statusPage'];
