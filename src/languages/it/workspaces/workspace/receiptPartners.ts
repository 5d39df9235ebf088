/*
 * Supplies the Italian wording for linking a workspace to Uber for Business, inviting members and
 * importing their ride receipts. The text is static apart from the subtitle, which changes
 * according to whether an organization name is passed in.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The keys in status mix two kinds of entry: the upper-case ones label the state of a member's
 * account, while invite and resend are worded as actions. A pending approval reads "In attesa",
 * the same as outstanding, and LINKED reads the same as linked, so a change of wording has to be
 * made in both places to keep them alike.
 */
export const receiptPartners = {
    connect: 'Connetti ora',
    uber: {
        all: 'Tutti',
        allSet: 'Tutto pronto',
        autoInvite: 'Invita in Uber for Business i nuovi membri dello spazio di lavoro',
        autoRemove: 'Disattiva in Uber for Business i membri rimossi dallo spazio di lavoro',
        bannerDescription:
            'Connetti Uber for Business per automatizzare le spese di viaggio e consegna pasti in tutta la tua organizzazione.',
        bannerTitle: 'Tallivo + Uber per le aziende',
        centralBillingAccount: 'Account di fatturazione centralizzata',
        centralBillingDescription: 'Scegli dove importare tutte le ricevute Uber.',
        confirm: 'Conferma',
        confirmInvite: 'Conferma invito',
        disconnectPrompt: 'Sei sicuro di volerti disconnettere? Le ricevute non verranno più importate.',
        emptyContent: {
            subtitle: 'Evviva! Abbiamo cercato ovunque e non ci sono inviti in attesa.',
            title: 'Nessun invito in attesa',
        },
        invitationFailure: 'Impossibile invitare il membro a Uber for Business',
        linked: 'Collegato',
        manageInvites: 'Gestisci inviti',
        outstanding: 'In attesa',
        readyToRoll: 'Si parte!',
        sendInvites: 'Invita membri',
        sendInvitesDescription:
            'Questi membri dello spazio di lavoro non hanno ancora un account Uber for Business. Deseleziona quelli che per ora non vuoi invitare.',
        status: {
            LINKED: 'Collegato',
            LINKED_PENDING_APPROVAL: 'In attesa',
            SUSPENDED: 'Sospeso',
            invite: 'Invita',
            resend: 'Reinvia',
        },
        // The default empty object lets this be called with no argument at all. A missing or empty
        // organizationName is falsy and gives the general sales text, while a name such as "ABC"
        // gives "Connesso a ABC".
        subtitle: ({organizationName} = {}) =>
            organizationName
                ? `Connesso a ${organizationName}`
                : 'Automatizza le spese di viaggio e consegna pasti in tutta la tua organizzazione.',
        takeBusinessRideMessage: 'Fai una corsa di lavoro e le tue ricevute Uber verranno importate in Tallivo. Via!',
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
