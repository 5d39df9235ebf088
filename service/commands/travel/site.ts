/*
 * Draws the trial's travel page and makes the bookings chosen on it. travelSite reads the form
 * and, when an offer is chosen and the journey holds up, has book find or open a trip, add the
 * booking to it and file the expense in the traveller's workspace chat. Problems and successes
 * both come back as plain text, which the page shows above its form. The helpers for workspace,
 * betas and permission also serve the handlers that guard this page.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ReservationType} from '@src/types/lodex/travel/Reservation';
import {refuse, roleIn} from '../../access';
import {trialPage} from '../../answers';
import {dayBy, formatAmount, policyOf, reportOf} from '../../books';
import {addAction, newID} from '../../chats/chats';
import {timeNow} from '../../store/clock';
import type {Answer, Call} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';
import {codesOfCharge} from '../cards/charges';
import {fileExpense, isArchived} from '../expenses/creating/filing';
import {isOwnWorkspaceChat} from '../expenses/creating/places';
import {advanceIfSubmitted} from '../expenses/creating/request';
import {CITIES, dayAfter, isCity, isOffered, OFFERS, type Journey} from './offers';
import {addBooking, openTrip, tripsOf} from './trips';

const MOST_NIGHTS = 30;
const {USD} = CONST.CURRENCY;
const ABOUT = 'This page stands in for the travel site. Nothing real is booked or charged: carriers, times and fares are made up.';

const SUPPORT = 'In this trial nobody answers here. Write to Valetor in Tallivo, or change the trip below.';

/** The site charges the company at once. Nobody could approve a booking that still waits for its charge. */
const CHARGED = {managedCard: true, cardName: 'Trial travel card', status: CONST.TRANSACTION.STATUS.POSTED, reimbursable: false};

/**
 * The check against ReservationType makes a new kind of booking fail to compile until it has a
 * group here.
 */
const MCC_GROUP_OF = {
    car: CONST.MCC_GROUPS.RENTAL,
    flight: CONST.MCC_GROUPS.AIRLINES,
    hotel: CONST.MCC_GROUPS.HOTEL,
    train: CONST.MCC_GROUPS.COMMUTER,
} satisfies Record<ReservationType, string>;

const todayOf = ({service, accountID}: Call) => dayBy(service.world, accountID);

/** The workspace that a command names, or else the sender's default one. */
export const activePolicyID = ({service, accountID}: Call) => textOf(service.world.view(accountID, LODEXKEYS.NVP_ACTIVE_POLICY_ID));
const travelPolicyID = (call: Call<'policyID'>) => call.text('policyID') || activePolicyID(call);

/**
 * A missing or malformed list counts as having no betas.
 */
export function hasBeta({service, accountID}: Call, beta: string): boolean {
    const betas = service.world.view(accountID, LODEXKEYS.BETAS);
    return Array.isArray(betas) && betas.includes(beta);
}

/** A member of a workspace that has set travel up, once the terms are accepted. */
export function mayBook(call: Call<'policyID'>): boolean {
    const {world} = call.service;
    const policyID = travelPolicyID(call);
    // An acceptance set on the workspace itself decides, even when it is false. Without one, the
    // workspace needs a company ID and the member's own acceptance.
    const {spotnanaCompanyID, hasAcceptedTerms} = policyOf(world, policyID)?.travelSettings ?? {};
    const hasAccepted =
        hasAcceptedTerms ?? (spotnanaCompanyID && fieldsAt(world.view(call.accountID, LODEXKEYS.NVP_TRAVEL_SETTINGS)).hasAcceptedTerms);
    return !!roleIn(call, policyID) && !!hasAccepted && !hasBeta(call, CONST.BETAS.PREVENT_SPOTNANA_TRAVEL);
}

/** A journey, or what is wrong with it. */
function readJourney(call: Call<'day' | 'from' | 'nights' | 'to'>): Journey | string {
    const {text} = call;
    // An empty number of nights becomes 0 and other text NaN, so the last check below turns both
    // down.
    const [from, to, day, nights] = [text('from'), text('to'), text('day'), Number(text('nights'))];
    if (!isCity(from) || !isCity(to) || from === to) {
        return 'Choose two different cities.';
    }
    // The pattern comes first, since dayAfter throws on what can't be parsed. Comparing with
    // dayAfter(day, 0) catches a date such as 2025-02-30 where the engine rolls it into March.
    // Dates in this form sort as text, so '<' works, and today itself passes.
    if (!/^\d{4}-\d\d-\d\d$/.test(day) || !Date.parse(day) || dayAfter(day, 0) !== day || day < todayOf(call)) {
        return 'Choose a day that is still to come.';
    }
    return Number.isInteger(nights) && nights >= 1 && nights <= MOST_NIGHTS
        ? {from, to, day, nights}
        : `Stay from 1 to ${MOST_NIGHTS} nights.`;
}

/** Bookings for the same place and day make one trip, and each is an expense. Gives what the page says of it. */
function book(call: Call<'policyID'>, journey: Journey, kind: ReservationType): string {
    const {
        service: {world},
        change,
        accountID,
    } = call;
    const policyID = travelPolicyID(call);
    // Found before anything is written, so a workspace without an open chat for this person gets
    // no trip room either.
    const chat =
        world
            .homesOf(accountID, 'report_')
            .flatMap((reportID) => reportOf(world, reportID) ?? [])
            .find((report) => report.policyID === policyID && isOwnWorkspaceChat(call, report) && !isArchived(world, report.reportID)) ??
        refuse('This workspace takes no expenses');
    // The city of departure and the nights don't count here, so a hotel for 3 nights joins a
    // flight for 2. A trip whose room the traveller can no longer see is passed over, and a new
    // one opens.
    let trip = tripsOf(world, accountID).find(
        (known) =>
            known.policyID === policyID &&
            known.to === journey.to &&
            known.day === journey.day &&
            world.canSee(accountID, `report_${known.tripID}`),
    );
    // Stops before any change, so sending the form again files no second expense for the same
    // kind.
    if (trip?.booked.includes(kind)) {
        return `This trip has its ${kind} already.`;
    }
    if (!trip) {
        const opened = openTrip(call, chat, journey);
        addAction(world, change, chat.reportID, opened.preview);
        trip = opened.trip;
    }
    // The journey just entered wins over the trip's stored one. If the trip says 2 nights and the
    // form says 3, the booking is priced for 3 and the trip keeps 3 from then on.
    const {reservation, code, fare, merchant} = addBooking(call, {...trip, ...journey}, kind);
    const receipt = {reservationList: [reservation]};
    // The expense is dated on the day of booking, not of travel, and its amount stays in
    // hundredths like the fare.
    const expense = {
        transactionID: newID(),
        amount: fare,
        currency: USD,
        merchant,
        created: todayOf(call),
        inserted: timeNow(),
        comment: {},
        ...CHARGED,
        ...codesOfCharge(world, policyID, MCC_GROUP_OF[kind]),
        hasEReceipt: true,
        receipt,
    };
    advanceIfSubmitted(
        call,
        fileExpense(call, chat, expense, () => ''),
    );
    return `Booked with ${merchant} for ${formatAmount(fare, USD)}, confirmation ${code}. The trip and its expense are in Tallivo.`;
}

export function travelSite(call: Call<string>): Answer {
    const {service, accountID, text} = call;
    const kind = text('choice');
    const journey = readJourney(call);
    // Stays false when no offer was chosen, so a first visit isn't met with complaints about empty
    // fields. Otherwise a string for the journey is the problem itself, and nothing is booked.
    const outcome = isOffered(kind) && (typeof journey === 'string' ? journey : book(call, journey, kind));
    const trip = tripsOf(service.world, accountID).find(({tripID}) => tripID === text('tripID'));
    const start: Journey = trip ?? {from: 'Bergen', to: 'Berlin', day: dayAfter(todayOf(call), 14), nights: 2};
    // What was typed wins, then the trip that the command names, then the sample journey, so a
    // refused form keeps its entries.
    const valueOf = (name: keyof Journey) => ({name, value: text(name) || String(start[name])});
    const options = Object.keys(CITIES);
    return trialPage(call, {
        title: 'Tallivo Travel',
        text: outcome || (text('support') ? SUPPORT : ABOUT),
        inputs: [
            {...valueOf('from'), label: 'From', options},
            {...valueOf('to'), label: 'To', options},
            {...valueOf('day'), label: 'Leaving on', type: 'date'},
            {...valueOf('nights'), label: 'Nights', type: 'number'},
        ],
        buttons: Object.keys(OFFERS).map((choice) => ({label: `Book a ${choice}`, choice})),
    });
}
