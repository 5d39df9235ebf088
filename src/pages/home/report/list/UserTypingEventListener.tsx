import {useNavigation, useRoute} from '@react-navigation/core';
import {useEffect, useEffectEvent, useRef} from 'react';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {subscribeToReportTypingEvents, unsubscribeFromReportTypingEvents} from '@src/libs/actions/reports/ReportChatActions';
import {getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Report} from '@src/types/lodex/reports/Report';

/** Runs a step when the page has a moment for it. The result calls it off. */
function whenIdle(callback: () => void): () => void {
    const handle = requestIdleCallback(callback, {timeout: 500});
    return () => cancelIdleCallback(handle);
}

/** Hears who types in the report as long as it is the one that the user looks at, or the one under a pane. */
export function UserTypingEventListener({report}: {report: Report}) {
    const {reportID, pendingFields} = report;
    const navigation = useNavigation();
    const isForRoute = getParam(useRoute(), 'reportID') === reportID;
    const isBeingCreated = !!pendingFields?.addWorkspaceRoom || !!pendingFields?.createChat;
    const isSubscribed = useRef(false);

    const unsubscribe = () => {
        if (isSubscribed.current) {
            isSubscribed.current = false;
            whenIdle(() => unsubscribeFromReportTypingEvents(reportID));
        }
    };
    const handleUnmount = useEffectEvent(unsubscribe);

    useEffect(() => {
        if (!isForRoute) {
            return undefined;
        }
        let cancel = () => {};
        const check = () => {
            cancel();
            if (!navigation.isFocused()) {
                if (Navigation.getTopmostReportId() !== reportID) {
                    handleUnmount();
                }
            } else if (!isSubscribed.current && !isBeingCreated) {
                cancel = whenIdle(() => {
                    isSubscribed.current = true;
                    void subscribeToReportTypingEvents(reportID);
                });
            }
        };
        // A covered screen is not drawn again, so it has to listen for itself
        const connection = Lodex.connectWithoutView({key: LODEXKEYS.LAST_VISITED_PATH, callback: check});
        const endings = [navigation.addListener('focus', check), navigation.addListener('blur', check)];
        check();
        return () => {
            cancel();
            Lodex.disconnect(connection);
            endings.forEach((end) => end());
        };
    }, [isForRoute, isBeingCreated, navigation, reportID]);

    useEffect(() => () => handleUnmount(), []);
    return null;
}
