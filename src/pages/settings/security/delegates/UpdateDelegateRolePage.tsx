/*
 * Lets the owner pick another role for an existing delegate. A new choice is only carried on in
 * the route to the magic code page, which makes the change.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {DelegatePage} from './DelegatePage';
import {RoleList} from './RoleList';

/** Changes how much a delegate may do. */
export default function UpdateDelegateRolePage({route}: PageProps) {
    const {translate} = useLocalize();
    const {login = '', currentRole} = route.params ?? {};
    return (
        <DelegatePage testID="UpdateDelegateRolePage" title={translate('delegate.accessLevel')}>
            <RoleList
                selectedRole={currentRole}
                onSelectRole={(role) => {
                    // Choosing the role that the delegate has already changes nothing, so no code
                    // is asked for.
                    if (role === currentRole) {
                        Navigation.dismissModal();
                        return;
                    }
                    // Without a current role in the route, the chosen one fills its place.
                    Navigation.goOn(ROUTES.SETTINGS_UPDATE_DELEGATE_ROLE_CONFIRM_MAGIC_CODE.getRoute(login, currentRole ?? role, role));
                }}
            />
        </DelegatePage>
    );
}
