/*
 * Supplies the German texts for linking a workspace to Uber for Business, inviting its members and
 * importing receipts. The entries are fixed strings apart from the subtitle, which is put together
 * when called, depending on whether an organisation name is at hand. Callers find texts by key, so
 * keys must stay as the table type has them while the values are free to change.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies clause checks this literal against its part of the table type at compile time and
 * also types the parameter of subtitle, which therefore needs no annotation.
 */
export const receiptPartners = {
    connect: 'Jetzt verbinden',
    uber: {
        all: 'Alle',
        allSet: 'Alles erledigt',
        autoInvite: 'Neue Arbeitsbereichsmitglieder zu Uber for Business einladen',
        autoRemove: 'Entfernte Arbeitsbereichsmitglieder in Uber for Business deaktivieren',
        bannerDescription:
            'Verbinden Sie Uber for Business, um Ausgaben für Reisen und Essenslieferungen in Ihrer ganzen Organisation zu automatisieren.',
        bannerTitle: 'Tallivo + Uber for Business',
        centralBillingAccount: 'Zentrales Abrechnungskonto',
        centralBillingDescription: 'Wählen Sie, wohin alle Uber-Belege importiert werden.',
        confirm: 'Bestätigen',
        confirmInvite: 'Einladung bestätigen',
        disconnectPrompt: 'Möchten Sie die Verbindung wirklich trennen? Belege werden dann nicht mehr importiert.',
        emptyContent: {
            subtitle: 'Hurra! Wir haben überall gesucht und keine ausstehenden Einladungen gefunden.',
            title: 'Keine ausstehenden Einladungen',
        },
        invitationFailure: 'Der Teilnehmer konnte nicht zu Uber for Business eingeladen werden.',
        linked: 'Verknüpft',
        manageInvites: 'Einladungen verwalten',
        outstanding: 'Ausstehend',
        readyToRoll: 'Sie sind startklar',
        sendInvites: 'Mitglieder einladen',
        sendInvitesDescription:
            'Diese Arbeitsbereichsmitglieder haben noch kein Uber for Business-Konto. Deaktivieren Sie alle Mitglieder, die Sie derzeit nicht einladen möchten.',
        status: {
            LINKED: 'Verknüpft',
            LINKED_PENDING_APPROVAL: 'Ausstehend',
            SUSPENDED: 'Gesperrt',
            invite: 'Einladen',
            resend: 'Erneut senden',
        },
        // The default {} lets callers omit the argument; without it, destructuring undefined would
        // throw. A missing or empty name is falsy and gives the general sentence, while 'Nord'
        // gives 'Verbunden mit Nord'.
        subtitle: ({organizationName} = {}) =>
            organizationName
                ? `Verbunden mit ${organizationName}`
                : 'Automatisieren Sie Reise- und Essenslieferungskosten in Ihrer Organisation.',
        takeBusinessRideMessage: "Machen Sie eine Geschäftsfahrt und Ihre Uber-Belege werden in Tallivo importiert. Los geht's!",
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
