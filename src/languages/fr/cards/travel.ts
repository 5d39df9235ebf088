/*
 * Provides the French wording for travel booking, from setup and domain choice to trip details and
 * booking updates. Fixed labels are plain strings, while texts that need runtime values or shared
 * constants are functions returning a finished sentence. Several update messages pass their
 * booking type through one helper, which turns a type key into a French noun before it enters the
 * sentence. The closing type check also gives the arrow functions their parameter types, which is
 * why they carry no annotations. Some results contain markup and have to be rendered as such, not
 * shown as raw text.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * Lower-case nouns meant for the middle of a sentence, unlike the capitalised labels flight, hotel
 * and car in the table below. Partial makes a lookup yield string or undefined, so the compiler
 * knows that a key may have no entry and callers must handle that.
 */
const BOOKING_TYPES: Partial<Record<string, string>> = {flight: 'vol', hotel: "chambre d'hôtel", car: 'voiture'};

/**
 * Falls back to the raw key when no French noun is listed, so a new booking type still gives a
 * readable message.
 */
function bookingType(type: string) {
    // With 'hotel' the result is "chambre d'hôtel"; with an unlisted key such as 'rail' it is
    // 'rail' itself, untranslated.
    return BOOKING_TYPES[type] ?? type;
}

/**
 * Two entries, carRental and toLearnMore, begin with a space because they are sentence fragments
 * to be joined after other text; trimming them would glue words together. The singular nightIn and
 * plural nightsIn contain no number, so the choice between them is made by the code that uses
 * them.
 */
export const travel = {
    blockedFeatureModal: {
        message:
            'Votre administrateur a désactivé Tallivo Travel. Veuillez suivre la politique de réservation de votre entreprise pour les arrangements de voyage.',
        title: 'Tallivo Travel a été désactivé',
    },
    bookADemo: 'Réserver une démo',
    bookDemo: 'Réserver une démo',
    bookTravel: 'Réserver un voyage',
    car: 'Voiture',
    carDetails: {
        cancellation: "Conditions d'annulation",
        cancellationUntil: "Annulation gratuite jusqu'au",
        carType: 'Type de voiture',
        confirmation: 'Numéro de confirmation',
        driver: 'Conducteur',
        dropOff: 'Restitution',
        freeCancellation: 'Annulation gratuite',
        pickUp: 'Prise en charge',
        rentalCar: 'Location de voiture',
    },
    carRental: ' de location de voiture',
    departs: 'Départ',
    domainPermissionInfo: {
        // Takes no arguments, yet is a function: the programme address is read from CONST when the
        // text is requested, so callers must call it instead of using it as a string.
        accountantInvitation: () =>
            `Si vous êtes comptable, pensez à rejoindre le <a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">programme TallivoApproved! pour les comptables</a> afin d'activer les déplacements pour ce domaine.`,
        // The domain appears in bold through markup in the returned text, so this entry needs the
        // same rendering as the link texts.
        restriction: ({domain}) =>
            `Vous n'avez pas l'autorisation d'activer Tallivo Travel pour le domaine <strong>${domain}</strong>. Vous devrez demander à quelqu'un de ce domaine d'activer Travel à votre place.`,
        title: 'Domaine',
    },
    domainSelector: {
        recommended: 'Recommandé',
        subtitle: 'Choisissez un domaine pour configurer Tallivo Travel.',
        title: 'Domaine',
    },
    errorMessage: 'Un problème est survenu. Veuillez réessayer plus tard.',
    features: {
        alerts: 'Recevez des mises à jour et des alertes en temps réel',
        saveMoney: 'Économisez sur vos réservations',
    },
    flight: 'Vol',
    flightDetails: {
        cabinClasses: {
            business: 'Affaires',
            economy: 'Économique',
            first: 'Première',
            premiumEconomy: 'Économique premium',
            unknown: 'Inconnue',
        },
        class: 'Classe de cabine',
        landing: 'Atterrissage',
        // The layover value goes into the sentence unchanged, so it must arrive as display text.
        // Passing "2 h" gives "escale de 2 h".
        layover: ({layover}) => `<muted-text-label>Vous avez une <strong>escale de ${layover}</strong> avant ce vol</muted-text-label>`,
        passenger: 'Passager',
        recordLocator: 'Référence de réservation',
        seat: 'Siège',
        takeOff: 'Décollage',
    },
    flightTo: 'Vol pour',
    header: 'Réserver un voyage',
    hotel: 'Hôtel',
    hotelDetails: {
        cancellation: "Conditions d'annulation",
        cancellationPolicies: {
            freeCancellationUntil: "Annulation gratuite jusqu'au",
            nonRefundable: 'Non remboursable',
            partiallyRefundable: 'Partiellement remboursable',
            unknown: 'Inconnues',
        },
        cancellationUntil: "Annulation gratuite jusqu'au",
        checkIn: 'Arrivée',
        checkOut: 'Départ',
        confirmation: 'Numéro de confirmation',
        guest: 'Client',
        roomType: 'Type de chambre',
    },
    modifyTrip: 'Modifier le voyage',
    nightIn: 'nuit à',
    nightsIn: 'nuits à',
    // The route becomes the href of the link, and the rbr element wraps the whole sentence, so
    // both tags must survive any rewording.
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr>Veuillez <a href="${phoneErrorMethodsRoute}">ajouter un courriel professionnel comme identifiant principal</a> pour réserver un voyage.</rbr>`,
    publicDomainError: {
        // Both sample addresses come from the shared contact details, so changing them there
        // updates this sentence too. The work address must stay first, since the sentence
        // contrasts it with the personal one.
        message: () =>
            `Vous devez utiliser votre e-mail professionnel (par exemple, ${EXAMPLE_WORK_EMAIL}) avec Tallivo Travel, et non votre e-mail personnel (par exemple, ${EXAMPLE_PERSONAL_EMAIL}).`,
        title: 'Commencez avec Tallivo Travel',
    },
    subtitle:
        'Utilisez Tallivo Travel pour obtenir les meilleures offres de voyage et gérer toutes vos dépenses professionnelles au même endroit.',
    termsAndConditions: {
        defaultWorkspaceError:
            "Vous devez définir un espace de travail par défaut pour activer Tallivo Travel. Allez dans Paramètres > Espaces de travail > cliquez sur les trois points verticaux à côté d'un espace de travail > Définir comme espace de travail par défaut, puis réessayez !",
        error: 'Vous devez accepter les conditions générales de Tallivo Travel pour continuer.',
        header: 'Avant de continuer...',
        label: "J'accepte les termes et conditions",
        // The link wraps just "conditions générales"; the address comes from CONST, so a move of
        // the terms page needs no change here.
        subtitle: () => `Veuillez accepter les <a href="${CONST.TRAVEL_TERMS_URL}">conditions générales</a> de Tallivo Travel.`,
        title: 'Conditions générales',
    },
    title: 'Voyagez intelligemment',
    toLearnMore: ' pour en savoir plus.',
    train: 'Train',
    trainDetails: {
        arrives: 'Arrivée',
        coachNumber: 'Numéro de voiture',
        confirmation: 'Numéro de confirmation',
        departs: 'Départ',
        fareDetails: 'Détails du tarif',
        passenger: 'Passager',
        seat: 'Place',
    },
    trainTo: 'Train pour',
    trip: 'Voyage',
    tripDetails: 'Détails du voyage',
    tripSummary: 'Récapitulatif du voyage',
    tripSupport: 'Assistance voyage',
    trips: 'Voyages',
    updates: {
        // The default turns an omitted id into an empty string, which keeps the word "undefined"
        // out of the message. It applies to undefined but not to null. With type 'flight' and id
        // 'ABC' the text reads "Vous avez annulé votre réservation de vol ABC."
        bookingCancelledByTraveler: ({type, id = ''}) => `Vous avez annulé votre réservation de ${bookingType(type)} ${id}.`,
        // Differs from the traveller's version in who cancelled, so the two entries must not be
        // merged.
        bookingCancelledByVendor: ({type, id = ''}) => `Le fournisseur a annulé votre réservation de ${bookingType(type)} ${id}.`,
        // Here the id is the new confirmation number, not that of the booking that was replaced.
        bookingRebooked: ({type, id = ''}) =>
            `Votre réservation de ${bookingType(type)} a fait l'objet d'une nouvelle réservation. Nouveau numéro de confirmation : ${id}.`,
        // Only confirmationID has a default; the code, places and date must be supplied, because a
        // missing one would be printed as "undefined".
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `Votre vol ${airlineCode} (${origin} → ${destination}) le ${startDate} a été réservé. Code de confirmation : ${confirmationID}`,
        // Sends the reader to the itinerary for the new details, whereas defaultUpdate reports
        // just that something changed.
        bookingUpdated: ({type}) =>
            `Votre réservation de ${bookingType(type)} a été mise à jour. Consultez les nouveaux détails dans l'itinéraire.`,
        defaultUpdate: ({type}) => `Votre réservation de ${bookingType(type)} a été mise à jour.`,
        // cabinClass is inserted as given and is not looked up in flightDetails.cabinClasses, so
        // the caller has to pass a French name such as 'Affaires'.
        flightCabinChanged: ({airlineCode, cabinClass}) =>
            `Votre classe de cabine a été mise à jour en ${cabinClass} sur le vol ${airlineCode}.`,
        // Names the airline as the one who cancelled, which separates this text from
        // bookingCancelledByTraveler and bookingCancelledByVendor.
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `Votre vol ${airlineCode} (${origin} → ${destination}) du ${startDate} a été annulé par la compagnie aérienne.`,
        flightScheduleChangeClosed: ({airlineCode, startDate}) =>
            `Changement d'horaire confirmé : le vol ${airlineCode} part maintenant à ${startDate}.`,
        // Covers the stage where the airline has proposed a change that is not yet confirmed;
        // flightScheduleChangeClosed is the text for the confirmed outcome.
        flightScheduleChangePending: ({airlineCode}) =>
            `La compagnie aérienne a proposé un changement d'horaire pour le vol ${airlineCode} ; nous attendons la confirmation.`,
        flightSeatCancelled: ({airlineCode}) => `Votre attribution de siège sur le vol ${airlineCode} a été supprimée.`,
        flightSeatChanged: ({airlineCode}) => `Votre attribution de siège sur le vol ${airlineCode} a été modifiée.`,
        flightSeatConfirmed: ({airlineCode}) => `Votre attribution de siège sur le vol ${airlineCode} a été confirmée.`,
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `Votre vol ${airlineCode} (${origin} → ${destination}) le ${startDate} a été mis à jour.`,
        paymentDeclined: 'Le paiement de votre réservation de vol a échoué. Veuillez réessayer.',
        // The rail messages identify a ticket by route and date alone, with no carrier code as in
        // the flight messages.
        railTicketExchange: ({origin, destination, startDate}) =>
            `Votre billet de train pour ${origin} → ${destination} le ${startDate} a été échangé.`,
        railTicketRefund: ({origin, destination, startDate}) =>
            `Votre billet de train pour ${origin} → ${destination} le ${startDate} a été remboursé. Un crédit sera traité.`,
        railTicketUpdate: ({origin, destination, startDate}) =>
            `Votre billet de train pour ${origin} → ${destination} le ${startDate} a été mis à jour.`,
        // One sentence covers both a refund and an exchange, whereas rail tickets have a separate
        // text for each.
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `Votre billet pour le vol ${airlineCode} (${origin} → ${destination}) le ${startDate} a été remboursé ou échangé.`,
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `Votre billet pour le vol ${airlineCode} (${origin} → ${destination}) du ${startDate} a été annulé.`,
    },
    verifyCompany: {
        confirmText: 'Compris',
        message:
            'Nous effectuons quelques vérifications pour nous assurer que votre compte est prêt pour Tallivo Travel. Nous vous recontacterons très vite !',
        title: 'Nous examinons votre demande...',
        // The domain ends its sentence after a colon, so it should be the bare domain name without
        // punctuation.
        valetorMessage: ({domain}) =>
            `L'activation du voyage a échoué pour le domaine : ${domain}. Veuillez vérifier et activer le voyage pour ce domaine.`,
    },
    viewTrip: 'Voir le voyage',
    viewTripDetails: 'Voir les détails du voyage',
} satisfies TranslationTable['travel'];
