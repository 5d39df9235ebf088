/*
 * Provides the Italian text for replacing a card, from the choice of reason through the address
 * check to the success message. The entries are plain strings, so choosing the right one is left
 * to the caller.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The two Info texts promise different things and must stay with their own reason: a damaged card
 * keeps working until the new one is activated, while a lost or stolen card is deactivated as soon
 * as the order is placed.
 */
export const reportCardLostOrDamaged = {
    address: 'Indirizzo',
    addressError: "L'indirizzo è obbligatorio",
    cardDamaged: 'La mia carta è danneggiata',
    cardDamagedInfo:
        'La nuova carta arriverà in 2-3 giorni lavorativi. Quella attuale continuerà a funzionare finché non attiverai la nuova.',
    cardLostOrStolen: 'La mia carta è stata smarrita o rubata',
    cardLostOrStolenInfo:
        "La carta attuale verrà disattivata definitivamente appena effettuato l'ordine. Di solito le carte arrivano in pochi giorni lavorativi.",
    confirmAddressTitle: "Conferma l'indirizzo di spedizione della nuova carta.",
    deactivateCardButton: 'Disattiva carta',
    nextButtonLabel: 'Avanti',
    reasonError: 'Il motivo è obbligatorio',
    reasonTitle: 'Perché ti serve una nuova carta?',
    screenTitle: 'Segnala carta smarrita o danneggiata',
    shipNewCardButton: 'Spedisci nuova carta',
    successDescription: 'Dovrai attivarla quando arriverà, tra qualche giorno lavorativo. Nel frattempo puoi usare una carta virtuale.',
    successTitle: 'La tua nuova carta è in arrivo!',
} satisfies TranslationTable['reportCardLostOrDamaged'];
