/*
 * Builds the switches for self-approval, automatic approval and automatic payment, with the limits
 * that belong to them. Each switch reads its state from the policy and sends changes through the
 * restriction check. Where the workspace has no approvals or no payments, a lock is spread over
 * the finished setting and replaces its state and explanation. The list of settings is then handed
 * over for display.
 */
import {SettingsList} from '@src/components/lists/SettingsList';
import type {Settings} from '@src/components/lists/SettingsList';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import {MarkdownMessage} from '@src/components/reports/MarkdownMessage';
import {Section} from '@src/components/screen/Section';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {enableAutoApprovalOptions, enablePolicyAutoReimbursementLimit, setPolicyPreventSelfApproval} from '@src/libs/actions/workspaces';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {hasApprovals} from '../entries/hasApprovals';
import {useFieldMarks} from '../entries/useFieldMarks';
import {REPORT_RULES} from './texts';
import {useRules} from './useRules';

/** What happens to reports by itself. A rule is locked while the workspace lacks the step that it is about. */
export function ExpenseReportRulesSection() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, moreFeaturesLink} = useRules();
    const marksOf = useFieldMarks(policy);
    const unlessRestricted = useUnlessRestricted();
    // The empty object lets this run before there is a policy. The limits are then undefined and
    // the audit rate reads 0%.
    const {autoApproval, autoReimbursement, outputCurrency} = policy ?? {};
    // Payments need both parts: a reimbursement choice that is set has no effect here while
    // workflows are off.
    const hasPayments =
        !!policy?.areWorkflowsEnabled && policy.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES;

    // Makes the parts of a setting that a lock overrides. The switch shows off whatever the policy
    // stores, can't be used, and explains with a link which feature to turn on. It has to be
    // spread after the setting's own isOn and explanation, or those would win.
    const lockedBy = (step: 'approvals' | 'payments') => {
        const text = translate(`${REPORT_RULES}.unlockFeatureEnableWorkflowsSubtitle`, {
            featureName: translate(`${REPORT_RULES}.steps.${step}`),
            moreFeaturesLink,
        });
        return {isOn: false, disabled: true, explanation: <MarkdownMessage text={text} style={styles.textLabelSupporting} />};
    };
    // The first two rules share this lock, as both depend on approvals. Spreading undefined
    // changes nothing, so an unlocked rule keeps its own values.
    const approvalLock = hasApprovals(policy) ? undefined : lockedBy('approvals');
    // The audit rate is stored as a fraction and shown as a whole percentage. Rounding also hides
    // floating-point remainders: 0.07 * 100 gives 7.000000000000001, which is shown as 7%. The
    // limits inside a rule take their pending action from the nested object, so each shows its own
    // change, while the switch above is marked for its own key and for the whole object.
    const settings: Settings = [
        {
            label: translate(`${REPORT_RULES}.preventSelfApprovalsTitle`),
            explanation: translate(`${REPORT_RULES}.preventSelfApprovalsSubtitle`),
            isOn: !!policy?.preventSelfApproval,
            // unlessRestricted returns a function, so the trailing call is what runs it. Without
            // it the switch would do nothing.
            onToggle: (isOn: boolean) => unlessRestricted(() => setPolicyPreventSelfApproval(policyID, isOn))(),
            ...marksOf('preventSelfApproval'),
            ...approvalLock,
        },
        {
            label: translate(`${REPORT_RULES}.autoApproveCompliantReportsTitle`),
            explanation: translate(`${REPORT_RULES}.autoApproveCompliantReportsSubtitle`),
            isOn: !!policy?.shouldShowAutoApprovalOptions,
            // This turns the options on or off as a group. The limit and the audit rate below have
            // their own pages.
            onToggle: (isOn: boolean) => unlessRestricted(() => enableAutoApprovalOptions(policyID, isOn))(),
            ...marksOf('shouldShowAutoApprovalOptions', 'autoApproval'),
            ...approvalLock,
            settings: [
                {
                    label: translate(`${REPORT_RULES}.autoApproveReportsUnderTitle`),
                    value: consult(() => convertToDisplayString(autoApproval?.limit, outputCurrency)),
                    route: ROUTES.RULES_AUTO_APPROVE_REPORTS_UNDER.getRoute(policyID),
                    pendingAction: autoApproval?.pendingFields?.limit,
                },
                {
                    label: translate(`${REPORT_RULES}.randomReportAuditTitle`),
                    value: `${Math.round((autoApproval?.auditRate ?? 0) * 100)}%`,
                    route: ROUTES.RULES_RANDOM_REPORT_AUDIT.getRoute(policyID),
                    pendingAction: autoApproval?.pendingFields?.auditRate,
                },
            ],
        },
        {
            label: translate(`${REPORT_RULES}.autoPayApprovedReportsTitle`),
            explanation: translate(`${REPORT_RULES}.autoPayApprovedReportsSubtitle`),
            isOn: !!policy?.shouldShowAutoReimbursementLimitOption,
            // The payment lock is worked out in place, as no other rule here needs it. When
            // payments exist, the spread is of false and adds nothing.
            onToggle: (isOn: boolean) => unlessRestricted(() => enablePolicyAutoReimbursementLimit(policyID, isOn))(),
            ...marksOf('shouldShowAutoReimbursementLimitOption', 'autoReimbursement'),
            ...(!hasPayments && lockedBy('payments')),
            settings: [
                {
                    label: translate(`${REPORT_RULES}.autoPayReportsUnderTitle`),
                    value: consult(() => convertToDisplayString(autoReimbursement?.limit, outputCurrency)),
                    route: ROUTES.RULES_AUTO_PAY_REPORTS_UNDER.getRoute(policyID),
                    pendingAction: autoReimbursement?.pendingFields?.limit,
                },
            ],
        },
    ];
    // The explanations and locks are already part of the settings, so the list needs nothing else
    // from this section.
    return (
        <Section title={translate(`${REPORT_RULES}.title`)} subtitle={translate(`${REPORT_RULES}.subtitle`)} hasLine>
            <SettingsList settings={settings} />
        </Section>
    );
}
