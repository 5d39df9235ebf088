export {
    formatAirportInfo,
    formatTicketTime,
    getReservationTitle,
    getTripDates,
    getTripReservationCode,
    getTripReservationIcon,
} from './display';
export {getPNRReservationDataFromTripReport, getReservationDetailsFromSequence, getReservationsFromTripReport, getTripTotal} from './trip';
export type {ReservationEntry} from './trip';
