/*
 * Shows the workspaces that pass takesExpenses, with a search, and stores the chosen one as the
 * default. The search text is kept here and goes both to useWorkspaceList, which filters by it,
 * and to the input. After the choice, choose leads on to the address in the navigateTo parameter
 * or back to the page before, depending on the workspace's categories.
 */
import {useState} from 'react';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {useWorkspaceList} from '@src/hooks/workspaces/useWorkspaceList';
import {saveNameValuePair} from '@src/libs/actions/people/saveNameValuePair';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {getPolicy, takesExpenses} from '@src/libs/workspaces/PolicyUtils';

/** Asks for a default workspace on behalf of a flow that needs one, and goes on with that flow. */
export default function SetDefaultWorkspacePage() {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {params} = useWorkspace();
    const {email} = useCurrentUserPersonalDetails();
    const [policies, {status}] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [defaultPolicyID = ''] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    const [searchText, setSearchText] = useState('');
    const {data, shouldShowNoResultsFoundMessage, shouldShowSearchInput} = useWorkspaceList({
        policies,
        currentUserLogin: email,
        searchTerm: searchText,
        additionalFilter: takesExpenses,
    });

    const choose = (policyID: string) => {
        // Checked before saving, so without a destination the default stays as it was and only a
        // log entry is made.
        if (!params.navigateTo) {
            Log.hmmm(`[SetDefaultWorkspacePage] navigateTo is undefined. Cannot navigate after setting default workspace to ${policyID}`);
            return;
        }
        saveNameValuePair(LODEXKEYS.NVP_ACTIVE_POLICY_ID, policyID, defaultPolicyID);
        // Looks the workspace up by its ID at this moment; one that is not found counts as having
        // categories off, through ?., and leads back.
        if (getPolicy(policyID)?.areCategoriesEnabled) {
            Navigation.navigate(params.navigateTo);
        } else {
            Navigation.goBack();
        }
    };

    // While the app loads online, the list stays empty and the placeholder shows, so nothing can
    // be picked before the load ends. Offline the page does not wait for it: with isLoadingApp and
    // isOffline both true, data is passed on, and the placeholder depends on status alone.
    return (
        <ScreenWrapper testID="SetDefaultWorkspacePage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('workspace.common.setAsDefault')} />
            <SelectionList
                data={isLoadingApp && !isOffline ? [] : data}
                ListItem={SingleSelectListItem}
                showLoadingPlaceholder={status === 'loading' || (!!isLoadingApp && !isOffline)}
                shouldShowTextInput={shouldShowSearchInput}
                searchInputOptions={{
                    label: translate('common.search'),
                    value: searchText,
                    onChangeText: setSearchText,
                    headerMessage: shouldShowNoResultsFoundMessage ? translate('common.noResultsFound') : '',
                }}
                shouldSingleExecuteRowSelect
                onSelectRow={({policyID}) => choose(policyID)}
            />
        </ScreenWrapper>
    );
}
