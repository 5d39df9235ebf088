/*
 * Lets the user pick a workspace and makes a report in it, after a confirmation where the hook
 * asks for one. Picking only sets state; the hook then receives the workspace on the next render,
 * and an effect starts the creation.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StepScreenWrapper} from '@src/components/expenses/steps';
import {useConditionalCreateEmptyReportConfirmation} from '@src/components/expenses/useCreateEmptyReportConfirmation';
import {useLocalize} from '@src/hooks/useLocalize';
import {createAndOpenReport} from '@src/libs/actions/expenses/flow';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {WorkspaceChoiceList} from './WorkspaceChoiceList';

/** Asks in which workspace a new report is made, where none is the obvious one. */
export default function NewReportWorkspacePage() {
    const {translate} = useLocalize();
    // The workspace sits in a fresh object for each pick, so that choosing the same one again, say
    // after a cancelled confirmation, still changes the state and runs the effect.
    const [chosen, setChosen] = useState<{policy: Policy}>();
    const {handleCreateReport, CreateReportConfirmationModal} = useConditionalCreateEmptyReportConfirmation({
        policyID: chosen?.policy.id,
        policyName: chosen?.policy.name,
        onCreateReport: () => createAndOpenReport(chosen?.policy.id),
    });
    // Gives the effect the handler of the latest render, which knows the chosen workspace, without
    // making that handler a dependency that would start it again.
    const create = useEffectEvent(handleCreateReport);
    useEffect(() => {
        if (chosen) {
            create();
        }
    }, [chosen]);
    return (
        <StepScreenWrapper testID="NewReportWorkspacePage" headerTitle={translate('report.newReport.createReport')} shouldShowWrapper>
            <WorkspaceChoiceList
                isOffered={(policy) => isPaidGroupPolicy(policy) && !!policy.isPolicyExpenseChatEnabled}
                onSelect={(policy) => setChosen({policy})}
            />
            {CreateReportConfirmationModal}
        </StepScreenWrapper>
    );
}
