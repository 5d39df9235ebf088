import {useEffect, useSyncExternalStore} from 'react';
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
import {waitForWrites} from '@src/libs/server/Network/SequentialQueue';
import {isActingAsDelegateSelector} from '@src/libs/store/selectors/account';

async function setUp(accountID: number, isLeft: () => boolean) {
    await ActiveClientManager.isReady();
    // What was changed elsewhere while the client was closed is still to come
    await waitForWrites();
    if (isLeft() || !ActiveClientManager.isClientTheLeader() || isAnonymousUser() || isSupportAuthToken()) {
        return;
    }
    const {timezone} = getDetailsOfAccount(accountID) ?? {};
    const current = DateUtils.getCurrentTimezone(timezone?.selected ? timezone : {automatic: true});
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
    const deviceTimezone = useSyncExternalStore(watchDeviceClock, getDeviceTimezone);
    const isReady = isLoadingApp === false && !!login && !!isOwnerFree;
    const {isOffline} = useNetwork();
    useEffect(() => {
        if (!isReady || isOffline) {
            return;
        }
        let isLeft = false;
        void setUp(accountID, () => isLeft);
        return () => {
            isLeft = true;
        };
    }, [isReady, isOffline, accountID, deviceTimezone]);
}
