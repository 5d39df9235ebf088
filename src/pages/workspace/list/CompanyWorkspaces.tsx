import {useEffect} from 'react';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {JoinableWorkspaces} from '@src/components/workspaces/JoinableWorkspaces';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {getAccessiblePolicies} from '@src/libs/actions/workspaces';

/**
 * Whoever has passed over the workspaces of their company in the first steps can still join them here. Those asked for already, which the list
 * above has, are left out.
 */
export function CompanyWorkspaces({listedIDs}: {listedIDs: readonly string[]}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [hasColleagues = false] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => !!account?.hasAccessibleDomainPolicies});
    const [joinable] = useLodex(LODEXKEYS.JOINABLE_POLICIES);
    const workspaces = Object.values(joinable ?? {}).filter(({policyID}) => !listedIDs.includes(policyID));
    // Whoever has left a workspace, or was turned away, may ask again
    const listed = listedIDs.toSorted().join();
    useEffect(() => {
        if (hasColleagues) {
            getAccessiblePolicies();
        }
    }, [hasColleagues, listed]);
    return (
        hasColleagues &&
        workspaces.length > 0 && (
            <View style={[styles.ph5, styles.mt5]}>
                <Text role="heading" aria-level={2} style={[styles.textLabelSupporting, styles.pb1]}>
                    {translate('onboarding.joinAWorkspace')}
                </Text>
                <JoinableWorkspaces workspaces={workspaces} />
            </View>
        )
    );
}
