import {useEffect} from 'react';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Avatar} from '@src/components/media/Avatar';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {setOnboardingPolicyID, setOnboardingPurpose} from '@src/libs/actions/onboarding';
import {askToJoinPolicy, joinAccessiblePolicy, getAccessiblePolicies} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {Growl} from '@src/libs/platform/Growl';
import {variables} from '@src/styles';
import {OnboardingStep} from './parts/OnboardingStep';
import {useMoveOn} from './parts/useMoveOn';
import {useOnboarding} from './parts/useOnboarding';
import type {JoinablePolicy} from '@src/types/lodex/workspaces/PolicyJoinMember';

const {EMPLOYER, SUBMIT} = CONST.ONBOARDING_CHOICES;

/** The workspaces of the user's company. Who joins one has come to get paid back, and is asked nothing more than their name. */
export default function OnboardingWorkspaces() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {person, isColleague, teamRoute, finish} = useOnboarding();
    const [joinable] = useLodex(LODEXKEYS.JOINABLE_POLICIES);
    const [request] = useLodex(LODEXKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES);
    const workspaces = Object.values(joinable ?? {});
    const rest = teamRoute ?? ROUTES.ONBOARDING_PURPOSE.route;

    useEffect(() => getAccessiblePolicies(), []);
    useMoveOn(joinable && workspaces.length === 0 && request?.loading === false ? rest : undefined);

    const join = ({policyID, policyName, automaticJoiningEnabled}: JoinablePolicy) => {
        if (automaticJoiningEnabled) {
            joinAccessiblePolicy(policyID);
        } else {
            askToJoinPolicy(policyID);
            Growl.success(translate('onboarding.joinRequestSent', {workspaceName: policyName}));
        }
        if (person.firstName) {
            finish({engagementChoice: SUBMIT, onboardingPolicyID: policyID});
            return;
        }
        void setOnboardingPolicyID(policyID);
        setOnboardingPurpose(EMPLOYER);
        Navigation.navigate(ROUTES.ONBOARDING_PERSONAL_DETAILS.getRoute(), {forceReplace: true});
    };

    return (
        <OnboardingStep
            progress={20}
            title={translate('onboarding.joinAWorkspace')}
            subtitle={translate('onboarding.listOfWorkspaces')}
            error={!joinable && request?.loading === false ? 'common.genericErrorMessage' : undefined}
            onBack={isColleague ? () => Navigation.goBack(ROUTES.ONBOARDING_PERSONAL_DETAILS.route) : undefined}
            onSkip={() => Navigation.navigate(rest)}
        >
            {workspaces.map((workspace) => {
                const {policyID, policyName, policyOwner, employeeCount, automaticJoiningEnabled} = workspace;
                return (
                    <View
                        key={policyID}
                        role="group"
                        accessibilityLabel={policyName}
                        style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, {height: variables.optionRowHeight}]}
                    >
                        <Avatar type={CONST.ICON_TYPE_WORKSPACE} avatarID={policyID} name={policyName} />
                        <View style={[styles.flex1, {minWidth: 0}]}>
                            <Text numberOfLines={1} style={styles.textStrong}>
                                {policyName}
                            </Text>
                            <Text numberOfLines={1} style={styles.textLabelSupporting}>
                                {translate('onboarding.workspaceMemberList', {employeeCount, policyOwner: formatPhoneNumber(policyOwner)})}
                            </Text>
                        </View>
                        <Button
                            success={automaticJoiningEnabled}
                            text={translate(
                                automaticJoiningEnabled ? 'workspace.workspaceList.joinNow' : 'workspace.workspaceList.askToJoin',
                            )}
                            onPress={() => join(workspace)}
                        />
                    </View>
                );
            })}
        </OnboardingStep>
    );
}
