/*
 * Answers the requests for routes and for a map token. A route is found from the sent waypoints
 * and returned as an update to the sender's copy of the expense, its draft or its backup. No
 * handler here merges anything into the world; each puts its result in lodexData.
 */
import {randomUUID} from 'node:crypto';
import {READ_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, signedIn} from '../../../access';
import type {Call, Handlers, ParameterName} from '../../../Command';
import {mergeUpdate, setUpdate} from '../../../store/records';
import {findRoute, NO_ROUTE, readWaypoints} from '../../../routes';
import {measureDistance} from '../creating/measureDistance';

const {TRANSACTION, TRANSACTION_BACKUP, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;
/**
 * Half an hour in milliseconds, 1,800,000.
 */
const TOKEN_LIFE = 30 * 60 * 1000;

/** Only a draft gets its amount here; that of a saved expense changes with its report's total, when the edit is sent. */
function priceDraft({service: {world}, accountID, text}: Call<'currency' | 'customUnitRateID'>, meters: number) {
    // Without a rate there is nothing to price by, so the draft gets its route alone.
    if (!text('customUnitRateID')) {
        return {};
    }
    const policyIDs = world.homesOf(accountID, 'policy_');
    const {amount, currency} = measureDistance(world, {
        policyIDs,
        rateID: text('customUnitRateID'),
        currency: text('currency'),
        unit: 'km',
        distance: meters / 1000,
    });
    return {amount, currency};
}

/** Changes nothing on the service: the answer goes into the sender's own copy, which may be a draft. */
const answerRoute = (family: string) =>
    allow<ParameterName<'GetRoute'>>(signedIn, (call) => {
        const route0 = findRoute(readWaypoints(call));
        // Just the draft family is priced. A route of 12500 meters is measured in priceDraft as
        // 12.5 kilometers.
        const found = route0 && {routes: {route0}, ...(family === TRANSACTION_DRAFT && priceDraft(call, route0.distance))};
        // With no route found, the update carries an error instead, keyed by the time in
        // microseconds.
        return {
            lodexData: [
                mergeUpdate(`${family}${call.text('transactionID')}`, found ?? {errorFields: {route: {[Date.now() * 1000]: NO_ROUTE}}}),
            ],
        };
    });

export const mapHandlers: Handlers = {
    [READ_COMMANDS.GET_ROUTE]: answerRoute(TRANSACTION),
    [READ_COMMANDS.GET_ROUTE_FOR_DRAFT]: answerRoute(TRANSACTION_DRAFT),
    [READ_COMMANDS.GET_ROUTE_FOR_BACKUP]: answerRoute(TRANSACTION_BACKUP),
    [READ_COMMANDS.GET_MAPBOX_ACCESS_TOKEN]: allow(signedIn, () => ({
        lodexData: [
            setUpdate(LODEXKEYS.MAPBOX_ACCESS_TOKEN, {
                token: `trial.${randomUUID()}`,
                expiration: new Date(Date.now() + TOKEN_LIFE).toISOString(),
            }),
        ],
    })),
};
