/*
 * Shows three sections around the invoice part of the policy: the balance, the bank accounts and
 * the company details. The details are rows that lead to their own panes for editing, and each
 * takes its pending mark and errors from the same invoice record by its field name. The bank
 * account section takes the whole policy and does its own reading of the accounts.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {SettingRow} from '@src/components/lists/SettingRow';
import {Section} from '@src/components/screen/Section';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getSettingMarks} from '@src/libs/basics/getSettingMarks';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {WorkspaceInvoiceVBASection} from './WorkspaceInvoiceVBASection';

/** What invoices have brought in, where it goes, and what they say of the company. */
export default function WorkspaceInvoicesPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy} = useWorkspace();
    // Undefined until the policy is loaded, or where it has no invoice settings; the parts that
    // read it use ?. or accept undefined, so the page can be drawn all the same.
    const invoice = policy?.invoice;
    // A missing balance is formatted as 0 in the workspace's currency. The bank account section
    // waits for the policy, since its prop must be defined, while the rows below are drawn without
    // one. Each row spreads getSettingMarks last, so a key returned there would win over the same
    // one written before it.
    return (
        <WorkspacePage
            testID="WorkspaceInvoicesPage"
            title={translate('workspace.common.invoices')}
            featureName="areInvoicesEnabled"
            shouldUseScrollView
        >
            <Section
                title={translate('workspace.invoices.invoiceBalance')}
                subtitle={translate('workspace.invoices.invoiceBalanceSubtitle')}
            >
                <View style={styles.ph5}>
                    <Text style={styles.textLabelSupporting}>{translate('walletPage.balance')}</Text>
                    <Text style={styles.textHeadlineH1}>
                        {consult(() =>
                            convertToDisplayString(invoice?.bankAccount?.stripeConnectAccountBalance ?? 0, policy?.outputCurrency),
                        )}
                    </Text>
                </View>
            </Section>
            {policy && <WorkspaceInvoiceVBASection policy={policy} />}
            <Section
                hasLine
                title={translate('workspace.invoices.invoicingDetails')}
                subtitle={translate('workspace.invoices.invoicingDetailsDescription')}
            >
                <SettingRow
                    label={translate('workspace.invoices.companyName')}
                    value={invoice?.companyName}
                    route={ROUTES.WORKSPACE_INVOICES_COMPANY_NAME.getRoute(policyID)}
                    {...getSettingMarks(invoice, 'companyName')}
                />
                <SettingRow
                    label={translate('workspace.invoices.companyWebsite')}
                    value={invoice?.companyWebsite}
                    route={ROUTES.WORKSPACE_INVOICES_COMPANY_WEBSITE.getRoute(policyID)}
                    {...getSettingMarks(invoice, 'companyWebsite')}
                />
            </Section>
        </WorkspacePage>
    );
}
