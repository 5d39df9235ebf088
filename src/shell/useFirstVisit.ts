/*
 * Brings the account's time zone in line with the device and completes the onboarding of invited
 * users. The hook gathers its conditions as reactive values; once they hold, and again when the
 * account or the device's zone changes, its effect waits for ActiveClientManager and then runs
 * setUp, which does the writing.
 */
import {useEffect, useSyncExternalStore} from 'react';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {completeInvitedOnboarding} from '@src/libs/actions/onboarding';
import {updateAutomaticTimezone} from '@src/libs/actions/people/PersonalDetailsActions';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {mustSetUpTwoFactor} from '@src/libs/Navigation/helpers/twoFactorGate';
import {getDeviceTimezone, watchDeviceClock} from '@src/libs/platform/device/deviceClock';
import {getDetailsOfAccount} from '@src/libs/reports/ReportUtils';
import {isAnonymousUser, isSupportAuthToken} from '@src/libs/people/SessionUtils';
import * as ActiveClientManager from '@src/libs/server/ActiveClientManager';
import {isActingAsDelegateSelector} from '@src/libs/store/selectors/account';

function setUp(accountID: number) {
    // What was changed elsewhere while this device was away is still to come
    const isBehind = !!Lodex.getCached(LODEXKEYS.IS_LOADING_REPORT_DATA);
    // The wait before this call is asynchronous, so loading is looked up again in the store.
    // Asking for the leader keeps several open tabs from each doing the same work.
    if (isBehind || !ActiveClientManager.isClientTheLeader() || isAnonymousUser() || isSupportAuthToken()) {
        return;
    }
    const {timezone} = getDetailsOfAccount(accountID) ?? {};
    const current = DateUtils.getCurrentTimezone(timezone?.selected ? timezone : {automatic: true});
    // This compares references: nothing is written only if getCurrentTimezone hands back the
    // stored object itself. Without a selected zone it was given a fresh object, so the update
    // goes ahead.
    if (current !== timezone) {
        updateAutomaticTimezone(current, accountID);
    }
    completeInvitedOnboarding();
}

/** What an account gets from its owner's device: the time zone, also after a journey, and the welcome of somebody who was invited. */
export function useFirstVisit() {
    const {accountID, login} = useCurrentUserPersonalDetails();
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [isOwnerFree] = useLodex(LODEXKEYS.ACCOUNT, {
        selector: (account) => !!account && !isActingAsDelegateSelector(account) && !mustSetUpTwoFactor(account),
    });
    // The clock watcher serves as the subscription. React renders again only if the zone read
    // after a notification differs, so ordinary ticks don't reach the effect.
    const deviceTimezone = useSyncExternalStore(watchDeviceClock, getDeviceTimezone);
    const [isLoadingNews] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const {isOffline} = useNetwork();
    // Loading of the app must be an explicit false, while undefined report loading passes as
    // finished.
    const isReady = isLoadingApp === false && !isLoadingNews && !isOffline && !!login && !!isOwnerFree;
    useEffect(() => {
        if (isReady) {
            void ActiveClientManager.isReady().then(() => setUp(accountID));
        }
    }, [isReady, accountID, deviceTimezone]);
}
