import {escapeText} from '@commonkit/escapeText';
import {useLodex} from '@src/hooks/useLodex';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID, getDisplayNameForParticipant, getPolicyName} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/Report';
import type {ReportActions} from '@src/types/lodex/ReportAction';
import {FooterBanner} from './FooterBanner';

const {ARCHIVE_REASON, ACTIONS} = CONST.REPORT;

/** A character that no text has. */
const MARK = '\uE000';
const MARKED = new RegExp(`${MARK}(\\d+)${MARK}`, 'g');

const findClosedAction = (actions?: ReportActions) =>
    Object.values(actions ?? {}).findLast((action) => isActionOfType(action, ACTIONS.TYPE.CLOSED));

/** Says why a chat is no longer in use. */
export function ArchivedReportFooter({report}: {report: Report}) {
    const {translate} = useLocalize();
    const [closedAction] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${report.reportID}`, {selector: findClosedAction});
    const [personalDetailsData] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const message = isActionOfType(closedAction, ACTIONS.TYPE.CLOSED) ? getOriginalMessage(closedAction) : undefined;
    const reason = message?.reason ?? ARCHIVE_REASON.DEFAULT;
    if (reason === ARCHIVE_REASON.DEFAULT || reason === ARCHIVE_REASON.BOOKING_END_DATE_HAS_PASSED) {
        return (
            <FooterBanner>
                <Text>{translate(`reportArchiveReasons.${reason}`)}</Text>
            </FooterBanner>
        );
    }

    // The names get their markup once the sentence stands: some of these texts escape what goes into them, others don't
    const names: string[] = [];
    const strong = (name: string | undefined) => `${MARK}${names.push(name ?? '') - 1}${MARK}`;
    const nameOf = (accountID: number | null | undefined) =>
        strong(getDisplayNameForParticipant({accountID: accountID ?? CONST.DEFAULT_NUMBER_ID, personalDetailsData}));
    const displayName = nameOf(closedAction?.actorAccountID);
    const policyName = strong(getPolicyName({report}));
    const sentence = {
        [ARCHIVE_REASON.ACCOUNT_CLOSED]: () => translate('reportArchiveReasons.accountClosed', {displayName}),
        [ARCHIVE_REASON.ACCOUNT_MERGED]: () =>
            translate('reportArchiveReasons.accountMerged', {
                displayName: nameOf(message?.newAccountID),
                oldDisplayName: nameOf(message?.oldAccountID),
            }),
        [ARCHIVE_REASON.REMOVED_FROM_POLICY]: () => {
            const shouldUseYou = !!closedAction?.actorAccountID && closedAction.actorAccountID === getCurrentUserAccountID();
            return translate('reportArchiveReasons.removedFromPolicy', {displayName, policyName, shouldUseYou});
        },
        [ARCHIVE_REASON.POLICY_DELETED]: () => translate('reportArchiveReasons.policyDeleted', {policyName}),
        [ARCHIVE_REASON.INVOICE_RECEIVER_POLICY_DELETED]: () =>
            translate('reportArchiveReasons.invoiceReceiverPolicyDeleted', {policyName: strong(message?.receiverPolicyName)}),
    }[reason]();
    const html = sentence.replace(MARKED, (_mark, index: string) => `<strong>${escapeText(names[Number(index)] ?? '')}</strong>`);
    return (
        <FooterBanner>
            <RenderHTML html={html} />
        </FooterBanner>
    );
}
