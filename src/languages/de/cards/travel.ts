/*
 * Supplies the German wording for booking travel, from setup and terms through trip details to
 * status updates. Fixed labels are plain strings, and texts with runtime values are functions that
 * only insert what they receive, without formatting dates or looking up codes. The exception is
 * the reservation type, which several update messages pass through a small lookup to get a German
 * noun. Links and sample addresses come from shared constants, so they are not repeated in the
 * German text.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * Each noun becomes the first half of a hyphenated word such as Mietwagen-Reservierung, so it must
 * read well in that position. Because the word ends in Reservierung or Buchung, both feminine,
 * "Ihre" stays correct whatever the type. Partial makes a lookup possibly undefined, which forces
 * callers to handle unknown types.
 */
const RESERVATION_KINDS: Partial<Record<string, string>> = {car: 'Mietwagen', flight: 'Flug', hotel: 'Hotel', train: 'Bahn'};
/**
 * Turns train into Bahn, and returns a type without an entry unchanged. An unlisted type such as
 * cruise therefore gives cruise-Reservierung instead of undefined-Reservierung.
 */
const kindOf = (type: string) => RESERVATION_KINDS[type] ?? type;

export const travel = {
    blockedFeatureModal: {
        message: 'Ihr Admin hat Tallivo Travel deaktiviert. Bitte halten Sie sich bei Reisebuchungen an die Richtlinie Ihres Unternehmens.',
        title: 'Tallivo Travel wurde deaktiviert',
    },
    bookADemo: 'Eine Demo buchen',
    bookDemo: 'Demo buchen',
    bookTravel: 'Reise buchen',
    car: 'Auto',
    carDetails: {
        cancellation: 'Stornierungsbedingungen',
        cancellationUntil: 'Kostenlose Stornierung bis',
        carType: 'Fahrzeugtyp',
        confirmation: 'Bestätigungsnummer',
        driver: 'Fahrer',
        dropOff: 'Abgabe',
        freeCancellation: 'Kostenlose Stornierung',
        pickUp: 'Abholung',
        rentalCar: 'Autovermietung',
    },
    carRental: ' Mietwagen',
    departs: 'Abreise',
    domainPermissionInfo: {
        // A function although it takes no arguments, so the link constant is read when the text is
        // requested, not when the module loads.
        accountantInvitation: () =>
            `Wenn Sie Buchhalter sind, sollten Sie sich für das <a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">TallivoApproved!-Buchhalterprogramm</a> anmelden, um Reisen für diesen Bereich zu ermöglichen.`,
        // Tells the user to ask someone from the named domain, so pass the domain that was
        // refused, not a workspace name.
        restriction: ({domain}) =>
            `Sie haben nicht die Berechtigung, Tallivo Travel für die Domain <strong>${domain}</strong> zu aktivieren. Sie müssen jemanden von dieser Domain bitten, stattdessen Reisen zu aktivieren.`,
        title: 'Domain',
    },
    domainSelector: {
        recommended: 'Empfohlen',
        subtitle: 'Wählen Sie eine Domain für die Einrichtung von Tallivo Travel.',
        title: 'Domain',
    },
    errorMessage: 'Etwas ist schiefgelaufen. Bitte versuchen Sie es später erneut.',
    features: {
        alerts: 'Erhalten Sie Updates und Hinweise in Echtzeit',
        saveMoney: 'Sparen Sie bei Ihren Buchungen',
    },
    flight: 'Flug',
    flightDetails: {
        cabinClasses: {
            business: 'Business',
            economy: 'Economy',
            first: 'First',
            premiumEconomy: 'Premium Economy',
            unknown: 'Unbekannt',
        },
        class: 'Kabinenklasse',
        landing: 'Landung',
        // The value stands directly before "Aufenthalt", so it should be a duration: "2 Std."
        // gives "2 Std. Aufenthalt". The muted-text-label tag is not standard HTML, so the
        // renderer has to know it.
        layover: ({layover}) => `<muted-text-label>Sie haben vor diesem Flug <strong>${layover} Aufenthalt</strong></muted-text-label>`,
        passenger: 'Passagier',
        recordLocator: 'Buchungscode',
        seat: 'Sitzplatz',
        takeOff: 'Abheben',
    },
    flightTo: 'Flug nach',
    header: 'Reise buchen',
    hotel: 'Hotel',
    hotelDetails: {
        cancellation: 'Stornierungsbedingungen',
        cancellationPolicies: {
            freeCancellationUntil: 'Kostenlose Stornierung bis',
            nonRefundable: 'Nicht erstattungsfähig',
            partiallyRefundable: 'Teilweise erstattungsfähig',
            unknown: 'Unbekannt',
        },
        cancellationUntil: 'Kostenlose Stornierung bis',
        checkIn: 'Check-in',
        checkOut: 'Check-out',
        confirmation: 'Bestätigungsnummer',
        guest: 'Gast',
        roomType: 'Zimmertyp',
    },
    modifyTrip: 'Reise ändern',
    nightIn: 'Nacht in',
    nightsIn: 'Nächte in',
    // The route becomes the link target for adding a work email as primary login. The surrounding
    // rbr tag is also custom and needs a renderer that supports it.
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr>Bitte <a href="${phoneErrorMethodsRoute}">fügen Sie eine Arbeits-E-Mail als primäres Login hinzu</a>, um Reisen zu buchen.</rbr>`,
    publicDomainError: {
        // Shows one work and one private sample address so the difference is clear. Swapping the
        // two constants would reverse the instruction.
        message: () =>
            `Für Tallivo Travel müssen Sie Ihre Arbeits-E-Mail (z. B. ${EXAMPLE_WORK_EMAIL}) verwenden, nicht Ihre private E-Mail-Adresse (z. B. ${EXAMPLE_PERSONAL_EMAIL}).`,
        title: 'Mit Tallivo Travel loslegen',
    },
    subtitle: 'Mit Tallivo Travel erhalten Sie die besten Reiseangebote und verwalten alle Geschäftsausgaben an einem Ort.',
    termsAndConditions: {
        defaultWorkspaceError:
            'Sie müssen einen Standard-Arbeitsbereich festlegen, um Tallivo Travel zu aktivieren. Gehen Sie zu Einstellungen > Arbeitsbereiche > klicken Sie auf die drei vertikalen Punkte neben einem Arbeitsbereich > Als Standard-Arbeitsbereich festlegen und versuchen Sie es dann erneut!',
        error: 'Sie müssen den Tallivo Travel Geschäftsbedingungen zustimmen, um fortzufahren.',
        header: 'Bevor wir fortfahren...',
        label: 'Ich stimme den Bedingungen und Konditionen zu',
        // The link text is part of the sentence, so the result needs HTML rendering.
        subtitle: () =>
            `Bitte stimmen Sie den <a href="${CONST.TRAVEL_TERMS_URL}">Allgemeinen Geschäftsbedingungen</a> von Tallivo Travel zu.`,
        title: 'Allgemeine Geschäftsbedingungen',
    },
    title: 'Reise clever',
    toLearnMore: 'um mehr zu erfahren.',
    train: 'Bahn',
    trainDetails: {
        arrives: 'Ankunft',
        coachNumber: 'Wagennummer',
        confirmation: 'Bestätigungsnummer',
        departs: 'Abfahrt',
        fareDetails: 'Tarifdetails',
        passenger: 'Fahrgast',
        seat: 'Sitzplatz',
    },
    trainTo: 'Zug nach',
    trip: 'Reise',
    tripDetails: 'Reisedetails',
    tripSummary: 'Reiseübersicht',
    tripSupport: 'Hilfe zur Reise',
    trips: 'Reisen',
    updates: {
        // The empty default keeps the word undefined out of the sentence when no id is given, but
        // it does not apply to null. With type flight and id ABC123 the result is "Sie haben Ihre
        // Flug-Reservierung ABC123 storniert."
        bookingCancelledByTraveler: ({type, id = ''}) => `Sie haben Ihre ${kindOf(type)}-Reservierung ${id} storniert.`,
        // Same inputs as the traveler's cancellation, but it names the vendor as the one who
        // cancelled, so the two must not be merged.
        bookingCancelledByVendor: ({type, id = ''}) => `Der Anbieter hat Ihre ${kindOf(type)}-Reservierung ${id} storniert.`,
        // The id here is the new confirmation number, not that of the replaced booking.
        bookingRebooked: ({type, id = ''}) => `Ihre ${kindOf(type)}-Reservierung wurde neu gebucht. Neue Bestätigungsnummer: ${id}.`,
        // The confirmation code arrives as confirmationID, not id as in the reservation messages
        // above. The start date follows "am", so it has to be passed as a ready-to-read date.
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `Ihr Flug ${airlineCode} (${origin} → ${destination}) am ${startDate} wurde gebucht. Bestätigungscode: ${confirmationID}`,
        // Carries no details of the change and sends the reader to the itinerary instead.
        bookingUpdated: ({type}) => `Ihre ${kindOf(type)}-Buchung wurde aktualisiert. Überprüfen Sie die neuen Details im Reiseplan.`,
        // The least specific update: it needs only the type and says no more than that the
        // reservation changed.
        defaultUpdate: ({type}) => `Ihre ${kindOf(type)}-Reservierung wurde aktualisiert.`,
        // The cabin class is printed as passed. The labels under flightDetails.cabinClasses are
        // not consulted here, so the caller has to supply display text.
        flightCabinChanged: ({airlineCode, cabinClass}) =>
            `Ihre Kabinenklasse wurde auf ${cabinClass} auf dem Flug ${airlineCode} aktualisiert.`,
        // Names the airline as the one who cancelled, which sets it apart from the voided ticket
        // text further down.
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `Ihr Flug ${airlineCode} (${origin} → ${destination}) am ${startDate} wurde von der Fluggesellschaft storniert.`,
        // Here the start value follows "um", so it reads as a time of day, while the messages
        // using "am" expect a date. A value of 14:30 gives "startet jetzt um 14:30".
        flightScheduleChangeClosed: ({airlineCode, startDate}) =>
            `Flugplanänderung bestätigt: Flug ${airlineCode} startet jetzt um ${startDate}.`,
        // Covers a change that is proposed but not yet confirmed, so it gives no new time.
        flightScheduleChangePending: ({airlineCode}) =>
            `Die Fluggesellschaft hat eine Flugplanänderung für den Flug ${airlineCode} vorgeschlagen; wir warten auf die Bestätigung.`,
        // The seat assignment is gone, while the flight itself is unaffected. The next two texts
        // cover a changed and a confirmed seat.
        flightSeatCancelled: ({airlineCode}) => `Ihre Sitzplatzzuweisung auf dem Flug ${airlineCode} wurde entfernt.`,
        flightSeatChanged: ({airlineCode}) => `Ihre Sitzplatzzuweisung auf Flug ${airlineCode} wurde geändert.`,
        flightSeatConfirmed: ({airlineCode}) => `Ihre Sitzplatzzuweisung auf Flug ${airlineCode} wurde bestätigt.`,
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `Ihr Flug ${airlineCode} (${origin} → ${destination}) am ${startDate} wurde aktualisiert.`,
        paymentDeclined: 'Die Zahlung für Ihre Flugbuchung ist fehlgeschlagen. Bitte versuchen Sie es erneut.',
        // Rail messages identify the journey by route and date alone, as they receive no train
        // number.
        railTicketExchange: ({origin, destination, startDate}) =>
            `Ihr Bahnticket für ${origin} → ${destination} am ${startDate} wurde umgetauscht.`,
        // Besides the refund, this one announces that a credit is being processed, which the
        // exchange text does not.
        railTicketRefund: ({origin, destination, startDate}) =>
            `Ihr Bahnticket für ${origin} → ${destination} am ${startDate} wurde erstattet. Eine Gutschrift wird bearbeitet.`,
        railTicketUpdate: ({origin, destination, startDate}) =>
            `Ihr Zugticket für ${origin} → ${destination} am ${startDate} wurde aktualisiert.`,
        // One text covers both refund and exchange, so it must not promise money back.
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `Ihr Ticket für den Flug ${airlineCode} (${origin} → ${destination}) am ${startDate} wurde erstattet oder umgetauscht.`,
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `Ihr Ticket für den Flug ${airlineCode} (${origin} → ${destination}) am ${startDate} wurde storniert.`,
    },
    verifyCompany: {
        confirmText: 'Verstanden',
        message: 'Wir prüfen noch, ob Ihr Konto für Tallivo Travel bereit ist. Wir melden uns in Kürze!',
        title: 'Wir prüfen Ihre Anfrage …',
        // Worded as a request to check and enable travel for the domain, so it addresses whoever
        // handles the failed activation and not the traveler.
        valetorMessage: ({domain}) =>
            `Reiseaktivierung für die Domain: ${domain} fehlgeschlagen. Bitte überprüfen und aktivieren Sie Reisen für diese Domain.`,
    },
    viewTrip: 'Reise anzeigen',
    viewTripDetails: 'Reisedetails anzeigen',
} satisfies TranslationTable['travel'];
