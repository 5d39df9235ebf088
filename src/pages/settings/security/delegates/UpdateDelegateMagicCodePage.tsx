/*
 * Fits the shared magic code page to a role change: it says when the new role has arrived, sends
 * the change and tells where back leads.
 */
import ROUTES from '@src/constants/ROUTES';
import {updateDelegateRole} from '@src/libs/actions/people/Delegate';
import type {PageProps} from '@src/libs/Navigation/types';
import {DelegateMagicCodePage} from './DelegateMagicCodePage';
import {readRole} from './readRole';

/** The last step of changing how much a delegate may do. */
export default function UpdateDelegateMagicCodePage({route}: PageProps) {
    const {login = '', currentRole = ''} = route.params ?? {};
    // Undefined for a text that is no role. Then onSubmit sends nothing.
    const role = readRole(route.params?.newRole);
    return (
        <DelegateMagicCodePage
            login={login}
            errorField="updateDelegateRole"
            isDone={(delegate) => delegate.role === role && !delegate.pendingFields?.role}
            onSubmit={(validateCode, delegatedAccess) => {
                // The check also narrows the type to a role that the action accepts.
                if (role) {
                    updateDelegateRole({email: login, role, validateCode, delegatedAccess});
                }
            }}
            getBackTo={(delegate) => ROUTES.SETTINGS_UPDATE_DELEGATE_ROLE.getRoute(login, delegate?.role ?? currentRole)}
        />
    );
}
