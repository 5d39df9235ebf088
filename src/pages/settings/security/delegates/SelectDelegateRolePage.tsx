/*
 * Lets the owner pick the role of a delegate who is about to be added, then goes on to the
 * confirmation. Login and role travel in the route parameters; nothing is saved here.
 */
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {DelegatePage} from './DelegatePage';
import {RoleList} from './RoleList';

/** How much a new delegate may do. */
export default function SelectDelegateRolePage({route}: PageProps) {
    const {translate} = useLocalize();
    const {login = '', role, backTo = ROUTES.SETTINGS_ADD_DELEGATE} = route.params ?? {};
    return (
        <DelegatePage
            testID="SelectDelegateRolePage"
            title={translate('delegate.accessLevel')}
            onBackButtonPress={() => Navigation.goBack(backTo)}
        >
            <RoleList
                selectedRole={role}
                onSelectRole={(chosen) => {
                    // Written to this page's own route before leaving it, so that somebody who
                    // comes back finds the chosen role selected.
                    Navigation.setParams({role: chosen});
                    Navigation.navigate(ROUTES.SETTINGS_DELEGATE_CONFIRM.getRoute(login, chosen));
                }}
            />
        </DelegatePage>
    );
}
