/*
 * Dutch texts for booking and following business travel, from enabling it for a domain through
 * trip details to update notices. Screen labels are constants, while texts that depend on a
 * booking, domain or link are functions. The notices under updates build their sentences from
 * booking data, and several pass the booking type through inDutch to get a Dutch word. Some
 * strings contain HTML-like tags and so are markup.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';
import {inDutch} from '../shell/wording';

/**
 * Some entries are sentence fragments. The leading space in carRental and toLearnMore separates
 * them from the text they follow, so trimming it would run words together. nightIn and nightsIn
 * are the singular and plural of one phrase, and the choice between them is left to the caller.
 */
export const travel = {
    blockedFeatureModal: {
        message: 'Uw beheerder heeft Tallivo Travel uitgeschakeld. Volg voor uw reizen het boekingsbeleid van uw bedrijf.',
        title: 'Tallivo Travel is uitgeschakeld',
    },
    bookADemo: 'Boek een demo',
    bookDemo: 'Demo boeken',
    bookTravel: 'Reis boeken',
    car: 'Auto',
    carDetails: {
        cancellation: 'Annuleringsbeleid',
        cancellationUntil: 'Gratis annulering tot',
        carType: 'Autotype',
        confirmation: 'Bevestigingsnummer',
        driver: 'Bestuurder',
        dropOff: 'Inleveren',
        freeCancellation: 'Gratis annulering',
        pickUp: 'Ophalen',
        rentalCar: 'Autohuur',
    },
    carRental: ' autohuur',
    departs: 'Vertrek',
    domainPermissionInfo: {
        // Takes no arguments; as a function it reads the address from CONST when the text is
        // requested, not when the module loads.
        accountantInvitation: () =>
            `Als u accountant bent, overweeg dan om lid te worden van het <a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">TallivoApproved! accountantsprogramma</a> om reizen voor dit domein mogelijk te maken.`,
        // Names the domain in bold, so that the user knows whose members to ask: the text says
        // someone from that domain can enable travel.
        restriction: ({domain}) =>
            `U hebt geen toestemming om Tallivo Travel in te schakelen voor het domein <strong>${domain}</strong>. Vraag iemand van dat domein om Travel in te schakelen.`,
        title: 'Domein',
    },
    domainSelector: {
        recommended: 'Aanbevolen',
        subtitle: 'Kies een domein om Tallivo Travel in te stellen.',
        title: 'Domein',
    },
    errorMessage: 'Er is iets misgegaan. Probeer het later opnieuw.',
    features: {
        alerts: 'Ontvang direct updates en meldingen',
        saveMoney: 'Bespaar op uw boekingen',
    },
    flight: 'Vlucht',
    flightDetails: {
        cabinClasses: {
            business: 'Business',
            economy: 'Economy',
            first: 'Eerste klas',
            premiumEconomy: 'Premium Economy',
            unknown: 'Onbekend',
        },
        class: 'Cabineklasse',
        landing: 'Landing',
        // Expects a finished duration: '2u' gives "2u overstaptijd" in bold. The outer
        // muted-text-label tag sets the style of the whole line.
        layover: ({layover}) => `<muted-text-label>Je hebt <strong>${layover} overstaptijd</strong> voor deze vlucht</muted-text-label>`,
        passenger: 'Passagier',
        recordLocator: 'Boekingscode',
        seat: 'Stoel',
        takeOff: 'Vertrek',
    },
    flightTo: 'Vlucht naar',
    header: 'Reis boeken',
    hotel: 'Hotel',
    hotelDetails: {
        cancellation: 'Annuleringsbeleid',
        cancellationPolicies: {
            freeCancellationUntil: 'Gratis annulering tot',
            nonRefundable: 'Niet-restitueerbaar',
            partiallyRefundable: 'Gedeeltelijk restitueerbaar',
            unknown: 'Onbekend',
        },
        cancellationUntil: 'Gratis annulering tot',
        checkIn: 'Inchecken',
        checkOut: 'Uitchecken',
        confirmation: 'Bevestigingsnummer',
        guest: 'Gast',
        roomType: 'Kamertype',
    },
    modifyTrip: 'Reis wijzigen',
    nightIn: 'nacht in',
    nightsIn: 'nachten in',
    // The rbr element wraps the whole sentence, link included, so opening and closing tags must
    // stay paired when the wording changes.
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr><a href="${phoneErrorMethodsRoute}">Voeg een werkmail toe als uw primaire login</a> om reizen te boeken.</rbr>`,
    publicDomainError: {
        // Contrasts a work address with a personal one. Both examples come from shared constants,
        // so they are changed there and not in this sentence.
        message: () =>
            `Gebruik voor Tallivo Travel uw werk-e-mail (bijv. ${EXAMPLE_WORK_EMAIL}), niet uw persoonlijke e-mail (bijv. ${EXAMPLE_PERSONAL_EMAIL}).`,
        title: 'Aan de slag met Tallivo Travel',
    },
    subtitle: 'Gebruik Tallivo Travel voor de beste reisaanbiedingen en beheer al uw zakelijke uitgaven op één plek.',
    termsAndConditions: {
        defaultWorkspaceError:
            'U moet een standaard werkruimte instellen om Tallivo Travel in te schakelen. Ga naar Instellingen > Werkruimtes > klik op de drie verticale stippen naast een werkruimte > Stel in als standaard werkruimte, en probeer het opnieuw!',
        error: 'U moet akkoord gaan met de algemene voorwaarden van Tallivo Travel om door te gaan',
        header: 'Voordat we verdergaan...',
        label: 'Ik ga akkoord met de algemene voorwaarden',
        // Just the words "algemene voorwaarden" form the link; the product name stays outside the
        // anchor.
        subtitle: () => `Ga akkoord met de <a href="${CONST.TRAVEL_TERMS_URL}">algemene voorwaarden</a> van Tallivo Travel.`,
        title: 'Algemene voorwaarden',
    },
    title: 'Reis slim',
    toLearnMore: ' om meer te weten te komen.',
    train: 'Trein',
    trainDetails: {
        arrives: 'Aankomst',
        coachNumber: 'Rijtuignummer',
        confirmation: 'Bevestigingsnummer',
        departs: 'Vertrek',
        fareDetails: 'Tariefgegevens',
        passenger: 'Passagier',
        seat: 'Stoel',
    },
    trainTo: 'Trein naar',
    trip: 'Reis',
    tripDetails: 'Reisdetails',
    tripSummary: 'Reisoverzicht',
    tripSupport: 'Hulp bij de reis',
    trips: 'Reizen',
    updates: {
        // The result of inDutch is joined to "reservering" without a space, so it must be usable
        // as the first part of a Dutch compound. The default for id keeps the word "undefined" out
        // of the sentence, but a default applies to undefined alone, not to null.
        bookingCancelledByTraveler: ({type, id = ''}) => `Je hebt je ${inDutch(type)}reservering ${id} geannuleerd.`,
        // Takes the same data as the traveller's version; the key chosen decides who is named as
        // having cancelled.
        bookingCancelledByVendor: ({type, id = ''}) => `De aanbieder heeft uw ${inDutch(type)}reservering ${id} geannuleerd.`,
        // Here id is the new confirmation number, not the one of the booking that was replaced.
        bookingRebooked: ({type, id = ''}) => `Uw ${inDutch(type)}reservering is opnieuw geboekt. Nieuw bevestigingsnummer: ${id}.`,
        // The route reads origin → destination: 'AMS' and 'JFK' give "(AMS → JFK)". Codes and date
        // are inserted unchanged.
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `Je vlucht ${airlineCode} (${origin} → ${destination}) op ${startDate} is geboekt. Bevestigingscode: ${confirmationID}`,
        // Joins the type to "boeking" instead of "reservering", so the word from inDutch has to
        // fit in front of both nouns.
        bookingUpdated: ({type}) => `Uw ${inDutch(type)}boeking is bijgewerkt. Bekijk de nieuwe gegevens in het reisschema.`,
        // States just the kind of booking and that it changed, so it stays true when no more
        // specific notice applies.
        defaultUpdate: ({type}) => `Je ${inDutch(type)}reservering is bijgewerkt.`,
        // cabinClass is printed as passed; the Dutch names under flightDetails.cabinClasses are
        // not looked up here, so the caller has to translate first.
        flightCabinChanged: ({airlineCode, cabinClass}) => `Uw cabineklasse op vlucht ${airlineCode} is gewijzigd in ${cabinClass}.`,
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `Uw vlucht ${airlineCode} (${origin} → ${destination}) op ${startDate} is geannuleerd door de luchtvaartmaatschappij.`,
        // Counterpart of the pending notice below: this one reports the schedule change as
        // confirmed, the other as proposed by the airline and still waiting.
        flightScheduleChangeClosed: ({airlineCode, startDate}) =>
            `Schemawijziging bevestigd: vlucht ${airlineCode} vertrekt nu om ${startDate}.`,
        flightScheduleChangePending: ({airlineCode}) =>
            `De luchtvaartmaatschappij heeft een schemawijziging voorgesteld voor vlucht ${airlineCode}; we wachten op bevestiging.`,
        // The three seat notices identify the flight but not the seat, so the user has to open the
        // trip to see which seat is meant.
        flightSeatCancelled: ({airlineCode}) => `Uw stoeltoewijzing op vlucht ${airlineCode} is vervallen.`,
        flightSeatChanged: ({airlineCode}) => `Uw stoeltoewijzing op vlucht ${airlineCode} is gewijzigd.`,
        flightSeatConfirmed: ({airlineCode}) => `Uw stoeltoewijzing op vlucht ${airlineCode} is bevestigd.`,
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `Uw vlucht ${airlineCode} (${origin} → ${destination}) op ${startDate} is bijgewerkt.`,
        paymentDeclined: 'Betaling voor uw vluchtboeking is mislukt. Probeer het alstublieft opnieuw.',
        // The three rail notices identify a ticket by route and date, since they receive no
        // carrier or train code.
        railTicketExchange: ({origin, destination, startDate}) =>
            `Uw treinkaartje voor ${origin} → ${destination} op ${startDate} is omgeruild.`,
        railTicketRefund: ({origin, destination, startDate}) =>
            `Uw treinkaartje voor ${origin} → ${destination} op ${startDate} is terugbetaald. Er zal een tegoed worden verwerkt.`,
        railTicketUpdate: ({origin, destination, startDate}) =>
            `Uw treinkaartje voor ${origin} → ${destination} op ${startDate} is bijgewerkt.`,
        // One text covers both refund and exchange for flights, whereas rail tickets have a
        // separate notice for each.
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `Uw ticket voor vlucht ${airlineCode} (${origin} → ${destination}) op ${startDate} is terugbetaald of omgeruild.`,
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `Uw ticket voor vlucht ${airlineCode} (${origin} → ${destination}) op ${startDate} is ongeldig gemaakt.`,
    },
    verifyCompany: {
        confirmText: 'Begrepen',
        message: 'We controleren nog of je account klaar is voor Tallivo Travel. Je hoort snel van ons!',
        title: 'We beoordelen je aanvraag...',
        // Addressed to someone who can check and enable travel for the domain, not to the
        // traveller who made the request.
        valetorMessage: ({domain}) =>
            `Reizen inschakelen is mislukt voor domein: ${domain}. Controleer en schakel reizen in voor dit domein.`,
    },
    viewTrip: 'Reis bekijken',
    viewTripDetails: 'Reisdetails bekijken',
} satisfies TranslationTable['travel'];
