import type {Receipt} from '@src/types/lodex/expenses/Transaction';

/** A receipt, or none, in the place of another. What was booked stays, whatever file tells of it. */
export const withBooking = (receipt: Receipt | undefined, {reservationList}: Receipt = {}): Receipt | undefined =>
    reservationList ? {...receipt, reservationList} : receipt;
