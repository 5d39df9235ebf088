/*
 * Merges one small patch per call into the single record under LODEXKEYS.NETWORK and hands back
 * what that merge returns, so that a caller can wait for it. The functions keep no state of their
 * own and do not call each other. A patch names just the fields that its function is about.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';
import type {ConnectionChanges, NetworkStatus} from '@src/types/lodex/Network';

export function setIsOffline(isOffline: boolean, reason = '') {
    if (reason) {
        Log.info(`[Network] Client is${isOffline ? ' entering offline mode' : ' back online'} because: ${reason}`);
    }
    return Lodex.merge(LODEXKEYS.NETWORK, {isOffline});
}

export function setNetworkLastOffline(lastOfflineAt: string) {
    return Lodex.merge(LODEXKEYS.NETWORK, {lastOfflineAt});
}

export function setNetWorkStatus(networkStatus: NetworkStatus) {
    return Lodex.merge(LODEXKEYS.NETWORK, {networkStatus});
}

export function setTimeSkew(timeSkew: number) {
    return Lodex.merge(LODEXKEYS.NETWORK, {timeSkew});
}

export function setShouldForceOffline(shouldForceOffline: boolean) {
    return Lodex.merge(LODEXKEYS.NETWORK, {shouldForceOffline});
}

export function setShouldFailAllRequests(shouldFailAllRequests: boolean) {
    return Lodex.merge(LODEXKEYS.NETWORK, {shouldFailAllRequests});
}

/** @public */
export function setPoorConnectionTimeoutID(poorConnectionTimeoutID: number | undefined) {
    return Lodex.merge(LODEXKEYS.NETWORK, {poorConnectionTimeoutID: poorConnectionTimeoutID ?? null});
}

/**
 * Switching the simulation on leaves timers alone and ignores the ID. Switching it off stops the
 * timer and removes its ID in the same merge as the switch, so the record doesn't go on naming a
 * cancelled timer. An undefined ID is harmless to clearTimeout.
 */
export function setShouldSimulatePoorConnection(shouldSimulatePoorConnection: boolean, timeoutID: number | undefined) {
    if (shouldSimulatePoorConnection) {
        return Lodex.merge(LODEXKEYS.NETWORK, {shouldSimulatePoorConnection});
    }
    clearTimeout(timeoutID);
    return Lodex.merge(LODEXKEYS.NETWORK, {shouldSimulatePoorConnection, poorConnectionTimeoutID: null});
}

/** @public */
export function setConnectionChanges(connectionChanges: ConnectionChanges) {
    return Lodex.merge(LODEXKEYS.NETWORK, {connectionChanges});
}
