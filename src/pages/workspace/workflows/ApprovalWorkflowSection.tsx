/*
 * Draws a workflow as one pressable card that reads from the submitters through each approver in
 * turn. Wide layouts set these side by side and wrap them, while narrow ones leave out the row
 * styles and the fixed widths. The place labels and the submitters' text come from the same
 * wording helpers as in the editor, so the two describe a workflow alike. The default workflow
 * gets an extra line with a tip.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Avatar} from '@src/components/media/Avatar';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import type {Workflow} from '@src/libs/workspaces/WorkflowUtils';
import {variables} from '@src/styles';
import {describePlace, describeSubmitters} from './wording';

/**
 * Applied in wide layouts only, where a fixed width makes the first approvers of cards below one
 * another start at the same point.
 */
const SUBMITTERS_WIDTH = 232;
/**
 * A minimum, not a fixed width: a long name may widen its block up to the full line. The
 * submitters and two approvers need at least 232 + 212 + 212 = 656, plus the gaps, to share a
 * line; with less room the last approver wraps.
 */
const APPROVER_WIDTH = 212;

/** One approval workflow as a card: who submits, then the approvers in their order. */
export function ApprovalWorkflowSection({workflow, onPress}: {workflow: Workflow; onPress: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const words = useLocalize();
    const consult = useRule();
    const {translate} = words;
    const {shouldUseNarrowLayout: isNarrow} = useResponsiveLayout();
    // The array order is the order of approval shown on the card. An approver's index gives the
    // place label, and that label is also the React key, so describePlace has to word each place
    // of a workflow differently. Keying by place also lets the same email stand at two places
    // without a clash.
    const {approvers, isDefault} = workflow;
    // Shared by the arrows, the chevron and the info icon, so that they keep one size and colour.
    const small = {width: variables.iconSizeSmall, height: variables.iconSizeSmall, fill: theme.icon};
    // The common base of the card's main line, each approver's block and the tip line; a change
    // here moves all three.
    const line = [styles.flexRow, styles.alignItemsCenter, styles.gap3];

    // The arrow before an approver points right in a wide layout and is turned by 90 degrees to
    // point down in a narrow one. Approvers A and B thus read as submitters, arrow, A, arrow, B.
    // If no personal details are found for an email, the avatar merely gets no account ID; its
    // picture and name still come from the workflow itself.
    return (
        <BasePressable
            className="focus-inside"
            role="button"
            style={[styles.ph4, styles.border, {backgroundColor: theme.cardBG, borderRadius: variables.componentBorderRadiusCard}]}
            hoverStyle={styles.hoveredComponentBG}
            pressStyle={{backgroundColor: theme.border}}
            onPress={onPress}
        >
            <View style={[line, styles.pv3]}>
                <View
                    style={[
                        styles.flex1,
                        styles.mnw0,
                        styles.gap3,
                        !isNarrow && [styles.flexRow, styles.flexWrap, styles.alignItemsCenter],
                    ]}
                >
                    <View style={!isNarrow && {width: SUBMITTERS_WIDTH}}>
                        <Text style={styles.textLabelSupporting}>{translate('workflowsExpensesFromPage.title')}</Text>
                        <Text numberOfLines={2} style={styles.textStrong}>
                            {describeSubmitters(translate, workflow)}
                        </Text>
                    </View>
                    {approvers.map(({email, displayName, avatar}, index) => (
                        <View
                            key={consult(() => describePlace(words, index, approvers.length))}
                            style={[line, !isNarrow && {minWidth: APPROVER_WIDTH, maxWidth: '100%'}]}
                        >
                            <View style={isNarrow ? {transform: 'rotate(90deg)'} : styles.mr2}>
                                <Icon src={icons['arrow-right']} {...small} />
                            </View>
                            <Avatar
                                source={avatar}
                                avatarID={consult(() => personalDetailsForLogin(email))?.accountID}
                                name={displayName}
                                size={CONST.AVATAR_SIZE.SMALL_NORMAL}
                            />
                            <View style={[styles.flex1, styles.mnw0]}>
                                <Text style={styles.textLabelSupporting}>
                                    {consult(() => describePlace(words, index, approvers.length))}
                                </Text>
                                <Text numberOfLines={1}>{displayName}</Text>
                            </View>
                        </View>
                    ))}
                </View>
                <Icon src={icons['chevron-right']} {...small} />
            </View>
            {isDefault && (
                <View style={[line, styles.gap2, styles.pv2, styles.borderTop]}>
                    <Icon src={icons.info} {...small} />
                    <Text style={[styles.textLabelSupporting, styles.flex1]}>{translate('workflowsPage.addApprovalTip')}</Text>
                </View>
            )}
        </BasePressable>
    );
}
