/*
 * Supplies English text for booking travel, viewing trips and reporting changes to reservations.
 * Constant labels are grouped by kind of travel, such as flight, hotel, car and rail, while
 * functions build sentences from values the caller passes in. Those values are strings inserted
 * unchanged, so dates and durations must be formatted beforehand. Some messages contain HTML or
 * custom tags and need a renderer that understands them. Links and example addresses come from
 * shared constants, which keeps them out of the wording.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';

/**
 * Some entries are pieces of a larger sentence. carRental and toLearnMore begin with a space so
 * they can follow other text directly, and trimming them would run words together. nightIn and
 * nightsIn are separate keys, so the caller chooses singular or plural.
 */
export const travel = {
    blockedFeatureModal: {
        message: "Your admin has turned off Tallivo Travel. Please follow your company's booking policy for travel arrangements.",
        title: 'Tallivo Travel has been disabled',
    },
    bookADemo: 'Book a demo',
    bookDemo: 'Book demo',
    bookTravel: 'Book travel',
    car: 'Car',
    carDetails: {
        cancellation: 'Cancellation policy',
        cancellationUntil: 'Free cancellation until',
        carType: 'Car type',
        confirmation: 'Confirmation number',
        driver: 'Driver',
        dropOff: 'Drop-off',
        freeCancellation: 'Free cancellation',
        pickUp: 'Pick-up',
        rentalCar: 'Car rental',
    },
    carRental: ' car rental',
    departs: 'Departs',
    domainPermissionInfo: {
        // Takes no arguments, but has to be called to get the text, since the link target is read
        // from CONST at that point.
        accountantInvitation: () =>
            `If you're an accountant, consider joining the <a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">TallivoApproved! accountants program</a> to enable travel for this domain.`,
        // The strong tags put the domain in bold, so the result is markup rather than plain text.
        restriction: ({domain}: {domain: string}) =>
            `You don't have permission to enable Tallivo Travel for the domain <strong>${domain}</strong>. You'll need to ask someone from that domain to enable travel instead.`,
        title: 'Domain',
    },
    domainSelector: {
        recommended: 'Recommended',
        subtitle: 'Choose a domain for Tallivo Travel setup.',
        title: 'Domain',
    },
    errorMessage: 'Something went wrong. Please try again later.',
    features: {
        alerts: 'Get realtime updates and alerts',
        saveMoney: 'Save money on your bookings',
    },
    flight: 'Flight',
    flightDetails: {
        cabinClasses: {
            business: 'Business',
            economy: 'Economy',
            first: 'First',
            premiumEconomy: 'Premium Economy',
            unknown: 'Unknown',
        },
        class: 'Cabin Class',
        landing: 'Landing',
        // Pass just the duration, since the word layover is added here: '2h 15m' gives '2h 15m
        // layover' in bold. The outer muted-text-label tag is custom, not standard HTML.
        layover: ({layover}: {layover: string}) =>
            `<muted-text-label>You have a <strong>${layover} layover</strong> before this flight</muted-text-label>`,
        passenger: 'Passenger',
        recordLocator: 'Record locator',
        seat: 'Seat',
        takeOff: 'Take-off',
    },
    flightTo: 'Flight to',
    header: 'Book travel',
    hotel: 'Hotel',
    hotelDetails: {
        cancellation: 'Cancellation policy',
        cancellationPolicies: {
            freeCancellationUntil: 'Free cancellation until',
            nonRefundable: 'Non-refundable',
            partiallyRefundable: 'Partially refundable',
            unknown: 'Unknown',
        },
        cancellationUntil: 'Free cancellation until',
        checkIn: 'Check-in',
        checkOut: 'Check-out',
        confirmation: 'Confirmation number',
        guest: 'Guest',
        roomType: 'Room type',
    },
    modifyTrip: 'Modify trip',
    nightIn: 'night in',
    nightsIn: 'nights in',
    // The rbr wrapper is a custom tag around the whole message, and the route becomes the link
    // target inside it. Both tags must stay closed and correctly nested when the wording changes.
    phoneError: ({phoneErrorMethodsRoute}: {phoneErrorMethodsRoute: string}) =>
        `<rbr>Please <a href="${phoneErrorMethodsRoute}">add a work email as your primary login</a> to book travel.</rbr>`,
    publicDomainError: {
        // Shows a work address and a personal address side by side, so the order of the two
        // constants matters: swapping them would reverse the advice.
        message: () =>
            `You'll need to use your work email (e.g., ${EXAMPLE_WORK_EMAIL}) with Tallivo Travel, not your personal email (e.g., ${EXAMPLE_PERSONAL_EMAIL}).`,
        title: 'Get started with Tallivo Travel',
    },
    subtitle: 'Use Tallivo Travel to get the best travel offers and manage all your business expenses in one place.',
    termsAndConditions: {
        defaultWorkspaceError:
            'You need to set a default workspace to enable Tallivo Travel. Go to Settings > Workspaces > click the three vertical dots next to a workspace > Set as default workspace, then try again!',
        error: 'You must agree to the Tallivo Travel terms & conditions to continue',
        header: 'Before we continue...',
        label: 'I agree to the terms & conditions',
        // Must be called, unlike the title and label beside it, because it embeds the terms link
        // from CONST.
        subtitle: () => `Please agree to the Tallivo Travel <a href="${CONST.TRAVEL_TERMS_URL}">terms & conditions</a>.`,
        title: 'Terms & conditions',
    },
    title: 'Travel smart',
    toLearnMore: ' to learn more.',
    train: 'Rail',
    trainDetails: {
        arrives: 'Arrives',
        coachNumber: 'Coach number',
        confirmation: 'Confirmation number',
        departs: 'Departs',
        fareDetails: 'Fare details',
        passenger: 'Passenger',
        seat: 'Seat',
    },
    trainTo: 'Train to',
    trip: 'Trip',
    tripDetails: 'Trip details',
    tripSummary: 'Trip summary',
    tripSupport: 'Trip support',
    trips: 'Trips',
    updates: {
        // The empty default for id keeps the word 'undefined' out of the sentence when no id is
        // given. It applies to a missing value, not to null, which would be printed as 'null'.
        bookingCancelledByTraveler: ({type, id = ''}: {type: string; id?: string}) => `You cancelled your ${type} reservation ${id}.`,
        // Differs from the traveler version in who cancelled, so the caller must know which side
        // acted before choosing the key.
        bookingCancelledByVendor: ({type, id = ''}: {type: string; id?: string}) => `The vendor cancelled your ${type} reservation ${id}.`,
        // Here id is the new confirmation number, not the one being replaced. It follows the colon
        // directly: 'ABC123' gives 'New confirmation #:ABC123.'
        bookingRebooked: ({type, id = ''}: {type: string; id?: string}) =>
            `Your ${type} reservation was re-booked. New confirmation #:${id}.`,
        // Announces a completed flight booking. For example, airlineCode 'XY 12', origin 'SFO',
        // destination 'JFK' and startDate 'May 3' give 'Your flight XY 12 (SFO → JFK) on May 3 has
        // been booked.', followed by the confirmation code.
        bookingTicketed: ({
            airlineCode,
            origin,
            destination,
            startDate,
            confirmationID = '',
        }: {
            airlineCode: string;
            origin: string;
            destination: string;
            startDate: string;
            /**
             * Optional, unlike the other four values, and defaults to an empty string, so the
             * message can be built before a code exists.
             */
            confirmationID?: string;
        }) =>
            `Your flight ${airlineCode} (${origin} → ${destination}) on ${startDate} has been booked. Confirmation code: ${confirmationID}`,
        // Sends the reader to the itinerary because the message itself does not say what changed.
        bookingUpdated: ({type}: {type: string}) => `Your ${type} booking was updated. Review the new details in the itinerary.`,
        // The most general wording, naming just the reservation type, so it fits an update that no
        // more specific message describes.
        defaultUpdate: ({type}: {type: string}) => `Your ${type} reservation was updated.`,
        // Names the new cabin class but not the old one. The class is inserted as given, so pass
        // display text rather than an internal key.
        flightCabinChanged: ({airlineCode, cabinClass}: {airlineCode: string; cabinClass: string}) =>
            `Your cabin class has been updated to ${cabinClass} on flight ${airlineCode}.`,
        // Names the airline as the one cancelling, so it does not suit a cancellation made by the
        // traveler.
        flightCancelled: ({
            airlineCode,
            origin,
            destination,
            startDate,
        }: {
            airlineCode: string;
            origin: string;
            destination: string;
            startDate: string;
        }) => `Your flight ${airlineCode} (${origin} → ${destination}) on ${startDate} has been canceled by the airline.`,
        // For a change that is already settled. startDate follows 'now departs at', so it must
        // hold the new departure time, not the original one.
        flightScheduleChangeClosed: ({airlineCode, startDate}: {airlineCode: string; startDate: string}) =>
            `Schedule change confirmed: flight ${airlineCode} now departs at ${startDate}.`,
        // For a change that is proposed but not yet confirmed. It takes no date, because the new
        // schedule is not final.
        flightScheduleChangePending: ({airlineCode}: {airlineCode: string}) =>
            `The airline has proposed a schedule change for flight ${airlineCode}; we are awaiting confirmation.`,
        // The seat messages identify the flight but not the seat. This one means the traveler no
        // longer has an assignment, while the next two mean one still exists.
        flightSeatCancelled: ({airlineCode}: {airlineCode: string}) => `Your seat assignment on flight ${airlineCode} was removed.`,
        flightSeatChanged: ({airlineCode}: {airlineCode: string}) => `Your seat assignment on flight ${airlineCode} has been changed.`,
        flightSeatConfirmed: ({airlineCode}: {airlineCode: string}) => `Your seat assignment on flight ${airlineCode} has been confirmed.`,
        // Takes the same four values as the cancellation message, so the two are easy to swap by
        // mistake; the choice of key alone decides what the traveler is told.
        flightUpdated: ({
            airlineCode,
            origin,
            destination,
            startDate,
        }: {
            airlineCode: string;
            origin: string;
            destination: string;
            startDate: string;
        }) => `Your flight ${airlineCode} (${origin} → ${destination}) on ${startDate} has been updated.`,
        paymentDeclined: 'Payment for your air booking failed. Please try again.',
        // Rail messages identify the trip by route and date, with no train number or ticket code.
        railTicketExchange: ({origin, destination, startDate}: {origin: string; destination: string; startDate: string}) =>
            `Your rail ticket for ${origin} → ${destination} on ${startDate} has been exchanged.`,
        // Promises a credit as well as reporting the refund, so it should be used just where money
        // is being returned.
        railTicketRefund: ({origin, destination, startDate}: {origin: string; destination: string; startDate: string}) =>
            `Your rail ticket for ${origin} → ${destination} on ${startDate} has been refunded. A credit will be processed.`,
        // Neutral wording for a rail change that is neither an exchange nor a refund.
        railTicketUpdate: ({origin, destination, startDate}: {origin: string; destination: string; startDate: string}) =>
            `Your rail ticket for ${origin} → ${destination} on ${startDate} has been updated.`,
        // Covers refund and exchange in one sentence, unlike rail tickets, which have a separate
        // message for each.
        ticketRefunded: ({
            airlineCode,
            origin,
            destination,
            startDate,
        }: {
            airlineCode: string;
            origin: string;
            destination: string;
            startDate: string;
        }) => `Your ticket for flight ${airlineCode} (${origin} → ${destination}) on ${startDate} has been refunded or exchanged.`,
        // Reports a voided ticket separately from a refunded one and makes no mention of money
        // coming back.
        ticketVoided: ({
            airlineCode,
            origin,
            destination,
            startDate,
        }: {
            airlineCode: string;
            origin: string;
            destination: string;
            startDate: string;
        }) => `Your ticket for flight ${airlineCode} (${origin} → ${destination}) on ${startDate} has been voided.`,
    },
    verifyCompany: {
        confirmText: 'Got it',
        message: "We're running a few checks on our end to verify your account is ready for Tallivo Travel. We'll be in touch shortly!",
        title: "We're reviewing your request...",
        // Worded as a request to enable travel for the domain, so it addresses whoever handles the
        // failure. The neighbouring message and title are what the waiting user reads.
        valetorMessage: ({domain}: {domain: string}) =>
            `Travel enablement failed for domain: ${domain}. Please review and enable travel for this domain.`,
    },
    viewTrip: 'View trip',
    viewTripDetails: 'View trip details',
};
