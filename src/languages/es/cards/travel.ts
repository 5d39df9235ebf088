/*
 * Builds the Spanish text for booking and following trips: labels for flights, hotels, cars and
 * trains, setup and terms messages, and notices about changed bookings. Most entries are
 * constants. The notices under updates are mainly functions that place caller-supplied values in a
 * sentence, and the general booking ones first pass their type through kindOf to get a Spanish
 * noun. Links and example addresses come from shared constants, so they can change without
 * touching the wording.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup yield string or undefined, so the compiler knows that a type may have no
 * entry and the fallback in kindOf is meaningful.
 */
const RESERVATIONS: Partial<Record<string, string>> = {car: 'coche', flight: 'vuelo', train: 'tren'};

/**
 * Translates a reservation type for use after "reserva de": "flight" gives "vuelo". A type without
 * an entry comes back unchanged, so "hotel" stays "hotel", which is also the Spanish word. A new
 * type whose Spanish name differs needs an entry above, or its raw key appears in the notice.
 */
function kindOf(type: string) {
    return RESERVATIONS[type] ?? type;
}

/**
 * Some entries are fragments to be joined to other text. carRental and toLearnMore start with a
 * space that keeps them apart from the words before them, so trimming them would run words
 * together. nightIn and nightsIn are the singular and plural forms, and the caller has to choose
 * by count.
 */
export const travel = {
    blockedFeatureModal: {
        message: 'Tu administrador ha desactivado Tallivo Travel. Para organizar tus viajes, sigue la política de reservas de tu empresa.',
        title: 'Tallivo Travel está desactivado',
    },
    bookADemo: 'Reserva una demo',
    bookDemo: 'Pedir demostración',
    bookTravel: 'Reservar viajes',
    car: 'Auto',
    carDetails: {
        cancellation: 'Política de cancelación',
        cancellationUntil: 'Cancelación gratuita hasta el',
        carType: 'Tipo de coche',
        confirmation: 'Número de confirmación',
        driver: 'Conductor',
        dropOff: 'Devolución',
        freeCancellation: 'Cancelación gratuita',
        pickUp: 'Recogida',
        rentalCar: 'Coche de alquiler',
    },
    carRental: ' de alquiler de coche',
    departs: 'Sale',
    domainPermissionInfo: {
        // Takes no argument but is still a function, so the address is read from CONST when the
        // text is requested rather than while the module loads. Callers must invoke it to get a
        // string.
        accountantInvitation: () =>
            `Si eres contador, considera unirte al <a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">programa de contadores TallivoApproved!</a> para habilitar Travel para este dominio.`,
        // The domain appears in bold through markup, so the result has to be rendered as HTML.
        restriction: ({domain}) =>
            `No tienes permiso para habilitar Tallivo Travel para el dominio <strong>${domain}</strong>. Tendrás que pedir a alguien de ese dominio que habilite Travel por ti.`,
        title: 'Dominio',
    },
    domainSelector: {
        recommended: 'Recomendado',
        subtitle: 'Elige un dominio para configurar Tallivo Travel.',
        title: 'Dominio',
    },
    errorMessage: 'Ha ocurrido un error. Por favor, inténtalo más tarde.',
    features: {
        alerts: 'Recibe novedades y alertas en tiempo real',
        saveMoney: 'Ahorra dinero en tus reservas',
    },
    flight: 'Vuelo',
    flightDetails: {
        cabinClasses: {
            business: 'Ejecutiva',
            economy: 'Económica',
            first: 'Primera',
            premiumEconomy: 'Económica Premium',
            unknown: 'Desconocido',
        },
        class: 'Clase de cabina',
        landing: 'Aterrizaje',
        // Expects a duration that is already worded, since it is inserted as given: "2 h" reads
        // "escala de 2 h". The outer muted-text-label element is not standard HTML, so the
        // renderer must recognise it.
        layover: ({layover}) => `<muted-text-label>Tienes una <strong>escala de ${layover}</strong> antes de este vuelo</muted-text-label>`,
        passenger: 'Pasajero',
        recordLocator: 'Localizador',
        seat: 'Asiento',
        takeOff: 'Despegue',
    },
    flightTo: 'Vuelo a',
    header: 'Reservar viajes',
    hotel: 'Hotel',
    hotelDetails: {
        cancellation: 'Política de cancelación',
        cancellationPolicies: {
            freeCancellationUntil: 'Cancelación gratuita hasta',
            nonRefundable: 'No reembolsable',
            partiallyRefundable: 'Parcialmente reembolsable',
            unknown: 'Desconocido',
        },
        cancellationUntil: 'Cancelación gratuita hasta el',
        checkIn: 'Entrada',
        checkOut: 'Salida',
        confirmation: 'Número de confirmación',
        guest: 'Cliente',
        roomType: 'Tipo de habitación',
    },
    modifyTrip: 'Modificar viaje',
    nightIn: 'noche en',
    nightsIn: 'noches en',
    // The rbr wrapper is a custom element around the whole sentence, and the anchor inside it
    // takes its target from the caller. Both have to survive any rewording.
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr>Para reservar viajes, <a href="${phoneErrorMethodsRoute}">añade una dirección de correo electrónico de trabajo</a>.</rbr>`,
    publicDomainError: {
        // Contrasts a work address with a personal one. The order of the two constants matters,
        // because swapping them would tell users to sign up with the personal kind.
        message: () =>
            `Con Tallivo Travel tienes que usar tu correo electrónico de trabajo (p. ej., ${EXAMPLE_WORK_EMAIL}), no el personal (p. ej., ${EXAMPLE_PERSONAL_EMAIL}).`,
        title: 'Empieza a usar Tallivo Travel',
    },
    subtitle: 'Usa Tallivo Travel para conseguir las mejores ofertas de viaje y gestionar todos tus gastos de empresa en un solo lugar.',
    termsAndConditions: {
        defaultWorkspaceError:
            'Debes establecer un espacio de trabajo predeterminado para habilitar Tallivo Travel. Ve a Configuración > Espacios de trabajo > haz clic en los tres puntos verticales junto a un espacio de trabajo > Establecer como espacio de trabajo predeterminado y luego inténtalo de nuevo.',
        error: 'Debes aceptar los términos y condiciones de Tallivo Travel para continuar',
        header: 'Antes de continuar...',
        label: 'Acepto los términos y condiciones',
        // The anchor covers just the words for the terms, and its target is read from CONST on
        // each call.
        subtitle: () => `Por favor, acepta los <a href="${CONST.TRAVEL_TERMS_URL}">términos y condiciones</a> de Tallivo Travel.`,
        title: 'Términos y condiciones de Tallivo Travel',
    },
    title: 'Viaja de forma inteligente',
    toLearnMore: ' para obtener más información.',
    train: 'Tren',
    trainDetails: {
        arrives: 'Llega',
        coachNumber: 'Número de vagón',
        confirmation: 'Número de confirmación',
        departs: 'Sale',
        fareDetails: 'Detalles de la tarifa',
        passenger: 'Pasajero',
        seat: 'Asiento',
    },
    trainTo: 'Tren a',
    trip: 'Viaje',
    tripDetails: 'Detalles del viaje',
    tripSummary: 'Resumen del viaje',
    tripSupport: 'Soporte de Viaje',
    trips: 'Viajes',
    updates: {
        // The default on id keeps the word "undefined" out of the sentence when no id is passed.
        // It does not apply to null, which a template would print as "null". With type "train" and
        // id "R7" the result is "Cancelaste tu reserva de tren R7."
        bookingCancelledByTraveler: ({type, id = ''}) => `Cancelaste tu reserva de ${kindOf(type)} ${id}.`,
        // Differs from the traveler's version in who cancelled, so the two must not be used
        // interchangeably.
        bookingCancelledByVendor: ({type, id = ''}) => `El proveedor canceló tu reserva de ${kindOf(type)} ${id}.`,
        // Here id is the new confirmation number, placed at the end, and not a label for the old
        // booking as in the cancellation notices.
        bookingRebooked: ({type, id = ''}) => `Tu reserva de ${kindOf(type)} fue reprogramada. Nuevo número de confirmación: ${id}.`,
        // Announces a flight, so it says "vuelo" directly and does not go through kindOf. Origin
        // "MAD" and destination "BCN" appear as "(MAD → BCN)", so passing them in the wrong order
        // reverses the route.
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `Tu vuelo ${airlineCode} (${origin} → ${destination}) para el ${startDate} ha sido reservado. Código de confirmación: ${confirmationID}`,
        // Adds a pointer to the itinerary, which defaultUpdate leaves out.
        bookingUpdated: ({type}) => `Tu reserva de ${kindOf(type)} fue actualizada. Revisa los nuevos detalles en el itinerario.`,
        defaultUpdate: ({type}) => `Tu reserva de ${kindOf(type)} fue actualizada.`,
        // Inserts cabinClass untouched, with no lookup in flightDetails.cabinClasses, so the
        // caller has to pass the name meant for display.
        flightCabinChanged: ({airlineCode, cabinClass}) =>
            `Tu clase de cabina ha sido actualizada a ${cabinClass} en el vuelo ${airlineCode}.`,
        // States that the airline cancelled the flight, so it does not suit a cancellation made by
        // the traveler.
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `Tu vuelo ${airlineCode} (${origin} → ${destination}) del ${startDate} ha sido cancelado por la aerolínea.`,
        // The startDate value lands after "a las", so here it has to read as a clock time, such as
        // "10:30". In flightCancelled it follows "del" and has to read as a date.
        flightScheduleChangeClosed: ({airlineCode, startDate}) =>
            `Cambio de horario confirmado: el vuelo ${airlineCode} ahora sale a las ${startDate}.`,
        // Covers the stage before flightScheduleChangeClosed: the change is proposed but
        // unconfirmed, so no new time is given.
        flightScheduleChangePending: ({airlineCode}) =>
            `La aerolínea ha propuesto un cambio de horario para el vuelo ${airlineCode}; estamos esperando la confirmación.`,
        flightSeatCancelled: ({airlineCode}) => `Tu asignación de asiento en el vuelo ${airlineCode} fue eliminada.`,
        flightSeatChanged: ({airlineCode}) => `Tu asignación de asiento en el vuelo ${airlineCode} ha sido modificada.`,
        flightSeatConfirmed: ({airlineCode}) => `Tu asignación de asiento en el vuelo ${airlineCode} ha sido confirmada.`,
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `Tu vuelo ${airlineCode} (${origin} → ${destination}) del ${startDate} ha sido actualizado.`,
        paymentDeclined: 'El pago de tu reserva aérea ha fallado. Por favor, inténtalo de nuevo.',
        // Rail notices name the two places in words, "de Madrid a Toledo", instead of the arrow
        // used for flights, and carry no train number.
        railTicketExchange: ({origin, destination, startDate}) =>
            `Tu billete de tren de ${origin} a ${destination} para el ${startDate} ha sido cambiado.`,
        // Also promises that a credit will be processed, so it fits refunds and not exchanges.
        railTicketRefund: ({origin, destination, startDate}) =>
            `Tu billete de tren de ${origin} a ${destination} para el ${startDate} ha sido reembolsado. Se procesará un crédito.`,
        railTicketUpdate: ({origin, destination, startDate}) =>
            `Tu billete de tren de ${origin} a ${destination} para el ${startDate} ha sido actualizado.`,
        // One sentence covers both a refund and an exchange for flights, whereas rail has a
        // separate notice for each.
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `Tu billete para el vuelo ${airlineCode} (${origin} → ${destination}) del ${startDate} ha sido reembolsado o cambiado.`,
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `Tu billete para el vuelo ${airlineCode} (${origin} → ${destination}) del ${startDate} ha sido anulado.`,
    },
    verifyCompany: {
        confirmText: 'Entendido',
        message:
            'Estamos haciendo algunas comprobaciones para verificar que tu cuenta está lista para Tallivo Travel. ¡Te escribiremos pronto!',
        title: 'Estamos revisando tu solicitud...',
        // The domain is plain text here, unlike in domainPermissionInfo.restriction, which wraps
        // it in markup.
        valetorMessage: ({domain}) =>
            `Hubo un error habilitando viajes para el dominio: ${domain}. Por favor, revisa y habilita los viajes para este dominio.`,
    },
    viewTrip: 'Ver viaje',
    viewTripDetails: 'Ver detalles del viaje',
} satisfies TranslationTable['travel'];
