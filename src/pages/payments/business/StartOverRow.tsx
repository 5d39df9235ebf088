//use 
export function StartOverRow() {
    const {translate} = useLocalize();
    return (
        <MenuItem
            icon={icons['rotate-left']}
            title={translate('workspace.bankAccount.startOver')}
            shouldShowRightIcon
            onPress={() => void showBankAccountResetModal()}
        />
    );
}
