/*
 * Applies the changes that push notifications carry, and ties the device's registration to the
 * stored notification ID. While there is an ID, the service is registered and gets its handlers;
 * without one it is deregistered and its notifications are cleared. A received notification is
 * turned into a numbered record and handed to the reliable update path, while a selected one only
 * opens its report.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import {applyLodexUpdatesReliably} from '@src/libs/server/ServerUpdates';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {LodexUpdatesFromServer} from '@src/types/lodex/LodexUpdatesFromServer';

/**
 * For each of these types both a receiving and a selecting handler are set.
 */
const NOTIFICATION_TYPES = ['reportComment', 'reportAction', 'transaction'] as const;

export interface PushNotificationData {
    reportID: string;
    lodexData?: LodexUpdate[];
    lastUpdateID?: number;
    previousUpdateID?: number;
    /** The notification holds no changes, but tells that some are waiting. */
    hasPendingLodexUpdates?: boolean;
}

/** A system's service that delivers notifications while the client may not be running. The desktop has none. */
export interface PushNotificationService {
    register: (notificationID: string) => void;
    deregister: () => void;
    init: () => void;
    onReceived: (type: string, handler: (data: PushNotificationData) => Promise<void>) => void;
    onSelected: (type: string, handler: (data: PushNotificationData) => Promise<void>) => void;
    clearNotifications: () => void;
    /** Tells the system that it may put the client to sleep again. */
    finishBackgroundProcessing: () => void;
}

/** The changes that a notification carries, as a numbered record; nothing when something is missing. */
function toRecord({lodexData, lastUpdateID, previousUpdateID, hasPendingLodexUpdates}: PushNotificationData) {
    const type = CONST.LODEX_UPDATE_TYPES.AIRSHIP;
    // Zero counts as missing too, here and for `previousUpdateID` below.
    if (!lastUpdateID) {
        return undefined;
    }
    // Tested before the changes are looked at, since such a notification needs only
    // `lastUpdateID`. With 12 it becomes a record that asks for the pending updates up to there
    // with an empty list; any `lodexData` is ignored.
    if (hasPendingLodexUpdates) {
        return {type, lastUpdateID, shouldFetchPendingUpdates: true, updates: []} satisfies LodexUpdatesFromServer;
    }
    // Carried changes need both numbers, such as 11 and 12, to have their place in the sequence.
    // An empty list of changes still makes a record; an absent one does not.
    return previousUpdateID && lodexData
        ? ({type, lastUpdateID, previousUpdateID, updates: [{eventType: '', data: lodexData}]} satisfies LodexUpdatesFromServer)
        : undefined;
}

export async function applyLodexData(data: PushNotificationData, finishBackgroundProcessing: () => void = () => {}): Promise<void> {
    // The empty default serves only the count in the log. toRecord gets the original data, so
    // absent changes still count as missing there.
    const {reportID, lodexData = [], lastUpdateID, previousUpdateID} = data;
    const place = document.visibilityState === 'visible' ? 'foreground' : 'background';
    Log.info(`[PushNotification] Applying lodex data in the ${place}`, false, {reportID, lastUpdateID});
    const record = toRecord(data);
    const numbers = {lastUpdateID, previousUpdateID, lodexDataCount: lodexData.length};
    if (!record) {
        Log.hmmm("[PushNotification] didn't apply lodex updates because some data is missing", numbers);
        return;
    }
    Log.info('[PushNotification] reliable lodex update received', false, numbers);
    await applyLodexUpdatesReliably(record, {shouldRunSync: true});
    // Waits for the update to be applied, because the system may put the client to sleep after
    // this call.
    finishBackgroundProcessing();
}

/** Keeps the device registered for as long as somebody is signed in. */
export function startPushNotifications(service: PushNotificationService, navigateToReport: (reportID: string) => void) {
    Lodex.connectWithoutView({
        key: LODEXKEYS.NVP_PRIVATE_PUSH_NOTIFICATION_ID,
        callback: (notificationID) => {
            // Also true when no ID has been stored yet, so the service may be told to deregister
            // before it was ever registered.
            if (!notificationID) {
                service.deregister();
                service.clearNotifications();
                return;
            }
            service.register(notificationID);
            service.init();
            for (const type of NOTIFICATION_TYPES) {
                // The function is passed on detached from its service, so it has to work without
                // `this`.
                service.onReceived(type, (data) => applyLodexData(data, service.finishBackgroundProcessing));
                service.onSelected(type, ({reportID}) => {
                    Log.info('[PushNotification] Navigating to report', false, {reportID});
                    navigateToReport(reportID);
                    return Promise.resolve();
                });
            }
        },
    });
}
