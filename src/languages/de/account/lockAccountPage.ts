/*
 * German texts for reporting suspicious activity and for locking or unlocking an account. They
 * tell the user what a lock brings with it: new card transactions are blocked, account changes are
 * prevented, and the limits stay until an unlock request and a security check are done.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: 'Bist du sicher, dass du dein Tallivo-Konto sperren willst?',
    compromisedDescription:
        'Fällt dir an deinem Konto etwas auf? Wenn du es meldest, wird dein Konto sofort gesperrt, neue Tallivo Card-Transaktionen werden blockiert und Kontoänderungen verhindert.',
    domainAdminsDescription:
        'Für Domain-Admins: Dadurch werden auch alle Tallivo Card-Aktivitäten und Admin-Aktionen in deinen Domains ausgesetzt.',
    lockAccount: 'Konto sperren',
    onceLocked: 'Sobald gesperrt, wird Ihr Konto eingeschränkt, bis eine Entsperranfrage und eine Sicherheitsüberprüfung erfolgt sind.',
    reportSuspiciousActivity: 'Verdächtige Aktivität melden',
    unlockAccount: 'Konto entsperren',
} satisfies TranslationTable['lockAccountPage'];
