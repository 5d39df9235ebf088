/*
 * Picks the person who is to get access to the account, the first step of adding a delegate. The
 * choice is saved nowhere: the login travels on in the route to the role page.
 */
import {PersonList} from '@src/components/people/PersonList';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {addSMSDomainIfPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Navigation from '@src/libs/Navigation/Navigation';
import {DelegatePage} from './DelegatePage';
import {listDelegates} from './listDelegates';

/** Whom to let into the account: anybody but those who are in already. */
export default function AddDelegatePage() {
    const {translate} = useLocalize();
    // The selector narrows the account to the one part used here. It may be undefined, and
    // listDelegates is called with it even so; the logins it yields are left out of the list.
    const [delegatedAccess] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.delegatedAccess});
    return (
        <DelegatePage
            testID="AddDelegatePage"
            title={translate('delegate.addSidekar')}
            onBackButtonPress={() => Navigation.goBack(ROUTES.SETTINGS_SECURITY)}
        >
            <PersonList
                excludedLogins={listDelegates(delegatedAccess).map(({email}) => email)}
                // As the service writes a typed login: its answer names it so
                onSelect={({login}) =>
                    Navigation.navigate(ROUTES.SETTINGS_DELEGATE_ROLE.getRoute(addSMSDomainIfPhoneNumber(login.toLowerCase())))
                }
            />
        </DelegatePage>
    );
}
