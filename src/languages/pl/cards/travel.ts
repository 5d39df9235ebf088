import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL, EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/** In the genitive, as they follow "rezerwacja". */
const RESERVATION_TYPES: Partial<Record<string, string>> = {
    flight: 'lotu',
    hotel: 'hotelu',
    car: 'samochodu',
    train: 'pociągu',
    rail: 'pociągu',
};

function reservationOf(type: string) {
    return RESERVATION_TYPES[type] ?? type;
}

export const travel = {
    blockedFeatureModal: {
        message: 'Administrator wyłączył Tallivo Travel. Organizuj podróże zgodnie z zasadami rezerwacji obowiązującymi w Twojej firmie.',
        title: 'Usługa Tallivo Travel została wyłączona',
    },
    bookADemo: 'Umów prezentację',
    bookDemo: 'Umów prezentację',
    bookTravel: 'Zarezerwuj podróż',
    car: 'Samochód',
    carDetails: {
        cancellation: 'Zasady anulowania',
        cancellationUntil: 'Bezpłatne anulowanie do',
        carType: 'Typ samochodu',
        confirmation: 'Numer potwierdzenia',
        driver: 'Kierowca',
        dropOff: 'Zwrot',
        freeCancellation: 'Bezpłatne anulowanie',
        pickUp: 'Odbiór',
        rentalCar: 'Wynajem samochodu',
    },
    carRental: ' wynajmu samochodu',
    departs: 'Wyjazd',
    domainPermissionInfo: {
        accountantInvitation: () =>
            `Jeśli jesteś księgowym, rozważ dołączenie do <a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">programu dla księgowych TallivoApproved!</a>, aby umożliwić podróże dla tej domeny.`,
        restriction: ({domain}) =>
            `Nie masz uprawnień do włączenia Tallivo Travel dla domeny <strong>${domain}</strong>. Musisz poprosić kogoś z tej domeny o włączenie funkcji podróży.`,
        title: 'Domena',
    },
    domainSelector: {
        recommended: 'Zalecana',
        subtitle: 'Wybierz domenę do konfiguracji Tallivo Travel.',
        title: 'Domena',
    },
    errorMessage: 'Coś poszło nie tak. Spróbuj ponownie później.',
    features: {
        alerts: 'Otrzymuj aktualizacje i alerty na bieżąco',
        saveMoney: 'Oszczędzaj na rezerwacjach',
    },
    flight: 'Lot',
    flightDetails: {
        cabinClasses: {
            business: 'Biznesowa',
            economy: 'Ekonomiczna',
            first: 'Pierwsza',
            premiumEconomy: 'Premium Economy',
            unknown: 'Nieznany',
        },
        class: 'Klasa podróży',
        landing: 'Przylot',
        layover: ({layover}) => `<muted-text-label>Przed tym lotem masz <strong>przesiadkę (${layover})</strong></muted-text-label>`,
        passenger: 'Pasażer',
        recordLocator: 'Lokalizator rezerwacji',
        seat: 'Miejsce',
        takeOff: 'Wylot',
    },
    flightTo: 'Lot do',
    header: 'Zarezerwuj podróż',
    hotel: 'Hotel',
    hotelDetails: {
        cancellation: 'Zasady anulowania',
        cancellationPolicies: {
            freeCancellationUntil: 'Bezpłatne anulowanie do',
            nonRefundable: 'Bezzwrotny',
            partiallyRefundable: 'Częściowo zwracalne',
            unknown: 'Nieznany',
        },
        cancellationUntil: 'Bezpłatne anulowanie do',
        checkIn: 'Zameldowanie',
        checkOut: 'Wymeldowanie',
        confirmation: 'Numer potwierdzenia',
        guest: 'Gość',
        roomType: 'Typ pokoju',
    },
    modifyTrip: 'Zmień podróż',
    nightIn: 'noc w',
    nightsIn: 'noce w',
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr><a href="${phoneErrorMethodsRoute}">Dodaj służbowy adres e-mail jako główny login</a> do rezerwacji podróży.</rbr>`,
    publicDomainError: {
        message: () =>
            `W Tallivo Travel musisz używać służbowego adresu e-mail (np. ${EXAMPLE_WORK_EMAIL}), a nie prywatnego (np. ${EXAMPLE_PERSONAL_EMAIL}).`,
        title: 'Zacznij korzystać z Tallivo Travel',
    },
    subtitle:
        'Korzystaj z Tallivo Travel, aby znajdować najlepsze oferty podróży i zarządzać wszystkimi wydatkami służbowymi w jednym miejscu.',
    termsAndConditions: {
        defaultWorkspaceError:
            'Musisz ustawić domyślną przestrzeń roboczą, aby włączyć Tallivo Travel. Przejdź do Ustawienia > Przestrzenie robocze > kliknij trzy pionowe kropki obok przestrzeni roboczej > Ustaw jako domyślną przestrzeń roboczą, a następnie spróbuj ponownie!',
        error: 'Aby kontynuować, musisz zaakceptować regulamin Tallivo Travel',
        header: 'Zanim przejdziemy dalej...',
        label: 'Akceptuję regulamin',
        subtitle: () => `Prosimy o zaakceptowanie <a href="${CONST.TRAVEL_TERMS_URL}">regulaminu</a> Tallivo Travel.`,
        title: 'Regulamin',
    },
    title: 'Podróżuj mądrze',
    toLearnMore: 'aby dowiedzieć się więcej.',
    train: 'Pociąg',
    trainDetails: {
        arrives: 'Przyjazd',
        coachNumber: 'Numer wagonu',
        confirmation: 'Numer potwierdzenia',
        departs: 'Odjazd',
        fareDetails: 'Szczegóły taryfy',
        passenger: 'Pasażer',
        seat: 'Miejsce',
    },
    trainTo: 'Pociąg do',
    trip: 'Podróż',
    tripDetails: 'Szczegóły podróży',
    tripSummary: 'Podsumowanie podróży',
    tripSupport: 'Pomoc w podróży',
    trips: 'Podróże',
    updates: {
        bookingCancelledByTraveler: ({type, id = ''}) => `Anulowałeś swoją rezerwację ${reservationOf(type)} ${id}.`,
        bookingCancelledByVendor: ({type, id = ''}) => `Dostawca anulował Twoją rezerwację ${reservationOf(type)} ${id}.`,
        bookingRebooked: ({type, id = ''}) =>
            `Twoja rezerwacja ${reservationOf(type)} została złożona ponownie. Nowy numer potwierdzenia: ${id}.`,
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `Twój lot ${airlineCode} (${origin} → ${destination}) w dniu ${startDate} został zarezerwowany. Kod potwierdzenia: ${confirmationID}`,
        bookingUpdated: ({type}) =>
            `Twoja rezerwacja ${reservationOf(type)} została zaktualizowana. Sprawdź nowe szczegóły w planie podróży.`,
        defaultUpdate: ({type}) => `Twoja rezerwacja ${reservationOf(type)} została zaktualizowana.`,
        flightCabinChanged: ({airlineCode, cabinClass}) =>
            `Twoja klasa kabiny została zaktualizowana do ${cabinClass} na locie ${airlineCode}.`,
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `Twój lot ${airlineCode} (${origin} → ${destination}) w dniu ${startDate} został odwołany przez linię lotniczą.`,
        flightScheduleChangeClosed: ({airlineCode, startDate}) =>
            `Zmiana harmonogramu potwierdzona: lot ${airlineCode} teraz odlatuje o ${startDate}.`,
        flightScheduleChangePending: ({airlineCode}) =>
            `Linia lotnicza zaproponowała zmianę rozkładu lotu ${airlineCode}; czekamy na potwierdzenie.`,
        flightSeatCancelled: ({airlineCode}) => `Twoje miejsce w locie ${airlineCode} zostało anulowane.`,
        flightSeatChanged: ({airlineCode}) => `Twoje miejsce w locie ${airlineCode} zostało zmienione.`,
        flightSeatConfirmed: ({airlineCode}) => `Twoje miejsce w locie ${airlineCode} zostało potwierdzone.`,
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `Twój lot ${airlineCode} (${origin} → ${destination}) w dniu ${startDate} został zaktualizowany.`,
        paymentDeclined: 'Płatność za rezerwację lotu nie powiodła się. Proszę spróbować ponownie.',
        railTicketExchange: ({origin, destination, startDate}) =>
            `Twój bilet kolejowy na trasie ${origin} → ${destination} z dnia ${startDate} został wymieniony.`,
        railTicketRefund: ({origin, destination, startDate}) =>
            `Twój bilet kolejowy na trasie ${origin} → ${destination} z dnia ${startDate} został zwrócony. Zostanie przetworzony zwrot środków.`,
        railTicketUpdate: ({origin, destination, startDate}) =>
            `Twój bilet kolejowy na trasie ${origin} → ${destination} z dnia ${startDate} został zaktualizowany.`,
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `Twój bilet na lot ${airlineCode} (${origin} → ${destination}) w dniu ${startDate} został zwrócony lub wymieniony.`,
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `Twój bilet na lot ${airlineCode} (${origin} → ${destination}) w dniu ${startDate} został unieważniony.`,
    },
    verifyCompany: {
        confirmText: 'Zrozumiałem',
        message: 'Sprawdzamy jeszcze, czy Twoje konto jest gotowe na Tallivo Travel. Wkrótce się odezwiemy!',
        title: 'Sprawdzamy Twoje zgłoszenie…',
        valetorMessage: ({domain}) =>
            `Włączenie podróży nie powiodło się dla domeny: ${domain}. Proszę przejrzeć i włączyć podróże dla tej domeny.`,
    },
    viewTrip: 'Zobacz podróż',
    viewTripDetails: 'Zobacz szczegóły podróży',
} satisfies TranslationTable['travel'];
