import {isLoggingInAsNewUser} from '@src/libs/people/SessionUtils';
import type {Session} from '@src/types/lodex/Session';
import {navigateToExitTo} from './navigateToExitTo';

/** Goes where the link that opened this window leads; not when it was made for somebody else. */
export async function setUpPoliciesAndNavigate(session: Session | undefined): Promise<void> {
    const {href, search} = window.location;
    const exitTo = new URLSearchParams(search).get('exitTo');
    if (!session || !exitTo || (session.email && isLoggingInAsNewUser(href, session.email))) {
        return;
    }
    await navigateToExitTo(exitTo);
}
