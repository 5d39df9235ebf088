/*
 * Lets people without an account of their own look into public rooms, all through one shared
 * visitor account. Visiting a room checks that it is public, prepares the account if needed and
 * answers with an anonymous session; a separate check then tells which commands such a session may
 * send. Both use the same test of what is public.
 */
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {AUTH_TOKEN_TYPES} from '@src/constants/wire';
import {allow, anybody, refuse} from '../../access';
import type {Answer, Call, Command, Handlers} from '../../Command';
import {VISITOR_ID} from '../../store/Directory';
import {mergeUpdate} from '../../store/records';
import type {World} from '../../store/World';

const KEEPING_UP: readonly string[] = [
    WRITE_COMMANDS.OPEN_APP,
    WRITE_COMMANDS.RECONNECT_APP,
    WRITE_COMMANDS.PUSHER_PING,
    SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER,
    SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_LODEX_MESSAGES,
];
const READING: readonly string[] = [
    WRITE_COMMANDS.OPEN_REPORT,
    WRITE_COMMANDS.READ_NEWEST_ACTION,
    READ_COMMANDS.GET_OLDER_ACTIONS,
    READ_COMMANDS.GET_NEWER_ACTIONS,
];

/**
 * A room is public exactly when the visitor account can see it; there is no separate flag to keep
 * in step.
 */
const isPublic = (world: World, reportID: string | undefined) => world.canSee(VISITOR_ID, `report_${reportID}`);

/** A visitor reads public rooms, and nothing else. */
export function mayVisitorSend(world: World, {name, fields}: Command): boolean {
    return KEEPING_UP.includes(name) || (READING.includes(name) && isPublic(world, fields.get('reportID')));
}

function visit({service: {world, accounts}, change, text}: Call<'reportID'>): Answer {
    if (!isPublic(world, text('reportID'))) {
        // Nothing is returned here, so the steps below rely on refuse ending the call.
        refuse({jsonCode: 404, message: 'No such public room'});
    }
    // The account is shared, so it is set up only while no client is connected to it.
    if (!world.hasClients(VISITOR_ID)) {
        accounts.changePrivate(change, VISITOR_ID, {});
        change.setOwn(VISITOR_ID, LODEXKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true});
    }
    const tokens = accounts.addToken(change, {accountID: VISITOR_ID});
    return {lodexData: [mergeUpdate(LODEXKEYS.SESSION, {...tokens, accountID: VISITOR_ID, authTokenType: AUTH_TOKEN_TYPES.ANONYMOUS})]};
}

export const visitorHandlers: Handlers = {[SIDE_EFFECT_REQUEST_COMMANDS.VISIT_PUBLIC_ROOM]: allow(anybody, visit)};
