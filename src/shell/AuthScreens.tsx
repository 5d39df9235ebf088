import {useEffect} from 'react';
import {View} from '@src/components/View';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {TopLevelNavigationTabBar} from './NavigationTabBar/TopLevelNavigationTabBar';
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
    const styles = useThemeStyles();
    useEffect(() => {
        void connectRealtime();
        void openApp();
        return onSignedInRootUnmount;
    }, []);
    return (
        <View style={styles.flex1}>
            <RootStackNavigator />
            <TopLevelNavigationTabBar />
        </View>
    );
}
