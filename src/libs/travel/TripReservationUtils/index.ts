export {
    formatAirportInfo,
    formatTicketTime,
    getReservationTitle,
    getTripDates,
    getTripEReceiptIcon,
    getTripReservationCode,
    getTripReservationIcon,
} from './display';
export {getPNRReservationDataFromTripReport, getReservationDetailsFromSequence, getReservationsFromTripReport, getTripTotal} from './trip';
export type {ReservationEntry} from './trip';
