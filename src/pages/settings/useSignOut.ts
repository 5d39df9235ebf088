import {useState} from 'react';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {signOutAndRedirectToSignIn} from '@src/libs/actions/people/Session';

/** Signs out. What was changed offline would go with the account, so there the user is asked first. */
export function useSignOut() {
    const {isOffline} = useNetwork();
    const [isAsking, setIsAsking] = useState(false);
    return {
        isAsking,
        cancel: () => setIsAsking(false),
        signOut: (isForced = false) => {
            if (isOffline && !isForced) {
                setIsAsking(true);
                return;
            }
            setIsAsking(false);
            void signOutAndRedirectToSignIn();
        },
    };
}
