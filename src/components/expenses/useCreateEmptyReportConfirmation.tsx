/*
 * Decides at the press of a create button whether to make a report at once or to ask first because
 * an empty one exists. The inner hook owns the dialog, its visibility and the workspace name it
 * shows; the exported hook adds the check and passes the creation on as the dialog's confirm
 * action. A caller has to render the returned modal as well as use the handler, or the question
 * opens with nothing on screen.
 */
import {useState} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getAllReports, getCurrentUserAccountID, hasEmptyReportsForPolicy} from '@src/libs/reports/ReportUtils';

interface ConfirmationOptions {
    policyName?: string;
    onConfirm: () => void;
    onCancel?: () => void;
}

/** Asks before a report is made beside one that is still empty. */
function useCreateEmptyReportConfirmation({policyName, onConfirm, onCancel}: ConfirmationOptions) {
    const {translate, wordSpace, fullStop} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    // Filled when the dialog opens, so the prompt keeps its name even if the policyName prop
    // changes while it is shown.
    const [workspaceName, setWorkspaceName] = useState('');
    // Shared by all ways out of the dialog. The callback runs before the dialog hides, and a
    // missing onCancel is simply skipped.
    const answer = (then: (() => void) | undefined) => {
        then?.();
        setIsVisible(false);
    };
    // Following the link counts as a cancel: onCancel runs and the dialog is hidden before the
    // move to the list of reports.
    const showReports = () => {
        answer(onCancel);
        Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: `type:${CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT}`}));
    };
    return {
        openCreateReportConfirmation: () => {
            // The || also catches an empty result, so a name of only spaces is trimmed to nothing
            // and gives way to the generic wording, as undefined does.
            setWorkspaceName(policyName?.trim() || translate('report.newReport.genericWorkspaceName'));
            setIsVisible(true);
        },
        CreateReportConfirmationModal: (
            <ConfirmModal
                isVisible={isVisible}
                title={`${translate('report.newReport.emptyReportConfirmationTitle')} `}
                prompt={
                    <Text>
                        {translate('report.newReport.emptyReportConfirmationPrompt', {workspaceName})}
                        {wordSpace}
                        <TextLink onPress={showReports}>{translate('report.newReport.emptyReportConfirmationPromptLink')}</TextLink>
                        {fullStop}
                    </Text>
                }
                confirmText={translate('report.newReport.createReport')}
                cancelText={translate('common.cancel')}
                onConfirm={() => answer(onConfirm)}
                onCancel={() => answer(onCancel)}
            />
        ),
    };
}

/**
 * onConfirm is left out because the hook fills it with onCreateReport, so creation after the
 * question and creation without it run the same function.
 */
interface ConditionalOptions extends Omit<ConfirmationOptions, 'onConfirm'> {
    policyID: string | undefined;
    onCreateReport: () => void;
    shouldBypassConfirmation?: boolean;
}

/** Makes a report at once, unless the user has an empty one in that workspace. */
export function useConditionalCreateEmptyReportConfirmation({
    policyID,
    onCreateReport,
    shouldBypassConfirmation = false,
    ...options
}: ConditionalOptions) {
    const {openCreateReportConfirmation, CreateReportConfirmationModal} = useCreateEmptyReportConfirmation({
        ...options,
        onConfirm: onCreateReport,
    });
    // Looked up at the press: the create button is always there, and must not wake with every report.
    const hasEmptyReport = () => hasEmptyReportsForPolicy(getAllReports(), policyID, getCurrentUserAccountID());
    return {
        CreateReportConfirmationModal,
        // With the bypass set, the && stops before the reports are looked up and the report is
        // made directly. Otherwise an empty report in the workspace opens the dialog, and
        // onCreateReport waits for the confirmation.
        handleCreateReport: () => (!shouldBypassConfirmation && hasEmptyReport() ? openCreateReportConfirmation() : onCreateReport()),
    };
}
