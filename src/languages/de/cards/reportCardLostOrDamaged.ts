/*
 * German texts for replacing a damaged or lost card. The two reasons promise different things and
 * must stay distinct: a damaged card keeps working until the new one is activated, whereas a lost
 * or stolen card is permanently deactivated with the order. The success text then reminds the user
 * to activate the new card and offers a virtual one until it arrives.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportCardLostOrDamaged = {
    address: 'Adresse',
    addressError: 'Eine Adresse ist erforderlich',
    cardDamaged: 'Meine Karte ist beschädigt',
    cardDamagedInfo:
        'Ihre neue Karte wird in 2-3 Werktagen ankommen. Ihre aktuelle Karte wird weiterhin funktionieren, bis Sie Ihre neue aktivieren.',
    cardLostOrStolen: 'Meine Karte ging verloren oder wurde gestohlen',
    cardLostOrStolenInfo:
        'Ihre aktuelle Karte wird mit der Bestellung dauerhaft deaktiviert. Die meisten Karten kommen innerhalb weniger Werktage an.',
    confirmAddressTitle: 'Bitte bestätigen Sie die Postanschrift für Ihre neue Karte.',
    deactivateCardButton: 'Karte deaktivieren',
    nextButtonLabel: 'Weiter',
    reasonError: 'Ein Grund ist erforderlich',
    reasonTitle: 'Warum benötigen Sie eine neue Karte?',
    screenTitle: 'Karte als verloren oder beschädigt melden',
    shipNewCardButton: 'Neue Karte versenden',
    successDescription:
        'Sie müssen sie aktivieren, sobald sie in wenigen Werktagen ankommt. Bis dahin können Sie eine virtuelle Karte verwenden.',
    successTitle: 'Ihre neue Karte ist unterwegs!',
} satisfies TranslationTable['reportCardLostOrDamaged'];
