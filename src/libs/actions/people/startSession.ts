import {setDeviceID} from '@src/libs/platform/device/DeviceIdentity';
import {migrateLodex} from '@src/libs/store/migrations';
import {reconnectApp} from '@src/libs/actions/platform/App/openApp';
import {spreadSetAside} from '@src/libs/server/Network/setAside';
import {restoreDelegateSession} from './delegateSession';
import {resetToSignedOutState} from './Session/resetToSignedOutState';
import {endInterruptedSignIn} from './Session/tokenSignIn';

/** Brings the records of a session up to date, and gives what `startAPI` needs of signing in and out. */
export function startSession() {
    void migrateLodex();
    spreadSetAside();
    void setDeviceID();
    void endInterruptedSignIn();
    return {resetToSignedOutState, restoreDelegateSession, reconnectApp: () => reconnectApp()};
}
