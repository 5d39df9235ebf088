/*
 * Provides the Italian text for requesting a physical card: prompts and field labels for name,
 * phone and shipping address, then the confirmation and delivery messages. The entries are plain
 * strings, and satisfies checks them against the matching entry of the translation table while
 * keeping their own types.
 */
import type {TranslationTable} from '@src/languages/types';

export const getPhysicalCard = {
    address: 'Indirizzo',
    addressMessage: 'Inserisci il tuo indirizzo di spedizione.',
    city: 'Città',
    confirmMessage: 'Conferma i tuoi dati qui sotto.',
    country: 'Paese',
    estimatedDeliveryMessage: 'La tua carta fisica arriverà in 2-3 giorni lavorativi.',
    getPhysicalCard: 'Richiedi carta fisica',
    header: 'Richiedi carta fisica',
    legalFirstName: 'Nome anagrafico',
    legalLastName: 'Cognome anagrafico',
    legalName: 'Nome e cognome anagrafici',
    nameMessage: 'Inserisci nome e cognome come compariranno sulla carta.',
    next: 'Avanti',
    phoneMessage: 'Inserisci il tuo numero di telefono.',
    phoneNumber: 'Numero di telefono',
    shipCard: 'Spedisci carta',
    state: 'Stato',
    streetAddress: 'Via e numero civico',
    zipPostcode: 'Codice postale',
} satisfies TranslationTable['getPhysicalCard'];
