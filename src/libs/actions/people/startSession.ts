import {registerSessionHandlers} from '@src/libs/server/Authentication';
import * as DeferredUpdates from '@src/libs/server/DeferredUpdates';
import {setDeviceID} from '@src/libs/platform/device/DeviceIdentity';
import {migrateLodex} from '@src/libs/store/migrations';
import {registerDeferredUpdates} from '@src/libs/server/Network/SequentialQueue';
import {registerClientHandlers} from '@src/libs/server/Pusher/clientHandlers';
import {reconnectApp} from '@src/libs/actions/platform/App/openApp';
import {restoreDelegateSession} from './Delegate';
import {resetToSignedOutState} from './Session/resetToSignedOutState';
import {endInterruptedSignIn} from './Session/tokenSignIn';

/** Joins signing in and out with the road to the service. Called once in each window, after the store has started and before `startAPI`. */
export function startSession() {
    registerSessionHandlers({resetToSignedOutState, restoreDelegateSession});
    registerDeferredUpdates(DeferredUpdates);
    registerClientHandlers({reconnectApp: () => reconnectApp()});
    void migrateLodex();
    void setDeviceID();
    void endInterruptedSignIn();
}
