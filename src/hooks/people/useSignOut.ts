import {useState} from 'react';
import {holdsUnsentChanges} from '@src/hooks/basics/useHasUnsentChanges';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';
import * as PersistedRequests from '@src/libs/server/Network/PersistedRequests';
import {waitForWrites} from '@src/libs/server/Network/SequentialQueue';
import {findNeverSaved} from '@src/libs/server/Network/waitingWrites/refusedRecords';

/** How long what is on its way may take before the user is asked whether to give it up, in milliseconds. */
const PATIENCE = 2000;

async function areChangesSent(): Promise<boolean> {
    if (holdsUnsentChanges(PersistedRequests.getList())) {
        await Promise.race([waitForWrites(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    }
    return !holdsUnsentChanges(PersistedRequests.getList());
}

/** Signs out. What has not been sent, or was refused, would go with the account, so then the user is asked first. */
export function useSignOut(leave = () => signOutAndRedirectToSignIn()) {
    const {isOffline} = useNetwork();
    const [isAsking, setIsAsking] = useState(false);

    const signOut = async (isForced: boolean) => {
        if (!isForced && (isOffline || !(await areChangesSent()) || findNeverSaved().length > 0)) {
            setIsAsking(true);
            return;
        }
        setIsAsking(false);
        await leave();
    };
    return {
        isAsking,
        cancel: () => setIsAsking(false),
        signOut: (isForced = false) => void signOut(isForced),
    };
}
