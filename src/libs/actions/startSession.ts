import {registerSessionHandlers} from '@src/libs/Authentication';
import * as DeferredUpdates from '@src/libs/DeferredUpdates';
import {setDeviceID} from '@src/libs/DeviceIdentity';
import {migrateLodex} from '@src/libs/migrations';
import {registerDeferredUpdates} from '@src/libs/Network/SequentialQueue';
import {registerClientHandlers} from '@src/libs/Pusher/clientHandlers';
import {reconnectApp} from './App/openApp';
import {restoreDelegateSession} from './Delegate';
import {resetToSignedOutState} from './Session/resetToSignedOutState';

/** Joins signing in and out with the road to the service. Called once in each window, after the store has started and before `startAPI`. */
export function startSession() {
    registerSessionHandlers({resetToSignedOutState, restoreDelegateSession});
    registerDeferredUpdates(DeferredUpdates);
    registerClientHandlers({reconnectApp: () => reconnectApp()});
    void migrateLodex();
    void setDeviceID();
}
