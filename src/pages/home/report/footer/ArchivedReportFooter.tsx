/*
 * Picks the sentence that explains a closed chat and puts it in the banner. The last closing
 * action of the report yields a reason, and the reason selects either a plain phrase or one with
 * names set into HTML. Names pass through one helper that makes them strong before a phrase
 * receives them. Without a closing action or a reason the default phrase is shown.
 */
import {useLodex} from '@src/hooks/useLodex';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {markup} from '@src/languages/Markup';
import {getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID, getDisplayNameForParticipant, getPolicyName} from '@src/libs/reports/ReportUtils';
import {getLastClosedReportAction} from '@src/libs/store/selectors/reports';
import type {Report} from '@src/types/lodex/reports/Report';
import {FooterBanner} from './FooterBanner';

const {ARCHIVE_REASON, ACTIONS} = CONST.REPORT;

/**
 * A name that is undefined becomes empty text, so that the word "undefined" does not get into a
 * sentence.
 */
const strong = (name: string | undefined) => markup`<strong>${name ?? ''}</strong>`;

/** Says why a chat is no longer in use. */
export function ArchivedReportFooter({report}: {report: Report}) {
    const {translate, translateHTML} = useLocalize();
    const consult = useRule();
    const [closedAction] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${report.reportID}`, {selector: getLastClosedReportAction});
    const [personalDetailsData] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const message = isActionOfType(closedAction, ACTIONS.TYPE.CLOSED) ? getOriginalMessage(closedAction) : undefined;
    const reason = message?.reason ?? ARCHIVE_REASON.DEFAULT;
    // These two phrases take no names and need no HTML. Returning here also keeps them away from
    // the table below, which has no entries for them.
    if (reason === ARCHIVE_REASON.DEFAULT || reason === ARCHIVE_REASON.BOOKING_END_DATE_HAS_PASSED) {
        return (
            <FooterBanner>
                <Text>{translate(`reportArchiveReasons.${reason}`)}</Text>
            </FooterBanner>
        );
    }

    const nameOf = (accountID: number | null | undefined) =>
        strong(consult(() => getDisplayNameForParticipant({accountID: accountID ?? CONST.DEFAULT_NUMBER_ID, personalDetailsData})));
    const displayName = nameOf(closedAction?.actorAccountID);
    const policyName = strong(consult(() => getPolicyName({report})));
    // Functions, so that only the phrase of the actual reason is built. The entry is called as
    // soon as it is looked up, so a new reason needs an entry here or a return above.
    const html = {
        [ARCHIVE_REASON.ACCOUNT_CLOSED]: () => translateHTML('reportArchiveReasons.accountClosed', {displayName}),
        [ARCHIVE_REASON.ACCOUNT_MERGED]: () =>
            translateHTML('reportArchiveReasons.accountMerged', {
                displayName: nameOf(message?.newAccountID),
                oldDisplayName: nameOf(message?.oldAccountID),
            }),
        [ARCHIVE_REASON.REMOVED_FROM_POLICY]: () => {
            // A missing or 0 actor is ruled out first and cannot count as the user. With actor 5
            // and session account 5 this is true.
            const shouldUseYou = !!closedAction?.actorAccountID && closedAction.actorAccountID === consult(getCurrentUserAccountID);
            return translateHTML('reportArchiveReasons.removedFromPolicy', {displayName, policyName, shouldUseYou});
        },
        [ARCHIVE_REASON.POLICY_DELETED]: () => translateHTML('reportArchiveReasons.policyDeleted', {policyName}),
        [ARCHIVE_REASON.INVOICE_RECEIVER_POLICY_DELETED]: () =>
            translateHTML('reportArchiveReasons.invoiceReceiverPolicyDeleted', {policyName: strong(message?.receiverPolicyName)}),
    }[reason]();
    return (
        <FooterBanner>
            <RenderHTML html={html} />
        </FooterBanner>
    );
}
