import {useEffect} from 'react';
import {RootStackNavigator} from '@src/libs/Navigation/navigators/RootStackNavigator';
import {openApp} from '@src/libs/actions/App';
import {onSignedInRootUnmount} from '@src/libs/actions/Session';
import * as Pusher from '@src/libs/Pusher';
import {subscribeToUserEvents} from '@src/libs/Pusher/userEvents';

async function connectRealtime() {
    await Pusher.connect();
    subscribeToUserEvents();
}

/** Everything that a signed-in user sees. */
export function AuthScreens() {
    useEffect(() => {
        void connectRealtime();
        void openApp();
        return onSignedInRootUnmount;
    }, []);
    return <RootStackNavigator />;
}
