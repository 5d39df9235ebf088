/*
 * Holds the French text of the wallet screen: adding, choosing, confirming and deleting accounts,
 * setting a default payment method, and following wallet activation. Nearly all of it is fixed
 * text; the one function builds the warning for an account that still pays workspace reports. The
 * nested error group holds the messages for a suspended account and for failures to set a default,
 * with separate wording for bank accounts and cards. Failed activation and pending activation also
 * differ: the first sends the user to support, the second asks them to come back in a few minutes.
 */
import type {TranslationTable} from '@src/languages/types';

export const walletPage = {
    addBankAccountBody:
        "Connectons votre compte bancaire à Tallivo pour qu'il soit plus facile que jamais d'envoyer et de recevoir des paiements directement dans l'application.",
    addBankAccountFailure: "Une erreur inattendue s'est produite lors de l'ajout de votre compte bancaire. Veuillez réessayer.",
    addBankAccountToSendAndReceive: 'Ajoutez un compte bancaire pour envoyer et recevoir des paiements.',
    addDebitOrCreditCard: 'Ajouter une carte de débit ou de crédit',
    addPaymentMethod: "Ajoutez une méthode de paiement pour envoyer et recevoir des paiements directement dans l'application.",
    addYourBankAccount: 'Ajoutez votre compte bancaire',
    assignedCards: 'Cartes attribuées',
    assignedCardsDescription:
        "Ces cartes vous ont été attribuées par un administrateur d'espace de travail pour gérer les dépenses de l'entreprise.",
    balance: 'Solde',
    businessBankAccounts: 'Comptes bancaires professionnels',
    chooseAccountBody: 'Veillez à sélectionner le bon compte.',
    chooseYourBankAccount: 'Choisissez votre compte bancaire',
    confirmYourBankAccount: 'Confirmez votre compte bancaire',
    deleteAccount: 'Supprimer le compte',
    deleteConfirmation: 'Êtes-vous sûr de vouloir supprimer ce compte ?',
    // Meant for an account that pays reports, where deleteConfirmation would not mention that
    // payments stop. The value goes in unchanged after "Les rapports de", so several workspaces
    // have to arrive as one readable list, such as "Atelier et Studio". The surrounding sentence
    // stays the same for one name or many.
    deletePayingAccountConfirmation: ({workspaces}) =>
        `Les rapports de ${workspaces} sont payés depuis ce compte. Si vous le supprimez, ces paiements s’arrêteront. Êtes-vous sûr de vouloir le supprimer ?`,
    enableWallet: 'Activer le portefeuille',
    error: {
        invalidBankAccount: 'Ce compte bancaire est temporairement suspendu',
        notOwnerOfBankAccount:
            "Une erreur s'est produite lors de la définition de ce compte bancaire comme méthode de paiement par défaut.",
        notOwnerOfFund: "Une erreur s'est produite lors de la définition de cette carte comme votre méthode de paiement par défaut.",
        setDefaultFailure: "Un problème est survenu. Veuillez discuter avec Valetor pour obtenir de l'aide supplémentaire.",
    },
    getPaidBackFaster: 'Faites-vous rembourser plus vite',
    getPaidFaster: 'Faites-vous payer plus vite',
    paymentMethodsTitle: 'Méthodes de paiement',
    personalBankAccounts: 'Comptes bancaires personnels',
    receiveMoney: "Recevez de l'argent dans votre devise locale",
    secureAccessToYourMoney: 'Un accès sécurisé à votre argent',
    sendAndReceiveMoney: "Envoyez et recevez de l'argent avec des amis. Comptes bancaires américains uniquement.",
    setDefaultConfirmation: 'Définir comme méthode de paiement par défaut',
    setDefaultSuccess: 'Méthode de paiement par défaut définie !',
    tallivoCard: 'Tallivo Card',
    tallivoWallet: 'Tallivo Wallet (Bêta)',
    transferBalance: 'Transférer le solde',
    walletActivationFailed:
        "Malheureusement, votre portefeuille ne peut pas être activé pour le moment. Veuillez discuter avec Valetor pour obtenir de l'aide supplémentaire.",
    walletActivationPending: 'Nous examinons vos informations. Veuillez revenir dans quelques minutes !',
} satisfies TranslationTable['walletPage'];
