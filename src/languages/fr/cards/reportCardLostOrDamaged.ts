/*
 * Holds the French texts for replacing a physical card, from choosing a reason through confirming
 * the address to the success message. Two reasons lead to different promises: a damaged card keeps
 * working until the new one is activated, while a lost or stolen card is deactivated for good as
 * soon as the order is placed. The two info texts must not be swapped, as users rely on them to
 * know whether they can still pay.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportCardLostOrDamaged = {
    address: 'Adresse',
    addressError: "L'adresse est requise",
    cardDamaged: 'Ma carte est endommagée',
    cardDamagedInfo:
        "Votre nouvelle carte arrivera dans 2 à 3 jours ouvrables. Votre carte actuelle continuera à fonctionner jusqu'à ce que vous activiez la nouvelle.",
    cardLostOrStolen: 'Ma carte a été perdue ou volée',
    cardLostOrStolenInfo:
        'Votre carte actuelle sera définitivement désactivée dès votre commande passée. La plupart des cartes arrivent en quelques jours ouvrables.',
    confirmAddressTitle: "Veuillez confirmer l'adresse de livraison de votre nouvelle carte.",
    deactivateCardButton: 'Désactiver la carte',
    nextButtonLabel: 'Suivant',
    reasonError: 'La raison est requise',
    reasonTitle: "Pourquoi avez-vous besoin d'une nouvelle carte ?",
    screenTitle: 'Signaler une carte perdue ou endommagée',
    shipNewCardButton: 'Expédier une nouvelle carte',
    successDescription:
        "Vous devrez l'activer à son arrivée, d'ici quelques jours ouvrables. En attendant, vous pouvez utiliser une carte virtuelle.",
    successTitle: 'Votre nouvelle carte est en route !',
} satisfies TranslationTable['reportCardLostOrDamaged'];
