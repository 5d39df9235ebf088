/*
 * Asks for the magic code and, with it, sends the request that adds the delegate. Login and role
 * come from the route, and the step counts as done once the email is no longer pending.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {addDelegate} from '@src/libs/actions/people/Delegate';
import type {PageProps} from '@src/libs/Navigation/types';
import {DelegateMagicCodePage} from './DelegateMagicCodePage';
import {readRole} from './readRole';

/** The last step of letting somebody in. */
export default function ConfirmDelegateMagicCodePage({route}: PageProps) {
    const {login = ''} = route.params ?? {};
    // The role in a route is free text, so readRole checks it first; one it gives nothing for
    // becomes SUBMITTER.
    const role = readRole(route.params?.role) ?? CONST.DELEGATE_ROLE.SUBMITTER;
    return (
        <DelegateMagicCodePage
            login={login}
            errorField="addDelegate"
            isDone={({pendingFields}) => !pendingFields?.email}
            onSubmit={(validateCode, delegatedAccess) => {
                // Until somebody has been let in the service names no list
                addDelegate({email: login, role, validateCode, delegatedAccess: {delegates: [], ...delegatedAccess}});
            }}
            getBackTo={() => ROUTES.SETTINGS_DELEGATE_CONFIRM.getRoute(login, role)}
        />
    );
}
