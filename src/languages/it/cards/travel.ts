/*
 * Supplies the Italian text for booking and following trips: fixed labels, setup and permission
 * messages, and notices about changes to a reservation. Entries with variable parts are functions
 * that return a finished sentence, some with markup inside. The general booking notices pass their
 * reservation type through a small word table first, so that the sentence reads as Italian, while
 * flight and rail notices have their wording built in. No state is changed, so the functions can
 * be called in any order.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * Each value has to fit directly after the word "prenotazione". That noun is feminine, hence
 * "aerea" and "alberghiera", while the car entry is a phrase that does not inflect. Both train and
 * rail give "ferroviaria". Partial makes a lookup possibly undefined, which matches the fallback
 * in kindOf.
 */
const RESERVATION_TYPES: Partial<Record<string, string>> = {
    flight: 'aerea',
    hotel: 'alberghiera',
    car: "dell'auto",
    train: 'ferroviaria',
    rail: 'ferroviaria',
};

/**
 * Turns a reservation type into its Italian wording and returns the type unchanged when the table
 * has no entry. For example, "hotel" gives "alberghiera", but "cruise" comes back as "cruise".
 * Keys are case sensitive, so "Hotel" would also come back as it is.
 */
function kindOf(type: string) {
    return RESERVATION_TYPES[type] ?? type;
}

/**
 * The parameters below carry no annotations because satisfies gives them their types from the
 * translation table. Some labels are fragments meant to be joined to other text: carRental starts
 * with a space, and nightIn and nightsIn are the singular and plural of the same phrase, both
 * ending in the preposition.
 */
export const travel = {
    blockedFeatureModal: {
        message:
            'Il tuo amministratore ha disattivato Tallivo Travel. Per organizzare i viaggi segui le regole di prenotazione della tua azienda.',
        title: 'Tallivo Travel è stato disabilitato',
    },
    bookADemo: 'Prenota una demo',
    bookDemo: 'Prenota demo',
    bookTravel: 'Prenota viaggio',
    car: 'Auto',
    carDetails: {
        cancellation: 'Condizioni di cancellazione',
        cancellationUntil: 'Cancellazione gratuita fino al',
        carType: 'Tipo di auto',
        confirmation: 'Numero di conferma',
        driver: 'Conducente',
        dropOff: 'Consegna',
        freeCancellation: 'Cancellazione gratuita',
        pickUp: 'Ritiro',
        rentalCar: 'Noleggio auto',
    },
    carRental: ' di noleggio auto',
    departs: 'Partenza',
    domainPermissionInfo: {
        // The link target is read from CONST when the function runs, so only the visible words
        // belong to this language.
        accountantInvitation: () =>
            `Se sei un commercialista, valuta la possibilità di aderire al <a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">programma TallivoApproved! per commercialisti</a> per abilitare i viaggi per questo dominio.`,
        restriction: ({domain}) =>
            `Non hai l'autorizzazione per abilitare Tallivo Travel per il dominio <strong>${domain}</strong>. Dovrai chiedere a qualcuno di quel dominio di abilitare invece Travel.`,
        title: 'Dominio',
    },
    domainSelector: {
        recommended: 'Consigliato',
        subtitle: 'Scegli un dominio per configurare Tallivo Travel.',
        title: 'Dominio',
    },
    errorMessage: 'Qualcosa è andato storto. Riprova più tardi.',
    features: {
        alerts: 'Ricevi aggiornamenti e avvisi in tempo reale',
        saveMoney: 'Risparmia sulle prenotazioni',
    },
    flight: 'Volo',
    flightDetails: {
        cabinClasses: {
            business: 'Business',
            economy: 'Economy',
            first: 'Prima',
            premiumEconomy: 'Premium Economy',
            unknown: 'Sconosciuto',
        },
        class: 'Classe di cabina',
        landing: 'Atterraggio',
        // The layover value lands right after "scalo di", so it should arrive as a ready-to-read
        // duration such as "2h 15m".
        layover: ({layover}) => `<muted-text-label>Hai uno <strong>scalo di ${layover}</strong> prima di questo volo</muted-text-label>`,
        passenger: 'Passeggero',
        recordLocator: 'Codice di prenotazione',
        seat: 'Posto',
        takeOff: 'Decollo',
    },
    flightTo: 'Volo per',
    header: 'Prenota viaggio',
    hotel: 'Hotel',
    hotelDetails: {
        cancellation: 'Condizioni di cancellazione',
        cancellationPolicies: {
            freeCancellationUntil: 'Cancellazione gratuita fino al',
            nonRefundable: 'Non rimborsabile',
            partiallyRefundable: 'Parzialmente rimborsabile',
            unknown: 'Sconosciuto',
        },
        cancellationUntil: 'Cancellazione gratuita fino al',
        checkIn: 'Check-in',
        checkOut: 'Check-out',
        confirmation: 'Numero di conferma',
        guest: 'Ospite',
        roomType: 'Tipo di camera',
    },
    modifyTrip: 'Modifica viaggio',
    nightIn: 'notte a',
    nightsIn: 'notti a',
    // The route becomes the link target, and the whole sentence sits inside the rbr element, so
    // both pairs of tags must stay balanced when the wording changes.
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr><a href="${phoneErrorMethodsRoute}">Aggiungi un'e-mail di lavoro come login principale</a> per prenotare i viaggi.</rbr>`,
    publicDomainError: {
        // The work example comes first and the personal one second. Swapping the constants would
        // turn the instruction round.
        message: () =>
            `Con Tallivo Travel devi usare la tua email di lavoro (ad es. ${EXAMPLE_WORK_EMAIL}), non quella personale (ad es. ${EXAMPLE_PERSONAL_EMAIL}).`,
        title: 'Inizia con Tallivo Travel',
    },
    subtitle: 'Usa Tallivo Travel per avere le migliori offerte di viaggio e gestire tutte le spese aziendali in un unico posto.',
    termsAndConditions: {
        defaultWorkspaceError:
            'Devi impostare uno spazio di lavoro predefinito per abilitare Tallivo Travel. Vai su Impostazioni > Spazi di lavoro > clicca sui tre punti verticali accanto a uno spazio di lavoro > Imposta come predefinito, quindi riprova!',
        error: 'Per continuare devi accettare i termini e le condizioni di Tallivo Travel',
        header: 'Prima di continuare...',
        label: 'Accetto i termini e le condizioni',
        subtitle: () => `Accettate <a href="${CONST.TRAVEL_TERMS_URL}">i termini e le condizioni</a> di Tallivo Travel.`,
        title: 'Termini e condizioni',
    },
    title: 'Viaggia in modo intelligente',
    toLearnMore: 'per saperne di più.',
    train: 'Treno',
    trainDetails: {
        arrives: 'Arrivo',
        coachNumber: 'Numero della carrozza',
        confirmation: 'Numero di conferma',
        departs: 'Partenza',
        fareDetails: 'Dettagli della tariffa',
        passenger: 'Passeggero',
        seat: 'Posto',
    },
    trainTo: 'Treno per',
    trip: 'Viaggio',
    tripDetails: 'Dettagli del viaggio',
    tripSummary: 'Riepilogo del viaggio',
    tripSupport: 'Assistenza per il viaggio',
    trips: 'Viaggi',
    updates: {
        // The empty default keeps the word "undefined" out of the sentence when no id is passed.
        // With type "flight" and id "ABC123" the result is "Hai annullato la tua prenotazione
        // aerea ABC123."
        bookingCancelledByTraveler: ({type, id = ''}) => `Hai annullato la tua prenotazione ${kindOf(type)} ${id}.`,
        // Differs from the previous notice in who cancelled: here it is the vendor, there the
        // traveller.
        bookingCancelledByVendor: ({type, id = ''}) => `Il fornitore ha annullato la tua prenotazione ${kindOf(type)} ${id}.`,
        // Here id is the new confirmation number, so it moves to the end of the text instead of
        // following the reservation type.
        bookingRebooked: ({type, id = ''}) => `La tua prenotazione ${kindOf(type)} è stata riprenotata. Nuovo numero di conferma: ${id}.`,
        // Origin and destination form the route in brackets, so "FCO" and "JFK" give "(FCO →
        // JFK)". The start date is inserted as passed, which means any formatting has to happen
        // before the call.
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `Il tuo volo ${airlineCode} (${origin} → ${destination}) del ${startDate} è stato prenotato. Codice di conferma: ${confirmationID}`,
        bookingUpdated: ({type}) => `La tua prenotazione ${kindOf(type)} è stata aggiornata. Controlla i nuovi dettagli nell'itinerario.`,
        defaultUpdate: ({type}) => `La tua prenotazione ${kindOf(type)} è stata aggiornata.`,
        // The cabin class is printed as received, without going through the cabinClasses labels
        // above, so the caller must pass the wording to be shown.
        flightCabinChanged: ({airlineCode, cabinClass}) =>
            `La tua classe di cabina è stata aggiornata a ${cabinClass} sul volo ${airlineCode}.`,
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `Il tuo volo ${airlineCode} (${origin} → ${destination}) del ${startDate} è stato cancellato dalla compagnia aerea.`,
        flightScheduleChangeClosed: ({airlineCode, startDate}) =>
            `Conferma del cambio di orario: il volo ${airlineCode} ora parte alle ${startDate}.`,
        // Covers the stage where the airline's proposal still awaits confirmation;
        // flightScheduleChangeClosed is the notice for a confirmed change.
        flightScheduleChangePending: ({airlineCode}) =>
            `La compagnia aerea ha proposto un cambio di orario per il volo ${airlineCode}; siamo in attesa di conferma.`,
        flightSeatCancelled: ({airlineCode}) => `L'assegnazione del tuo posto sul volo ${airlineCode} è stata rimossa.`,
        flightSeatChanged: ({airlineCode}) => `Il tuo posto sul volo ${airlineCode} è stato cambiato.`,
        flightSeatConfirmed: ({airlineCode}) => `Il tuo posto sul volo ${airlineCode} è stato confermato.`,
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `Il tuo volo ${airlineCode} (${origin} → ${destination}) del ${startDate} è stato aggiornato.`,
        paymentDeclined: 'Il pagamento per la tua prenotazione aerea non è riuscito. Per favore, riprova.',
        // The rail notices take no train code, so the route and the date are what identify the
        // ticket for the reader.
        railTicketExchange: ({origin, destination, startDate}) =>
            `Il tuo biglietto ferroviario per ${origin} → ${destination} del ${startDate} è stato cambiato.`,
        railTicketRefund: ({origin, destination, startDate}) =>
            `Il tuo biglietto ferroviario per ${origin} → ${destination} del ${startDate} è stato rimborsato. Un credito verrà elaborato.`,
        railTicketUpdate: ({origin, destination, startDate}) =>
            `Il tuo biglietto ferroviario per ${origin} → ${destination} del ${startDate} è stato aggiornato.`,
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `Il tuo biglietto per il volo ${airlineCode} (${origin} → ${destination}) del ${startDate} è stato rimborsato o cambiato.`,
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `Il tuo biglietto per il volo ${airlineCode} (${origin} → ${destination}) del ${startDate} è stato annullato.`,
    },
    verifyCompany: {
        confirmText: 'Ho capito',
        message:
            'Stiamo facendo alcune verifiche per accertarci che il tuo account sia pronto per Tallivo Travel. Ti contatteremo a breve!',
        title: 'Stiamo esaminando la tua richiesta…',
        // The domain appears as plain text here, without the strong tags used in
        // domainPermissionInfo.
        valetorMessage: ({domain}) =>
            `Abilitazione del viaggio fallita per il dominio: ${domain}. Si prega di rivedere e abilitare il viaggio per questo dominio.`,
    },
    viewTrip: 'Vedi viaggio',
    viewTripDetails: 'Vedi i dettagli del viaggio',
} satisfies TranslationTable['travel'];
