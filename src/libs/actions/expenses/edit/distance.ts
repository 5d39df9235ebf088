/*
 * Sends changes to the way or the rate of a distance expense. Both actions gather only the changed
 * values and let getUpdateMoneyRequestParams build the request and the local updates. An edit of
 * the stops or the distance also carries its own failure data, because part of what must be undone
 * was saved before the request was made.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, write} from '@src/libs/server/API';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {PolicyCategories} from '@src/types/lodex/workspaces/PolicyCategory';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Routes, Transaction, WaypointCollection} from '@src/types/lodex/expenses/Transaction';
import {sanitizeWaypoints} from '../distance/waypoints';
import type {WorkspaceRules} from '../updates';
import {getUpdateMoneyRequestParams} from './getUpdateMoneyRequestParams';

interface DistanceEdit extends WorkspaceRules {
    transactionID: string;
    transactionThreadReportID: string | undefined;
    waypoints?: WaypointCollection;
    /** As it was typed, in the expense's unit. */
    distance?: number;
    /**
     * Serves the local copy only: getParameters leaves the routes out of the request.
     */
    routes?: Routes;
    /** The expense before its stops were edited in place. */
    transactionBackup?: Transaction;
}

/** The stops were saved into the expense one by one before it was sent, so only the backup knows the old ones. */
function restoreWay({transactionID, comment, modifiedWaypoints, routes}: Transaction) {
    const key = `${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}` as const;
    // The order matters. A merge alone would leave stops that the backup does not have: going back
    // from three stops to two would keep the third. So the first update clears the stops and
    // routes, and the second puts the old ones back.
    return [
        mergeUpdate(key, {comment: {waypoints: null}, modifiedWaypoints: null, routes: null}),
        mergeUpdate(key, {
            comment: {waypoints: comment?.waypoints, customUnit: {quantity: comment?.customUnit?.quantity}},
            modifiedWaypoints,
            routes,
        }),
    ];
}

/**
 * Gives the recent stops without those still pending. The list is taken when the edit is made, not
 * when it fails, and becomes null if there was none.
 */
function forgetUnconfirmedWaypoints() {
    const recent = Lodex.getCached(LODEXKEYS.NVP_RECENT_WAYPOINTS);
    return setUpdate(LODEXKEYS.NVP_RECENT_WAYPOINTS, recent?.filter(({pendingAction}) => !pendingAction) ?? null);
}

export function updateMoneyRequestDistance({waypoints, distance, routes, transactionBackup, ...edit}: DistanceEdit) {
    // Only what was given becomes a change, since later steps go by which keys are present. A
    // distance of 0 counts as not given.
    const changes = {...(waypoints && {waypoints: sanitizeWaypoints(waypoints)}), ...(routes && {routes}), ...(distance && {distance})};
    const {params, lodexData} = getUpdateMoneyRequestParams({...edit, changes});
    // A typed distance adds no stops, so the recent ones are then left alone. The old way is
    // restored only if the caller passed a backup.
    const failureData = [...(distance ? [] : [forgetUnconfirmedWaypoints()]), ...(transactionBackup ? restoreWay(transactionBackup) : [])];
    void write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE, params, joinUpdates(lodexData, {failureData}));
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function updateMoneyRequestDistanceRate(
    transactionID: string,
    transactionThreadReportID: string | undefined,
    customUnitRateID: string,
    policy?: Policy,
    policyTagList?: PolicyTagLists,
    policyCategories?: PolicyCategories,
    taxAmount?: number,
    taxCode?: string,
) {
    // A tax amount of 0 is a real value and is sent, whereas an empty tax code is left out.
    const changes = {customUnitRateID, ...(taxAmount !== undefined && {taxAmount}), ...(taxCode && {taxCode})};
    const {params, lodexData} = getUpdateMoneyRequestParams({
        transactionID,
        transactionThreadReportID,
        changes,
        policy,
        policyTagList,
        policyCategories,
    });
    // The workspace passed in decides the policyID, whatever params holds.
    void write(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE, {...params, policyID: policy?.id}, lodexData);
}
