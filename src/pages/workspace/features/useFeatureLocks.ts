/*
 * Works out, for the features that something else can hold, either a function that opens an
 * explaining dialog or false. The conditions read the policy, the workspace's cards and the
 * delegate's restriction; byAccounting and byCards pick the texts, and explain turns them into the
 * function. That function asks first and moves on only when the user agrees. A feature without an
 * entry, such as invoices, has no lock here.
 */
import {use} from 'react';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import ROUTES from '@src/constants/ROUTES';
import {useWorkspaceCards, hasSmartLimit} from '@src/hooks/cards/useWorkspaceCards';
import {useLocalize} from '@src/hooks/useLocalize';
import type {PlainTranslationPath} from '@src/languages/types';
import {importsReportFields, importsTags, importsTaxes} from '@src/libs/accounting';
import {navigateToValetorChat} from '@src/libs/actions/reports/ReportChatActions/navigateToValetorChat';
import Navigation from '@src/libs/Navigation/Navigation';
import {hasAccountingConnection} from '@src/libs/workspaces/PolicyUtils';
import {getOwnReportFields} from '@src/libs/workspaces/WorkspaceReportFieldUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Feature} from './sections';

/**
 * False and a missing key mean the same to the page, so a condition can be chained with && and
 * needs no branch of its own.
 */
type Locks = Partial<Record<Feature['name'], (() => void) | false>>;

/** The switches that something else holds, each with the dialog that says why and leads to where it can be changed. */
export function useFeatureLocks(policy: Policy | undefined): Locks {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    const {hasCompanyFeeds, tallivoCards} = useWorkspaceCards(policy?.id);
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    // Has to stay below the hooks above, since React needs them called in the same order on each
    // render. The helpers that follow rely on it too, as they read policy without a check.
    if (!policy) {
        return {};
    }
    // Both decide who approves and what is paid
    const restriction = isDelegateAccessRestricted && showDelegateNoAccessModal;

    // Returns a function instead of asking at once, so the dialog opens only when the lock is
    // called upon; the texts are translated at that moment too.
    const explain = (title: PlainTranslationPath, prompt: PlainTranslationPath, way: PlainTranslationPath, goOn: () => void) => () =>
        void ask({title: translate(title), prompt: translate(prompt), confirmText: translate(way)}).then((isAgreed) => isAgreed && goOn());
    const goTo = (route: {getRoute: (policyID: string) => string}) => () => Navigation.navigate(route.getRoute(policy.id));
    // False without a connection, whatever the other condition of the feature says.
    const byAccounting = (prompt: 'featureEnabledText' | 'disconnectText') =>
        hasAccountingConnection(policy) &&
        explain(
            'workspace.moreFeatures.connectionsWarningModal.featureEnabledTitle',
            `workspace.moreFeatures.connectionsWarningModal.${prompt}`,
            'workspace.moreFeatures.connectionsWarningModal.manageSettings',
            goTo(ROUTES.POLICY_ACCOUNTING),
        );
    const byCards = (kind: 'tallivoCard' | 'companyCards') =>
        explain(
            `workspace.moreFeatures.${kind}.disableCardTitle`,
            `workspace.moreFeatures.${kind}.disableCardPrompt`,
            `workspace.moreFeatures.${kind}.disableCardButton`,
            navigateToValetorChat,
        );

    // Beside an accounting connection none can be made by hand
    const lacksReportFields = !policy.areReportFieldsEnabled && getOwnReportFields(policy).length === 0;

    // Conditions on the enabled flags lock a switch only while it is on: with two tallivo cards
    // but areTallivoCardsEnabled off, the result is false and nothing holds the switch. Categories
    // are held by any accounting connection, tags and taxes only if they are imported as well. For
    // workflows the delegate's restriction comes first, so a restricted delegate gets that modal
    // and not the one about smart limits.
    return {
        categories: byAccounting('featureEnabledText'),
        tags: importsTags(policy) && byAccounting('featureEnabledText'),
        taxes: importsTaxes(policy) && byAccounting('featureEnabledText'),
        reportFields: (importsReportFields(policy) || lacksReportFields) && byAccounting('featureEnabledText'),
        connections: !!policy.areConnectionsEnabled && byAccounting('disconnectText'),
        tallivoCard: !!policy.areTallivoCardsEnabled && tallivoCards.length > 0 && byCards('tallivoCard'),
        companyCards: !!policy.areCompanyCardsEnabled && hasCompanyFeeds && byCards('companyCards'),
        rules: restriction,
        workflows:
            restriction ||
            (!!policy.areWorkflowsEnabled &&
                tallivoCards.some(hasSmartLimit) &&
                explain(
                    'workspace.moreFeatures.workflowWarningModal.featureEnabledTitle',
                    'workspace.moreFeatures.workflowWarningModal.featureEnabledText',
                    'workspace.moreFeatures.workflowWarningModal.confirmText',
                    goTo(ROUTES.WORKSPACE_TALLIVO_CARD),
                )),
        receiptPartners:
            !!policy.receiptPartners?.enabled &&
            !!policy.receiptPartners.uber?.enabled &&
            explain(
                'workspace.moreFeatures.receiptPartnersWarningModal.featureEnabledTitle',
                'workspace.moreFeatures.receiptPartnersWarningModal.disconnectText',
                'workspace.moreFeatures.receiptPartnersWarningModal.confirmText',
                goTo(ROUTES.WORKSPACE_RECEIPT_PARTNERS),
            ),
    };
}
