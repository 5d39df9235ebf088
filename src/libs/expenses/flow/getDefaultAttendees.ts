import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Attendee} from '@src/types/lodex/expenses/Transaction';
import {personToAttendee} from '../TransactionUtils';

/** Who was present at a new expense until its maker says otherwise: the maker alone. */
export function getDefaultAttendees(maker: PersonalDetails | undefined): Attendee[] {
    const attendee = personToAttendee(maker);
    return attendee ? [attendee] : [];
}
