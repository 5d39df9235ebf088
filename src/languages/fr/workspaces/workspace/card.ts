/*
 * French wording for issuing company cards and deactivating them. Issuing covers the member, card
 * type, limit type, amount and card name, followed by a final check. Card types and limit types
 * pair a label with a description, so the two should be changed together.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The limit types differ in how spending is capped: a fixed amount can be spent once, a monthly
 * one applies per month, and a smart one lasts until approval is required. That is why
 * `disabledApprovalForSmartLimitError` sends the user to turn on approvals first. The amount in
 * `cardLimitError` is typed into the sentence, so it doesn't follow a change to the limit that is
 * enforced.
 */
export const card = {
    deactivateCardModal: {
        deactivate: 'Désactiver',
        deactivateCard: 'Désactiver la carte',
        deactivateConfirmation:
            'La désactivation de cette carte entraînera le refus de toutes les transactions futures et ne pourra pas être annulée.',
    },
    getStartedIssuing: 'Commencez par émettre votre première carte virtuelle ou physique.',
    issueCard: 'Émettre une carte',
    issueNewCard: {
        cardLimitError: 'Veuillez entrer un montant inférieur à 21 474 836 $',
        cardName: 'Nom de la carte',
        cardType: 'Type de carte',
        cardholder: 'Titulaire de carte',
        chooseCardType: 'Choisissez un type de carte',
        chooseLimitType: 'Choisissez un type de limite',
        disabledApprovalForSmartLimitError:
            'Veuillez activer les approbations dans <strong>Flux de travail > Ajouter des approbations</strong> avant de configurer les limites intelligentes',
        findMember: 'Trouver un membre',
        fixedAmount: 'Montant fixe',
        fixedAmountDescription: "Dépenser jusqu'à un certain montant, une seule fois",
        giveItName: 'Donnez-lui un nom',
        giveItNameInstruction: "Choisissez un nom qui la distingue des autres cartes. L'idéal est d'indiquer à quoi elle sert !",
        inviteNewMember: 'Inviter un nouveau membre',
        letsDoubleCheck: 'Vérifions que tout est correct.',
        limit: 'Limite',
        limitType: 'Type de limite',
        monthly: 'Mensuel',
        monthlyDescription: "Dépenser jusqu'à un certain montant par mois",
        name: 'Nom',
        pacewiseLimit: 'Limite intelligente',
        pacewiseLimitDescription: "Dépenser jusqu'à un certain montant avant qu'une approbation soit requise",
        physicalCard: 'Carte physique',
        physicalCardDescription: 'Idéale pour les dépenses fréquentes',
        setLimit: 'Définissez une limite',
        virtualCard: 'Carte virtuelle',
        virtualCardDescription: 'Instantanée et flexible',
        whoNeedsCard: "Qui a besoin d'une carte ?",
        willBeReady: 'Cette carte sera utilisable immédiatement.',
    },
} satisfies TranslationTable['workspace']['card'];
