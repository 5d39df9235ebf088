/*
 * Shows whom the expense goes to and, for an invoice, which workspace sends it. The recipient is
 * the first participant who is not the sender; a workspace chat takes its name and picture from
 * the policy, while others take theirs from an option built out of personal details or the report.
 * One condition decides for both rows whether they can be pressed, and each marks itself when the
 * fault is its own.
 */
import type {ListItemIcon} from '@src/components/lists/SelectionList/types';
import {SettingRow} from '@src/components/lists/SettingRow';
import {Avatar} from '@src/components/media/Avatar';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import {getParticipantsOption, getReportOption} from '@src/libs/reports/OptionListUtils';
import {getWorkspaceIcon} from '@src/libs/reports/ReportUtils';
import {getStepOpener} from './getStepOpener';
import {markIf} from './markIf';
import type {RowsProps} from './MoneyRequestConfirmationListFooter';

function Picture({icon}: {icon: ListItemIcon | undefined}) {
    // Without an icon this returns false, so the row simply has no picture.
    return !!icon && <Avatar source={icon.source} type={icon.type} name={icon.name} avatarID={icon.id} />;
}

/** Whom the expense is for and, on an invoice, who sends it. Both are settled where the flow began in a chat. */
export function Recipient({step, fault, faultyRow}: RowsProps) {
    const {expense, params, policy} = step;
    const {translate} = useLocalize();
    const consult = useRule();
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // Participants may include the sender, who must not be shown as the recipient.
    const participant = expense.participants?.find(({isSender}) => !isSender);
    // With no recipient the rows always open, or the expense could never get one. Otherwise it
    // must have been started globally or have a recipient that was not assigned automatically, and
    // neither per diem nor test drive expenses can change theirs.
    const isOpen =
        !participant ||
        ((!!expense.isFromGlobalCreate || !expense.participantsAutoAssigned) &&
            !isPerDiemRequest(expense) &&
            !expense.receipt?.isTestDriveReceipt);
    // The opener works from a copy of the step whose expense carries the transaction id of the
    // route, so the addresses of both rows name that id even where the expense shown has another.
    const {open} = getStepOpener({...step, expense: {...expense, transactionID: params.transactionID}});
    const workspaceIcon = policy && consult(() => getWorkspaceIcon({reportID: '', policyID: policy.id}, policy));
    // A participant with an account is looked up as a person; one without, or with account 0, is
    // treated as a report. With no participant the option is undefined and the row says that it is
    // required.
    const option = consult(
        () => participant && (participant.accountID ? getParticipantsOption(participant, personalDetails) : getReportOption(participant)),
    );
    const isWorkspace = participant?.isPolicyExpenseChat;
    return (
        <>
            <SettingRow
                label={translate('common.to')}
                value={isWorkspace ? policy?.name : option?.text}
                // An invoice room shows its sender first
                leftComponent={<Picture icon={isWorkspace ? workspaceIcon : option?.icons?.at(-1)} />}
                rightLabel={participant ? undefined : translate('common.required')}
                {...markIf(fault === 'iou.error.noParticipantSelected', faultyRow)}
                onPress={isOpen ? open(ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS) : undefined}
            />
            {params.iouType === CONST.IOU.TYPE.INVOICE && (
                <SettingRow
                    label={translate('workspace.invoices.sendFrom')}
                    value={policy?.name}
                    leftComponent={<Picture icon={workspaceIcon} />}
                    rightLabel={policy ? undefined : translate('common.required')}
                    {...markIf(fault === 'common.error.fieldRequired', faultyRow)}
                    onPress={isOpen ? open(ROUTES.MONEY_REQUEST_STEP_SEND_FROM) : undefined}
                />
            )}
        </>
    );
}
