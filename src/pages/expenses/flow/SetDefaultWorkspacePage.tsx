/*
 * Stores the chosen workspace as the user's default and then leaves, either to the address given
 * in navigateTo or back to where the user came from. The list offers paid group workspaces only
 * and marks the present default.
 */
import {StepScreenWrapper} from '@src/components/expenses/steps';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {saveNameValuePair} from '@src/libs/actions/people/saveNameValuePair';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {WorkspaceChoiceList} from './WorkspaceChoiceList';

/** Somebody with several workspaces says whose categories and reports are theirs by default, and goes on. */
export default function SetDefaultWorkspacePage({route}: PageProps) {
    const {translate} = useLocalize();
    const [activePolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    const navigateTo = route.params?.navigateTo;
    const choose = ({id}: Policy) => {
        // The former default goes along as the third argument. Saving comes before navigating, so
        // the choice is already on its way when the next page opens.
        saveNameValuePair(LODEXKEYS.NVP_ACTIVE_POLICY_ID, id, activePolicyID ?? '');
        if (navigateTo) {
            // This page was a detour on the way to navigateTo, so the target is asked to replace
            // it.
            Navigation.navigate(navigateTo, {forceReplace: true});
        } else {
            Navigation.goBack();
        }
    };
    return (
        <StepScreenWrapper testID="SetDefaultWorkspacePage" headerTitle={translate('workspace.common.setAsDefault')} shouldShowWrapper>
            <WorkspaceChoiceList isOffered={isPaidGroupPolicy} selectedPolicyID={activePolicyID} onSelect={choose} />
        </StepScreenWrapper>
    );
}
