/*
 * Turns a fixed table of limit types into a choice list and reports the pick through onSelect. It
 * keeps no selection of its own: the caller passes the value and decides what a pick does. The
 * workspace's approval mode decides whether one of the choices is disabled and a note appears
 * above the list.
 */
import {MarkedText} from '@src/components/controls/MarkedText';
import {View} from '@src/components/controls/View';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import type {CardLimitType} from '@src/types/lodex/cards/Card';

const {SMART, MONTHLY, FIXED} = CONST.TALLIVO_CARD.LIMIT_TYPES;

/**
 * Each type is paired with the stem of its translation keys: 'monthly' gives both the title and,
 * as 'monthlyDescription', the text below it. The order here is the order on screen.
 */
const TYPES = [
    [SMART, 'pacewiseLimit'],
    [MONTHLY, 'monthly'],
    [FIXED, 'fixedAmount'],
] as const;

interface LimitTypeListProps {
    value: CardLimitType | undefined;
    onSelect: (limitType: CardLimitType) => void;
}

/** The three types of limit. The one that renews with approvals can't be had in a workspace without them. */
export function LimitTypeList({value, onSelect}: LimitTypeListProps) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {policy} = useWorkspace();
    // A policy that isn't loaded or has no approval mode counts as one without approvals, just as
    // OPTIONAL does.
    const hasApprovals = !!policy?.approvalMode && policy.approvalMode !== CONST.POLICY.APPROVAL_MODE.OPTIONAL;
    const choices = TYPES.map(([type, name]) => ({
        value: type,
        text: translate(`workspace.card.issueNewCard.${name}`),
        alternateText: translate(`workspace.card.issueNewCard.${name}Description`),
        isDisabled: type === SMART && !hasApprovals,
    }));
    return (
        <>
            {!hasApprovals && (
                <View style={[styles.ph5, styles.pb3]}>
                    <MarkedText
                        style={styles.textLabelSupporting}
                        html={translateHTML('workspace.card.issueNewCard.disabledApprovalForSmartLimitError')}
                    />
                </View>
            )}
            <ChoiceList choices={choices} value={value} onSelect={onSelect} />
        </>
    );
}
