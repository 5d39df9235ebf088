/*
 * Supplies the French wording for the outcome of activating a wallet. Title and message come in
 * pairs, one for success and one for a check still in progress, with separate button labels for
 * going on to a payment or a transfer.
 */
import type {TranslationTable} from '@src/languages/types';

export const activateStep = {
    activatedMessage: 'Félicitations, votre portefeuille est configuré et prêt à effectuer des paiements.',
    activatedTitle: 'Portefeuille activé !',
    checkBackLaterMessage: 'Nous examinons toujours vos informations. Veuillez revenir plus tard.',
    checkBackLaterTitle: 'Juste une minute...',
    continueToPayment: 'Continuer vers le paiement',
    continueToTransfer: 'Poursuivre vers le transfert',
    headerTitle: 'Activer les paiements',
} satisfies TranslationTable['activateStep'];
