/*
 * Supplies the French wording for connecting a workspace to Uber for Business, inviting its
 * members and importing their receipts. The texts are fixed strings grouped under uber, apart from
 * a subtitle function that changes with the connected organization.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Keys under status mix upper-case states with the lower-case actions invite and resend; case
 * matters in a lookup, so keep each as written. LINKED_PENDING_APPROVAL and outstanding both read
 * "En attente" but are separate entries. Linked is singular in status (Lié) and plural in the
 * linked entry (Liés).
 */
export const receiptPartners = {
    connect: 'Connecter maintenant',
    uber: {
        all: 'Tous',
        allSet: 'Tout est prêt',
        autoInvite: "Inviter les nouveaux membres de l'espace de travail sur Uber for Business",
        autoRemove: "Désactiver sur Uber for Business les membres retirés de l'espace de travail",
        bannerDescription:
            'Connectez Uber for Business pour automatiser les frais de voyage et de livraison de repas dans toute votre organisation.',
        bannerTitle: 'Tallivo + Uber for Business',
        centralBillingAccount: 'Compte de facturation central',
        centralBillingDescription: 'Choisissez où importer tous les reçus Uber.',
        confirm: 'Confirmer',
        confirmInvite: "Confirmer l'invitation",
        disconnectPrompt: 'Êtes-vous sûr de vouloir déconnecter cette intégration ? Les reçus ne seront plus importés.',
        emptyContent: {
            subtitle: "Hourra ! Nous avons cherché partout sans trouver d'invitation en attente.",
            title: 'Aucune invitation en attente',
        },
        invitationFailure: "Impossible d'inviter un membre sur Uber for Business.",
        linked: 'Liés',
        manageInvites: 'Gérer les invitations',
        outstanding: 'En attente',
        readyToRoll: 'Vous êtes prêt à prendre la route',
        sendInvites: 'Inviter des membres',
        sendInvitesDescription:
            "Ces membres de l'espace de travail n'ont pas encore de compte Uber for Business. Désélectionnez ceux que vous ne souhaitez pas inviter pour le moment.",
        status: {
            LINKED: 'Lié',
            LINKED_PENDING_APPROVAL: 'En attente',
            SUSPENDED: 'Suspendu',
            invite: 'Inviter',
            resend: 'Renvoyer',
        },
        // The empty-object default lets this be called with no argument. A missing or empty
        // organizationName is falsy and gives the general pitch; "Acme" gives "Connecté à Acme".
        subtitle: ({organizationName} = {}) =>
            organizationName
                ? `Connecté à ${organizationName}`
                : 'Automatisez les frais de voyage et de livraison de repas dans toute votre organisation.',
        takeBusinessRideMessage: 'Faites un trajet professionnel, et vos reçus Uber seront importés dans Tallivo. En route !',
    },
} satisfies TranslationTable['workspace']['receiptPartners'];
