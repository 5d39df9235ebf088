/*
 * Takes a user through the set-up of travel and then out to the travel site. The travel settings
 * keep what was accepted or asked for, and the provisioning record keeps loading, errors and the
 * page to go on to once the login is proven. Continuing the set-up picks a page and hands it to
 * the validation step, which empties the provisioning record before it may store that page there.
 * Accepting terms and asking for access write their expected result at once and take it back on
 * refusal. Opening the site needs a fresh token, and without one an error goes into the
 * provisioning record.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {SIDE_EFFECT_REQUEST_COMMANDS, TRIAL_PAGES, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {getTrialPageURL, openExternalLink} from '@src/libs/actions/platform/Link';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {makeRequestWithSideEffects, write} from '@src/libs/server/API';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

const {NVP_TRAVEL_SETTINGS, TRAVEL_PROVISIONING} = LODEXKEYS;

const failure = () => ({isLoading: false, errors: errorWithTranslationKey('travel.errorMessage')});

/** Accepts the terms, and sets travel up for the domain where the default workspace has none yet. */
export function acceptSpotnanaTerms(domain: string) {
    // Read before the request overwrites it. Null stands in for a missing value because merging
    // null takes the optimistic true away again.
    const hasAcceptedTerms = Lodex.getCached(NVP_TRAVEL_SETTINGS)?.hasAcceptedTerms ?? null;
    return makeRequestWithSideEffects(
        SIDE_EFFECT_REQUEST_COMMANDS.ACCEPT_SPOTNANA_TERMS,
        {domain},
        {
            optimisticData: [
                mergeUpdate(NVP_TRAVEL_SETTINGS, {hasAcceptedTerms: true}),
                mergeUpdate(TRAVEL_PROVISIONING, {isLoading: true, errors: null}),
            ],
            successData: [mergeUpdate(TRAVEL_PROVISIONING, {isLoading: false})],
            failureData: [mergeUpdate(NVP_TRAVEL_SETTINGS, {hasAcceptedTerms}), mergeUpdate(TRAVEL_PROVISIONING, failure())],
        },
    );
}

/** A refused request counts as none, so that the next press asks again. */
export function requestTravelAccess() {
    void write(
        WRITE_COMMANDS.TRAVEL_SIGNUP_REQUEST,
        {},
        {
            optimisticData: [mergeUpdate(NVP_TRAVEL_SETTINGS, {lastTravelSignupRequestTime: Date.now()})],
            failureData: [mergeUpdate(NVP_TRAVEL_SETTINGS, {lastTravelSignupRequestTime: null})],
        },
    );
}

export function setTravelProvisioningNextStep(nextStepRoute: string | null) {
    void Lodex.merge(TRAVEL_PROVISIONING, {nextStepRoute});
}

export function cleanupTravelProvisioningSession() {
    void Lodex.set(TRAVEL_PROVISIONING, null);
}

/** Leads to what the set-up still lacks, in order: a proven login, the workspace's address, the terms. Only an admin can give the address. */
export function continueTravelSetup(domain: string, policy: Policy | undefined) {
    // One filled field is enough: an address of nothing but empty strings counts as none.
    const hasAddress = Object.values(policy?.address ?? {}).some(Boolean);
    if (!hasAddress && !isPolicyAdmin(policy)) {
        Navigation.navigate(ROUTES.TRAVEL_DOMAIN_PERMISSION_INFO.getRoute(domain));
        return;
    }
    const next = hasAddress
        ? ROUTES.TRAVEL_TCS.getRoute(domain)
        : ROUTES.TRAVEL_WORKSPACE_ADDRESS.getRoute(domain, Navigation.getActiveRoute());
    navigateOnceValidated(domain, next);
}

export function navigateOnceValidated(domain: string, next: string) {
    // Has to come before the next step is stored, since it empties the whole record and would wipe
    // that step too.
    cleanupTravelProvisioningSession();
    if (Lodex.getCached(LODEXKEYS.ACCOUNT)?.validated) {
        Navigation.goOn(next);
        return;
    }
    setTravelProvisioningNextStep(next);
    Navigation.navigate(ROUTES.TRAVEL_VERIFY_ACCOUNT.getRoute(domain));
}

/**
 * The token is spread last, so an authToken inside the place cannot replace it.
 */
export const buildTravelDeckURL = (authToken: string, place: Record<string, string> = {}) =>
    getTrialPageURL(TRIAL_PAGES.TRAVEL_SITE, {...place, authToken});

/** Opens the travel site signed in, at a trip or its support if that is named. Where that fails, the trips page says so. */
export async function openTravelDeckLink(policyID = '', place: {tripID?: string; support?: 'true'} = {}) {
    // A rejected request becomes undefined here, so it ends in the same error path as an answer
    // without a token.
    const response = await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.GENERATE_SPOTNANA_TOKEN, {policyID}).catch(
        (error: unknown) => {
            Log.hmmm('[Travel] The travel site could not be opened', {error});
            return undefined;
        },
    );
    if (response?.shortLivedAuthToken) {
        openExternalLink(buildTravelDeckURL(response.shortLivedAuthToken, {policyID, ...place}));
        return;
    }
    void Lodex.merge(TRAVEL_PROVISIONING, failure());
    // The query is cut off before comparing, so the trips page with parameters still counts as
    // open and is not navigated to again.
    if (Navigation.getActiveRoute().split('?')[0] !== ROUTES.TRAVEL_MY_TRIPS) {
        Navigation.navigate(ROUTES.TRAVEL_MY_TRIPS);
    }
}
