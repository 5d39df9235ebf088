/*
 * Dutch texts for replacing a card, split by reason because the old card is treated differently. A
 * damaged card keeps working until the new one is activated, while a lost or stolen card is
 * deactivated as soon as the order is placed. Reason and address have their own "required" errors,
 * and the success text reminds the user to activate the new card.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportCardLostOrDamaged = {
    address: 'Adres',
    addressError: 'Adres is verplicht',
    cardDamaged: 'Mijn kaart is beschadigd',
    cardDamagedInfo: 'Uw nieuwe kaart komt binnen 2-3 werkdagen. Uw huidige kaart blijft werken totdat u de nieuwe activeert.',
    cardLostOrStolen: 'Mijn kaart is verloren of gestolen',
    cardLostOrStolenInfo:
        'Uw huidige kaart wordt definitief gedeactiveerd zodra uw bestelling is geplaatst. De meeste kaarten komen binnen een paar werkdagen.',
    confirmAddressTitle: 'Bevestig het verzendadres voor uw nieuwe kaart.',
    deactivateCardButton: 'Kaart deactiveren',
    nextButtonLabel: 'Volgende',
    reasonError: 'Reden is verplicht',
    reasonTitle: 'Waarom hebt u een nieuwe kaart nodig?',
    screenTitle: 'Verloren of beschadigde kaart melden',
    shipNewCardButton: 'Nieuwe kaart verzenden',
    successDescription:
        'U moet de kaart activeren zodra die over een paar werkdagen aankomt. Intussen kunt u een virtuele kaart gebruiken.',
    successTitle: 'Uw nieuwe kaart is onderweg!',
} satisfies TranslationTable['reportCardLostOrDamaged'];
