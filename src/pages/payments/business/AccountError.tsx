import {ErrorMessageRow} from '@src/components/feedback/ErrorMessageRow';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors} from '@src/libs/actions/interface/FormActions';

/** What went wrong with the account, on a screen that has no form to say it. */
export function AccountError() {
    const styles = useThemeStyles();
    const [account] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    return (
        <ErrorMessageRow
            errors={account?.errors}
            errorRowStyles={styles.ph5}
            onClose={() => clearErrors(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM)}
        />
    );
}
