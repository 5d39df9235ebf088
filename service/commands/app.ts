import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {PUSHER_EVENT, REALTIME_CHANNEL_PREFIX} from '@src/constants/wire';
import {allow, refuse, signedIn} from '../access';
import type {Answer, Call, Handlers} from '../Command';
import {VISITOR_ID} from '../store/Directory';
import {mergeUpdate} from '../store/records';
import {wholeState} from '../store/state';

function openApp({service, accountID, authToken}: Call): Answer {
    const lastUpdateID = service.world.vault.lastUpdateID(accountID);
    return {
        lastUpdateID,
        previousUpdateID: lastUpdateID,
        lodexData: wholeState(service, accountID, service.accounts.tokenOf(authToken)?.delegate),
    };
}

/** The updates after `updateIDFrom`, up to `updateIDTo` or the newest, in order and in one list. */
function missingUpdates(call: Call<'updateIDFrom'>, to = Infinity): Answer {
    const {service, accountID, authToken, text} = call;
    const from = Number(text('updateIDFrom'));
    const {vault} = service.world;
    const newest = vault.lastUpdateID(accountID);
    // All visitors share an account: what one of them was told may no longer be public when another comes
    const isTheirs = accountID === VISITOR_ID ? from === newest : from > 0 && from <= newest;
    const updates = isTheirs ? vault.updatesSince(accountID, from, to) : undefined;
    if (!updates) {
        return openApp(call);
    }
    const delegate = service.accounts.tokenOf(authToken)?.delegate;
    return {
        previousUpdateID: from,
        lastUpdateID: updates.at(-1)?.lastUpdateID ?? from,
        // Whoever acts here may have another login by now, which all other devices of the account need not know
        lodexData: [
            ...updates.flatMap(({data}) => data),
            ...(delegate ? [mergeUpdate(LODEXKEYS.ACCOUNT, {delegatedAccess: {delegate}})] : []),
        ],
    };
}

/** A device may listen to its own person's channel, and to those of the reports that this person sees. */
function authorizeChannel({service, accountID, text}: Call<'channel_name' | 'socket_id'>): Answer {
    const channel = text('channel_name');
    const personID = Number(/^\d+/.exec(channel.slice(REALTIME_CHANNEL_PREFIX.USER.length))?.[0]);
    const isOwn = channel.startsWith(REALTIME_CHANNEL_PREFIX.USER) && personID === accountID;
    const reportID = channel.startsWith(REALTIME_CHANNEL_PREFIX.REPORT) ? channel.slice(REALTIME_CHANNEL_PREFIX.REPORT.length) : '';
    if (!isOwn && !service.world.canSee(accountID, `report_${reportID}`)) {
        return {jsonCode: 401, message: '401 Not authorized'};
    }
    if (!/^\d+\.\d+$/.test(text('socket_id'))) {
        refuse('Not a connection');
    }
    return {...service.realtime.authorize(text('socket_id'), channel)};
}

export const appHandlers: Handlers = {
    [WRITE_COMMANDS.OPEN_APP]: allow(signedIn, openApp),
    [WRITE_COMMANDS.RECONNECT_APP]: allow(signedIn, (call) => missingUpdates(call)),
    [SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_LODEX_MESSAGES]: allow(signedIn, (call) =>
        missingUpdates(call, Number(call.text('updateIDTo')) || undefined),
    ),
    [SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER]: allow(signedIn, authorizeChannel),
    [WRITE_COMMANDS.PUSHER_PING]: allow(signedIn, ({service, accountID, text}) => {
        const pong = {pingID: text('pingID'), pingTimestamp: Number(text('pingTimestamp'))};
        void service.realtime.sendToAccount(accountID, PUSHER_EVENT.PONG, pong);
    }),
};
