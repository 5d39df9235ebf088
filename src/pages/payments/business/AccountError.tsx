//use ErrorMessageRow clearErrors
/** What went wrong with the account, on a screen that has no form to say it. */
export function AccountError() {
    const styles = useThemeStyles();
    const [account] = useLodex(LODEXKEYS.REIMBURSEMENT_ACCOUNT);
    return (
        <ErrorMessageRow errors={account?.errors} errorRowStyles={styles.ph5} onClose={() => clearErrors(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM)} />
    );
}
