/*
 * Serves three travel commands and one page of the trial, each behind a guard from access. A
 * signup request grants the beta that the first acceptance of the terms demands. That acceptance
 * stores a company ID on the workspace, and acceptTerms marks the account too. The check shared by
 * the hand-over command and the page looks for these marks.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS, TRIAL_PAGES, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, isAdminOf, noLimitedDelegate, refuse, roleIn, signedIn, when} from '../../access';
import {policyOf} from '../../books';
import {newID} from '../../chats/chats';
import type {Answer, Call, Handlers, Pages} from '../../Command';
import {tellFromValetor} from '../../chats/tellFromValetor';
import {activePolicyID, hasBeta, mayBook, travelSite} from './site';

const {BETAS, NVP_TRAVEL_SETTINGS} = LODEXKEYS;
const {IS_TRAVEL_VERIFIED, PREVENT_SPOTNANA_TRAVEL} = CONST.BETAS;
const {ERROR_ADDITIONAL_VERIFICATION_REQUIRED, ERROR_PERMISSION_DENIED} = CONST.TRAVEL.PROVISIONING;
const APPROVED = 'In this trial nobody reviews travel requests, so yours is approved. Choose Book travel again to go on.';

function requestAccess(call: Call) {
    const {
        service: {world},
        change,
        accountID,
    } = call;
    change.mergeOwn(accountID, NVP_TRAVEL_SETTINGS, {lastTravelSignupRequestTime: Date.now()});
    // A repeated request renews the time above but adds no second beta and sends no second
    // message.
    if (hasBeta(call, IS_TRAVEL_VERIFIED)) {
        return;
    }
    const betas = world.view(accountID, BETAS);
    // The list is written whole, so the betas held so far are copied in; a value that is no array
    // starts a new list.
    change.setOwn(accountID, BETAS, [...(Array.isArray(betas) ? betas : []), IS_TRAVEL_VERIFIED]);
    tellFromValetor(call, accountID, APPROVED);
}

/** The first to accept sets travel up for the workspace, which only an admin from the domain itself may do. */
function acceptTerms(call: Call<'domain'>) {
    const {
        service: {world, accounts},
        change,
        accountID,
        text,
    } = call;
    const policyID = activePolicyID(call);
    const policy = policyOf(world, policyID);
    if (
        !roleIn(call, policyID) ||
        policy?.type === CONST.POLICY.TYPE.PERSONAL ||
        hasBeta(call, PREVENT_SPOTNANA_TRAVEL) ||
        !accounts.private(accountID)?.validated
    ) {
        refuse();
    }
    // Once the company ID is there, later members skip the checks on beta, role, domain and
    // address, and just record their own acceptance.
    if (!policy?.travelSettings?.spotnanaCompanyID) {
        if (!hasBeta(call, IS_TRAVEL_VERIFIED)) {
            refuse({jsonCode: 403, message: ERROR_ADDITIONAL_VERIFICATION_REQUIRED});
        }
        // The '@' makes the whole domain count: for 'b.com' a login at 'ab.com' doesn't pass.
        if (!isAdminOf(call, policyID) || !accounts.loginOf(accountID).endsWith(`@${text('domain')}`)) {
            refuse({jsonCode: 403, message: ERROR_PERMISSION_DENIED});
        }
        if (!policy?.address) {
            refuse('The workspace needs an address');
        }
        change.merge(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {travelSettings: {spotnanaCompanyID: newID()}});
    }
    change.mergeOwn(accountID, NVP_TRAVEL_SETTINGS, {hasAcceptedTerms: true});
}

/**
 * The new token carries on the delegate of the session's token, so a delegate's session stays
 * marked as one.
 */
function handOver({service: {accounts}, change, accountID, authToken}: Call): Answer {
    return {shortLivedAuthToken: accounts.addHandOverToken(change, {accountID, delegate: accounts.tokenOf(authToken)?.delegate})};
}

const booksTravel = when(mayBook, 'Travel is not set up for you in this workspace');

export const travelHandlers: Handlers = {
    [WRITE_COMMANDS.TRAVEL_SIGNUP_REQUEST]: allow(signedIn, requestAccess),
    [SIDE_EFFECT_REQUEST_COMMANDS.ACCEPT_SPOTNANA_TERMS]: allow(noLimitedDelegate, acceptTerms),
    [SIDE_EFFECT_REQUEST_COMMANDS.GENERATE_SPOTNANA_TOKEN]: allow(booksTravel, handOver),
};

export const travelPages: Pages = {[TRIAL_PAGES.TRAVEL_SITE]: allow(booksTravel, travelSite)};
