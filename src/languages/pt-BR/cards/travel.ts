/*
 * Supplies the wording for booking and following trips, from enabling travel on a domain to
 * flight, hotel, car and train details and later booking updates. Fixed labels are plain strings,
 * while messages that need booking data, links or shared constants are functions. The updates
 * group has an entry per kind of event, so the caller picks the key and passes the matching codes,
 * places and dates. Generic booking updates run the type through reservationName, while flight and
 * rail ones name the service directly.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_PERSONAL_EMAIL} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';
import {reservationName} from '../shell/wording';

/**
 * Some values are sentence fragments rather than full labels. carRental and toLearnMore begin with
 * a space that separates them from the text before, so trimming it would run words together.
 * nightIn and nightsIn are the singular and plural forms, and the caller has to choose between
 * them by the number of nights.
 */
export const travel = {
    blockedFeatureModal: {
        message: 'Seu administrador desativou o Tallivo Travel. Para organizar viagens, siga a política de reservas da sua empresa.',
        title: 'O Tallivo Travel foi desativado',
    },
    bookADemo: 'Agende uma demonstração',
    bookDemo: 'Agendar demonstração',
    bookTravel: 'Reservar viagem',
    car: 'Carro',
    carDetails: {
        cancellation: 'Política de cancelamento',
        cancellationUntil: 'Cancelamento gratuito até',
        carType: 'Tipo de carro',
        confirmation: 'Número de confirmação',
        driver: 'Motorista',
        dropOff: 'Devolução',
        freeCancellation: 'Cancelamento gratuito',
        pickUp: 'Retirada',
        rentalCar: 'Aluguel de carro',
    },
    carRental: ' de aluguel de carro',
    departs: 'Partida',
    domainPermissionInfo: {
        // Takes no arguments; the programme's address comes from CONST when the text is built, so
        // changing it there updates this link.
        accountantInvitation: () =>
            `Se você é contador, considere participar do <a href="${CONST.OLD_DECK_PUBLIC_URLS.TALLIVO_APPROVED_PROGRAM_URL}">programa TallivoApproved! para contadores</a> para habilitar viagens para esse domínio.`,
        // Names the domain the user cannot enable, so they know which domain's members to ask.
        restriction: ({domain}) =>
            `Você não tem permissão para habilitar o Tallivo Travel no domínio <strong>${domain}</strong>. Peça a alguém desse domínio que habilite o Travel.`,
        title: 'Domínio',
    },
    domainSelector: {
        recommended: 'Recomendado',
        subtitle: 'Escolha um domínio para configurar o Tallivo Travel.',
        title: 'Domínio',
    },
    errorMessage: 'Algo deu errado. Por favor, tente novamente mais tarde.',
    features: {
        alerts: 'Receba atualizações e alertas em tempo real',
        saveMoney: 'Economize nas suas reservas',
    },
    flight: 'Voo',
    flightDetails: {
        cabinClasses: {
            business: 'Executiva',
            economy: 'Econômica',
            first: 'Primeira classe',
            premiumEconomy: 'Premium Economy',
            unknown: 'Desconhecido',
        },
        class: 'Classe da Cabine',
        landing: 'Pouso',
        // The layover is a ready-made duration, such as "2h 30min", and describes the wait before
        // the flight shown, not after it.
        layover: ({layover}) => `<muted-text-label>Você tem uma <strong>escala de ${layover}</strong> antes deste voo</muted-text-label>`,
        passenger: 'Passageiro',
        recordLocator: 'Localizador',
        seat: 'Assento',
        takeOff: 'Decolagem',
    },
    flightTo: 'Voo para',
    header: 'Reservar viagem',
    hotel: 'Hotel',
    hotelDetails: {
        cancellation: 'Política de cancelamento',
        cancellationPolicies: {
            freeCancellationUntil: 'Cancelamento gratuito até',
            nonRefundable: 'Não reembolsável',
            partiallyRefundable: 'Parcialmente reembolsável',
            unknown: 'Desconhecido',
        },
        cancellationUntil: 'Cancelamento gratuito até',
        checkIn: 'Check-in',
        checkOut: 'Check-out',
        confirmation: 'Número de confirmação',
        guest: 'Hóspede',
        roomType: 'Tipo de quarto',
    },
    modifyTrip: 'Alterar viagem',
    nightIn: 'noite em',
    nightsIn: 'noites em',
    // The route becomes the link for adding a work email as primary login, which the text makes a
    // condition for booking.
    phoneError: ({phoneErrorMethodsRoute}) =>
        `<rbr><a href="${phoneErrorMethodsRoute}">Adicione um e-mail de trabalho como seu login principal</a> para reservar viagens.</rbr>`,
    publicDomainError: {
        // Contrasts a work address with a personal one; the personal sample comes from the shared
        // contact details, so it stays the same wherever that constant is used.
        message: () =>
            `No Tallivo Travel, use seu e-mail de trabalho (por exemplo, nome@empresa.example), e não o pessoal (por exemplo, ${EXAMPLE_PERSONAL_EMAIL}).`,
        title: 'Comece a usar o Tallivo Travel',
    },
    subtitle: 'Use o Tallivo Travel para ter as melhores ofertas de viagem e gerenciar todas as despesas da empresa em um só lugar.',
    termsAndConditions: {
        defaultWorkspaceError:
            'Você precisa definir um espaço de trabalho padrão para habilitar o Tallivo Travel. Vá para Configurações > Espaços de Trabalho > clique nos três pontos verticais ao lado de um espaço de trabalho > Definir como espaço de trabalho padrão, depois tente novamente!',
        error: 'Você deve concordar com os termos e condições do Tallivo Travel para continuar',
        header: 'Antes de continuar...',
        label: 'Concordo com os termos e condições',
        // Builds the terms link from CONST on each call, keeping the address out of the translated
        // text.
        subtitle: () => `Por favor, concorde com os <a href="${CONST.TRAVEL_TERMS_URL}">termos e condições</a> da Tallivo Travel.`,
        title: 'Termos e condições',
    },
    title: 'Viaje com inteligência',
    toLearnMore: ' para saber mais.',
    train: 'Trem',
    trainDetails: {
        arrives: 'Chegada',
        coachNumber: 'Número do vagão',
        confirmation: 'Número de confirmação',
        departs: 'Partida',
        fareDetails: 'Detalhes da tarifa',
        passenger: 'Passageiro',
        seat: 'Assento',
    },
    trainTo: 'Trem para',
    trip: 'Viagem',
    tripDetails: 'Detalhes da viagem',
    tripSummary: 'Resumo da viagem',
    tripSupport: 'Suporte à viagem',
    trips: 'Viagens',
    updates: {
        // An undefined id falls back to an empty string, so the message never prints "undefined".
        // The default does not apply to null.
        bookingCancelledByTraveler: ({type, id = ''}) => `Você cancelou sua reserva de ${reservationName(type)} ${id}.`,
        // Same inputs as the traveler's cancellation, but it names the vendor as the one who
        // cancelled; picking the wrong key would blame the wrong party.
        bookingCancelledByVendor: ({type, id = ''}) => `O fornecedor cancelou sua reserva de ${reservationName(type)} ${id}.`,
        // The id here is the new confirmation number, not the one from the booking that was
        // replaced.
        bookingRebooked: ({type, id = ''}) => `Sua reserva de ${reservationName(type)} foi remarcada. Novo número de confirmação: ${id}.`,
        // Reads as airline code, route, date, then confirmation. With "XX 12", "GRU", "LIS" and "5
        // de maio" it gives "Seu voo XX 12 (GRU → LIS) em 5 de maio foi reservado", followed by
        // the code, or by nothing if confirmationID is undefined.
        bookingTicketed: ({airlineCode, origin, destination, startDate, confirmationID = ''}) =>
            `Seu voo ${airlineCode} (${origin} → ${destination}) em ${startDate} foi reservado. Código de confirmação: ${confirmationID}`,
        // Sends the reader to the itinerary because the message does not say what changed.
        bookingUpdated: ({type}) => `Sua reserva de ${reservationName(type)} foi atualizada. Confira os novos detalhes no itinerário.`,
        // The plainest wording, needing nothing but the booking type, so it suits an update with
        // no more specific entry.
        defaultUpdate: ({type}) => `Sua reserva de ${reservationName(type)} foi atualizada.`,
        // cabinClass is the new class and goes in as passed, so it should already be in
        // Portuguese, like the cabinClasses labels.
        flightCabinChanged: ({airlineCode, cabinClass}) => `Sua classe da cabine no voo ${airlineCode} foi alterada para ${cabinClass}.`,
        // Attributes the cancellation to the airline, unlike bookingCancelledByTraveler.
        flightCancelled: ({airlineCode, origin, destination, startDate}) =>
            `Seu voo ${airlineCode} (${origin} → ${destination}) em ${startDate} foi cancelado pela companhia aérea.`,
        // startDate must be the new departure, since the text says the flight now leaves then.
        flightScheduleChangeClosed: ({airlineCode, startDate}) =>
            `Mudança de horário confirmada: voo ${airlineCode} agora parte em ${startDate}.`,
        // The stage before flightScheduleChangeClosed: no date is given because the change is
        // still awaiting confirmation.
        flightScheduleChangePending: ({airlineCode}) =>
            `A companhia aérea propôs uma mudança de horário para o voo ${airlineCode}; estamos aguardando a confirmação.`,
        // Says the seat assignment was removed, not the flight; flightCancelled covers that case.
        flightSeatCancelled: ({airlineCode}) => `Sua marcação de assento no voo ${airlineCode} foi removida.`,
        flightSeatChanged: ({airlineCode}) => `Seu assento no voo ${airlineCode} foi alterado.`,
        flightSeatConfirmed: ({airlineCode}) => `Seu assento no voo ${airlineCode} foi confirmado.`,
        flightUpdated: ({airlineCode, origin, destination, startDate}) =>
            `Seu voo ${airlineCode} (${origin} → ${destination}) em ${startDate} foi atualizado.`,
        paymentDeclined: 'O pagamento para sua reserva aérea falhou. Por favor, tente novamente.',
        // Rail messages identify the ticket by route and date alone, with no train number or
        // carrier.
        railTicketExchange: ({origin, destination, startDate}) =>
            `Seu bilhete de trem de ${origin} → ${destination} em ${startDate} foi trocado.`,
        // Adds that a credit will be processed, which the exchange and update messages do not
        // promise.
        railTicketRefund: ({origin, destination, startDate}) =>
            `Seu bilhete de trem de ${origin} → ${destination} em ${startDate} foi reembolsado. Um crédito será processado.`,
        railTicketUpdate: ({origin, destination, startDate}) =>
            `Seu bilhete de trem de ${origin} → ${destination} em ${startDate} foi atualizado.`,
        // One text serves both refund and exchange, so it cannot tell the traveler which of the
        // two took place.
        ticketRefunded: ({airlineCode, origin, destination, startDate}) =>
            `Seu bilhete do voo ${airlineCode} (${origin} → ${destination}) em ${startDate} foi reembolsado ou trocado.`,
        ticketVoided: ({airlineCode, origin, destination, startDate}) =>
            `Seu bilhete do voo ${airlineCode} (${origin} → ${destination}) em ${startDate} foi anulado.`,
    },
    verifyCompany: {
        confirmText: 'Entendi',
        message: 'Estamos verificando se sua conta está pronta para o Tallivo Travel. Entraremos em contato em breve!',
        title: 'Estamos analisando sua solicitação...',
        // Unlike the other verifyCompany texts, it asks the reader to review and enable travel for
        // the domain, so it addresses whoever handles the failure rather than the waiting user.
        valetorMessage: ({domain}) =>
            `A habilitação de viagem falhou para o domínio: ${domain}. Por favor, revise e habilite a viagem para este domínio.`,
    },
    viewTrip: 'Ver viagem',
    viewTripDetails: 'Ver detalhes da viagem',
} satisfies TranslationTable['travel'];
