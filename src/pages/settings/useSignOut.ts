import {useState} from 'react';
import {useHasUnsentChanges} from '@src/hooks/basics/useHasUnsentChanges';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';

/** Signs out. What has not been sent would go with the account, so then the user is asked first. */
export function useSignOut() {
    const {isOffline} = useNetwork();
    const hasUnsentChanges = useHasUnsentChanges();
    const [isAsking, setIsAsking] = useState(false);
    return {
        isAsking,
        cancel: () => setIsAsking(false),
        signOut: (isForced = false) => {
            if ((isOffline || hasUnsentChanges) && !isForced) {
                setIsAsking(true);
                return;
            }
            setIsAsking(false);
            void signOutAndRedirectToSignIn();
        },
    };
}
