/*
 * Watches one report and opens an explanatory modal when it goes from open to submitted without
 * the user's doing. A ref remembers the draft that was seen open, and the effect compares it with
 * the report's later status. The modal also waits for focus, the beta, the user's ownership and a
 * latest submission marked as harvested, and it stays away once dismissed.
 */
import {maxBy} from 'es-toolkit';
import {useEffect, useRef} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {useLodex} from '@src/hooks/useLodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportActions} from '@src/types/lodex/reports/ReportAction';
import {useRule} from '@src/hooks/useRule';

const {STATUS_NUM, ACTIONS} = CONST.REPORT;

/**
 * Judges by the latest submission alone, so an earlier automatic one doesn't count after a later
 * manual one. With no actions or no submissions `last` is undefined and the answer is false.
 */
function wasLastSubmittedByItself(actions: ReportActions | undefined): boolean {
    const submissions = Object.values(actions ?? {}).filter((action) => isActionOfType(action, ACTIONS.TYPE.SUBMITTED));
    const last = maxBy(submissions, ({created}) => Date.parse(created));
    return !!last && !!getOriginalMessage(last)?.harvesting;
}

/** Explains it when the user's draft goes to its approver by itself while they have it open. */
export function useAutoSubmitExplanation({reportID, statusNum, ownerAccountID}: Report) {
    const {isBetaEnabled} = usePermissions();
    const isFocused = useIsScreenFocused();
    const [isDismissed] = useLodex(LODEXKEYS.NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION);
    const [isByItself] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${reportID}`, {selector: wasLastSubmittedByItself});
    // The ID is kept and not a mere flag, so that a draft seen under one report can't trigger the
    // modal for another when the hook gets a new report.
    const seenDraftID = useRef<string>(undefined);
    const consult = useRule();
    const isDue =
        isFocused &&
        !!isByItself &&
        !isDismissed &&
        isBetaEnabled(CONST.BETAS.ASAP_SUBMIT) &&
        ownerAccountID === consult(getCurrentUserAccountID);
    // The new status and the action that proves the harvesting may come in different renders. The
    // ref keeps its ID until `isDue` turns true as well, and `isDue` in the dependencies makes the
    // effect look again.
    useEffect(() => {
        if (statusNum === STATUS_NUM.OPEN) {
            seenDraftID.current = reportID;
        } else if (isDue && statusNum === STATUS_NUM.SUBMITTED && seenDraftID.current === reportID) {
            // Forgetting the draft before navigating keeps a later run, such as when focus returns
            // from the modal, from opening it again. It takes another open phase to arm it.
            seenDraftID.current = undefined;
            Navigation.navigate(ROUTES.AUTO_SUBMIT_MODAL_ROOT);
        }
    }, [isDue, reportID, statusNum]);
}
