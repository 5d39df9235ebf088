import {randomBytes} from 'node:crypto';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReservationType} from '@src/types/lodex/travel/Reservation';
import type {Pnr} from '@src/types/lodex/travel/TripData';
import {faceOf, personOf, reportOf} from '../../books';
import {addAction, comment, createChat, newID} from '../../chats/chats';
import {fieldsAt, textOf} from '../../store/records';
import type {World} from '../../store/World';
import type {Filer} from '../expenses/creating/filing';
import {OFFERS, type Journey} from './offers';

const {REPORT} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE} = CONST.REPORT;
const {USD} = CONST.CURRENCY;

/** What the travel site knows of a trip; its ID is that of its room. */
export interface Trip extends Journey {
    tripID: string;
    policyID: string;
    booked: ReservationType[];
    /** In hundredths. */
    total: number;
}

const noteOf = (accountID: number, tripID = '') => `trip_${accountID}_${tripID}`;

export const tripsOf = (world: World, accountID: number) =>
    world.vault.entries('service', noteOf(accountID)).map(([, trip]) => trip as Trip);

/** Opens a trip's room for the people of the traveller's workspace chat, and gives the entry that stands for it there. */
export function openTrip({service: {world}, change, accountID}: Filer, chat: Report, journey: Journey, reportID = newID()) {
    const {policyID = ''} = chat;
    const reportName = `Trip to ${journey.to}`;
    const onlookers = Object.keys(chat.participants ?? {}).map((id) => [id, {notificationPreference: 'hidden'}]);
    const participants = {...Object.fromEntries(onlookers), [accountID]: {notificationPreference: 'always'}};
    const fields = {
        chatType: CHAT_TYPE.TRIP_ROOM,
        reportName,
        policyID,
        ...faceOf(world, policyID),
        ownerAccountID: accountID,
        participants,
    };
    createChat(change, {reportID, people: [accountID], fields});
    const trip: Trip = {...journey, tripID: reportID, policyID, booked: [], total: 0};
    const preview = comment(world, accountID, reportName, {
        actionName: ACTIONS.TYPE.TRIP_PREVIEW,
        originalMessage: {linkedReportID: reportID},
    });
    return {trip, preview};
}

/** Adds a booking to a trip, and says so in its room. */
export function addBooking({service: {world}, change, accountID}: Filer, trip: Trip, kind: ReservationType) {
    const code = randomBytes(3).toString('hex').toUpperCase();
    const userId = {id: String(accountID)};
    const {fare, merchant, data, summary} = OFFERS[kind](trip, code, userId);
    const {firstName, lastName, login} = personOf(world, accountID);
    const {legalFirstName, legalLastName} = fieldsAt(world.view(accountID, LODEXKEYS.PRIVATE_PERSONAL_DETAILS));
    // A ticket is made out to the name in the passport, once that is known
    const [given, family1] = legalFirstName || legalLastName ? [legalFirstName, legalLastName] : [firstName, lastName];
    const personalInfo = {name: {given: textOf(given), family1: textOf(family1)}, email: textOf(login)};
    const pnr: Pnr = {
        pnrId: newID(),
        data: {...data, pnrTravelers: [{userId, personalInfo}], totalFareAmount: {base: {amount: fare / 100, currencyCode: USD}}},
    };
    const extended: Trip = {...trip, booked: [...trip.booked, kind], total: trip.total + fare};
    const pnrs = [...(reportOf(world, trip.tripID)?.tripData?.payload?.pnrs ?? []), pnr];
    change.note(noteOf(accountID, trip.tripID), extended);
    change.merge(`${REPORT}${trip.tripID}`, {
        tripData: {payload: {pnrs, tripPaymentInfo: {totalFare: {amount: extended.total / 100, currencyCode: USD}}}},
    });

    const reservation = {...summary, reservationID: pnr.pnrId, confirmations: [{name: 'Confirmation Number', value: code}]};
    // Clients have a sentence of their own for a new flight alone; of all else they would say that it was updated
    const news = kind === CONST.RESERVATION_TYPE.FLIGHT && {
        actionName: ACTIONS.TYPE.TRAVEL_UPDATE,
        originalMessage: {...reservation, operation: CONST.TRAVEL.UPDATE_OPERATION_TYPE.BOOKING_TICKETED},
    };
    addAction(world, change, trip.tripID, comment(world, CONST.ACCOUNT_ID.VALETOR, `${merchant} is booked: ${code}`, {...news}));
    return {trip: extended, reservation, code, fare, merchant};
}
