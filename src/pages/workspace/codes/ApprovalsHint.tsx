/*
 * Renders a translated hint with a link to the page where workspace features are switched on, or
 * nothing at all once the workspace has approvals.
 */
import {MarkdownMessage} from '@src/components/reports/MarkdownMessage';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getLinkTo} from '../entries/getLinkTo';
import {hasApprovals} from '../entries/hasApprovals';

/** Says how to get approvers for categories and tags, in a workspace where nobody approves. */
export function ApprovalsHint({policy}: {policy: Policy | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The link is put into the translated text as a parameter, so each language can place it where
    // its sentence needs it. The optional chaining covers a policy that is still undefined.
    const moreFeaturesLink = getLinkTo(ROUTES.WORKSPACE_MORE_FEATURES.getRoute(policy?.id ?? ''));
    return (
        !hasApprovals(policy) && (
            <MarkdownMessage
                text={translate('workspace.rules.categoryRules.enableWorkflows', {moreFeaturesLink})}
                style={[styles.textLabelSupporting, styles.ph5, styles.pb3]}
            />
        )
    );
}
