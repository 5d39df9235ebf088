/*
 * Supplies the Dutch text for connecting a workspace to a receipt partner, with the single
 * partner's strings grouped under uber. Entries are fixed strings except subtitle, which builds
 * its sentence when called. The closing satisfies clause checks the object against the
 * receiptPartners part of TranslationTable and also gives the unannotated parameter of subtitle
 * its type.
 */
import type {TranslationTable} from '@src/languages/types';

export const receiptPartners = {
    connect: 'Maak nu verbinding',
    uber: {
        all: 'Alle',
        allSet: 'Alles klaar',
        autoInvite: 'Nieuwe werkruimteleden uitnodigen voor Uber for Business',
        autoRemove: 'Verwijderde werkruimteleden deactiveren in Uber for Business',
        bannerDescription: 'Verbind Uber for Business om reis- en maaltijdbezorgingskosten in uw hele organisatie te automatiseren.',
        bannerTitle: 'Tallivo + Uber voor bedrijven',
        centralBillingAccount: 'Centraal factureringsaccount',
        centralBillingDescription: 'Kies waar alle Uber-bonnetjes worden geïmporteerd.',
        confirm: 'Bevestigen',
        confirmInvite: 'Uitnodiging bevestigen',
        disconnectPrompt: 'De verbinding echt verbreken? Er worden dan geen bonnetjes meer geïmporteerd.',
        emptyContent: {
            subtitle: 'Hoera! We hebben overal gezocht en geen openstaande uitnodigingen gevonden.',
            title: 'Geen openstaande uitnodigingen',
        },
        invitationFailure: 'Lid kon niet worden uitgenodigd voor Uber for Business',
        linked: 'Gekoppeld',
        manageInvites: 'Uitnodigingen beheren',
        outstanding: 'Openstaand',
        readyToRoll: 'Je kunt op pad',
        sendInvites: 'Leden uitnodigen',
        sendInvitesDescription:
            'Deze leden van de werkruimte hebben nog geen account bij Uber for Business. Vink de leden uit die u nu niet wilt uitnodigen.',
        status: {
            LINKED: 'Gekoppeld',
            LINKED_PENDING_APPROVAL: 'In behandeling',
            SUSPENDED: 'Opgeschort',
            invite: 'Uitnodigen',
            resend: 'Opnieuw verzenden',
        },
        // The empty-object default lets this be called with no argument at all, where
        // destructuring undefined would throw. A missing or empty organizationName is falsy and
        // gives the general sentence about automating costs, while 'Acme' gives "Verbonden met
        // Acme".
        subtitle: ({organizationName} = {}) =>
            organizationName
                ? `Verbonden met ${organizationName}`
                : 'Automatiseer reis- en maaltijdbezorgingskosten binnen uw organisatie.',
        takeBusinessRideMessage: 'Maak een zakelijke rit en je Uber-bonnetjes komen vanzelf in Tallivo. Goede reis!',
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
