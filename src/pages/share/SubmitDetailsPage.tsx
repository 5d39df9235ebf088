/*
 * Turns the shared item into a draft expense as soon as it is mounted, showing nothing but a
 * loading indicator. The file is read, the participants are worked out from the report or the
 * newcomer, the draft is filled, and the confirmation step takes this page's place. If the file or
 * the participants are lacking, the flow ends with an alert.
 */
import {useEffect, useEffectEvent} from 'react';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useSharedItem} from '@src/hooks/files/useSharedItem';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {beginScan, setMoneyRequestParticipants} from '@src/libs/actions/expenses/draft';
import {readShareFile} from '@src/libs/actions/reports/share';
import {getMoneyRequestParticipantsFromReport} from '@src/libs/expenses/flow/getMoneyRequestParticipantsFromReport';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {isSelfDM} from '@src/libs/reports/ReportUtils';
import {useShowErrorAlert} from './useShowErrorAlert';

const {ACTION, OPTIMISTIC_TRANSACTION_ID, TYPE} = CONST.IOU;

/** Makes the shared file the receipt of a new draft, and gives way to the confirmation that every expense has. */
export default function SubmitDetailsPage({route}: PageProps<{reportOrAccountID: string}>) {
    const {translate} = useLocalize();
    const showErrorAlert = useShowErrorAlert();
    const reportID = route.params.reportOrAccountID;
    const item = useSharedItem();
    const [report] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`);
    const [newcomer] = useLodex(LODEXKEYS.SHARE_UNKNOWN_USER_DETAILS);

    const begin = useEffectEvent(async () => {
        const file = item && (await readShareFile(item));
        // An existing report names its participants itself; otherwise the newcomer is the only
        // one. With neither, this is undefined and the check below stops before a draft is begun.
        const participants = report ? getMoneyRequestParticipantsFromReport(report) : newcomer && [newcomer];
        if (!file || !participants) {
            showErrorAlert(translate('share.shareToTallivo'), translate('share.nothingToShare'));
            return;
        }
        beginScan(reportID, [file]);
        // Awaited, so that the participants are set on the draft before the confirmation opens.
        await setMoneyRequestParticipants(OPTIMISTIC_TRANSACTION_ID, participants);
        // An expense in the chat with oneself has nobody to be submitted to, so it is tracked.
        const iouType = isSelfDM(report) ? TYPE.TRACK : TYPE.SUBMIT;
        // Replaces this page in the history; going back to it would otherwise begin the draft
        // anew.
        Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(ACTION.CREATE, iouType, OPTIMISTIC_TRANSACTION_ID, reportID), {
            forceReplace: true,
        });
    });
    // The empty list ties the start to mounting. A report that changes later must not begin a
    // second scan.
    useEffect(() => void begin(), []);
    return <FullScreenLoadingIndicator />;
}
