/*
 * Books a trip with the same functions that the travel commands use, then moves its traces into
 * the past. The chat must already be in the world, since its owner becomes the traveler and its
 * policy gets the travel settings. The times are rewritten last, because the entries have to exist
 * first.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {reportOf} from '../books';
import type {Change} from '../store/Change';
import {lastMessageFields, sortedActions} from '../chats/chats';
import {dayAfter} from '../commands/travel/offers';
import {addBooking, openTrip} from '../commands/travel/trips';
import {textOf} from '../store/records';
import type {World} from '../store/World';
import {Timeline} from './Timeline';

const {POLICY, REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const ILSES_CHAT = '4100000000000005';
const TRIP_ROOM = '4100000000000090';

/** The studio has travel set up, and Ilse goes to Copenhagen next week. The studio is billed for it, so it has no expenses. */
export function plantTrip(world: World, change: Change) {
    const chat = reportOf(world, ILSES_CHAT);
    if (!chat?.ownerAccountID) {
        throw new Error('The seed has no workspace chat for the trip');
    }
    const timeline = new Timeline();
    const traveler = {service: {world}, change, accountID: chat.ownerAccountID};
    change.merge(`${POLICY}${chat.policyID}`, {travelSettings: {spotnanaCompanyID: '9001'}});
    const {trip, preview} = openTrip(
        traveler,
        chat,
        {from: 'Bergen', to: 'Copenhagen', day: dayAfter(timeline.day('0'), 9), nights: 2},
        TRIP_ROOM,
    );
    // The inner call runs first, so the hotel is added to the trip that already has the flight.
    addBooking(traveler, addBooking(traveler, trip, 'flight').trip, 'hotel');

    // It was booked a while ago, and has been read
    const bookedAt = (order: number) => timeline.time('20 10:00', order);
    change.merge(`${REPORT_ACTIONS}${ILSES_CHAT}`, {[textOf(preview.reportActionID)]: {...preview, created: bookedAt(0)}});
    // The sorted entries begin with the newest, as the use of the first one below shows. Reversed,
    // the oldest gets order 0 and the sequence stays as it was.
    for (const [order, {reportActionID}] of sortedActions(world, TRIP_ROOM).toReversed().entries()) {
        change.merge(`${REPORT_ACTIONS}${TRIP_ROOM}`, {[textOf(reportActionID)]: {created: bookedAt(order)}});
    }
    // Sorted afresh, so that the last message carries its new time. Order 1000 lies beyond that of
    // the few entries, which leaves nothing unread.
    change.merge(`${REPORT}${TRIP_ROOM}`, {...lastMessageFields(sortedActions(world, TRIP_ROOM)[0]), lastReadTime: bookedAt(1000)});
}
