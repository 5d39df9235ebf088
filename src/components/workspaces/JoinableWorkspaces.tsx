/*
 * Renders one row per joinable workspace, with its avatar, name, member line and a button. The
 * flag automaticJoiningEnabled decides both the button's label and what a press does, so the two
 * agree: when set, the press joins directly, otherwise it sends a request and shows a success
 * notice. Either way the press ends in onJoin, through which the parent learns of it. The
 * component keeps no state of its own.
 */
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Avatar} from '@src/components/media/Avatar';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {askToJoinPolicy, joinAccessiblePolicy} from '@src/libs/actions/workspaces';
import {Growl} from '@src/libs/platform/Growl';
import {variables} from '@src/styles';
import type {JoinablePolicy} from '@src/types/lodex/workspaces/PolicyJoinMember';

interface JoinableWorkspacesProps {
    workspaces: readonly JoinablePolicy[];
    /**
     * Called after a direct join and after a mere request alike, so a call is no proof of
     * membership.
     */
    onJoin?: (policyID: string) => void;
}

/** Workspaces of the user's company, each with the way into it: at once, or when an admin agrees. */
export function JoinableWorkspaces({workspaces, onJoin}: JoinableWorkspacesProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const join = ({policyID, policyName, automaticJoiningEnabled}: JoinablePolicy) => {
        if (automaticJoiningEnabled) {
            joinAccessiblePolicy(policyID);
        } else {
            askToJoinPolicy(policyID);
            // Shown as soon as the request is handed over, without waiting for an outcome. A
            // direct join shows no notice here.
            Growl.success(translate('onboarding.joinRequestSent', {workspaceName: policyName}));
        }
        onJoin?.(policyID);
    };
    // The rows come back as a bare array, so the parent lays them out, and an empty list renders
    // nothing. Policy IDs serve as React keys and must be unique within the list.
    return workspaces.map((workspace) => {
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
                    text={translate(automaticJoiningEnabled ? 'workspace.workspaceList.joinNow' : 'workspace.workspaceList.askToJoin')}
                    onPress={() => join(workspace)}
                />
            </View>
        );
    });
}
