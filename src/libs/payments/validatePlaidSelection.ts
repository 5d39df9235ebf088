/** The check of a form whose one input is the picker of a bank login. */
export function validatePlaidSelection({selectedPlaidAccountID}: {selectedPlaidAccountID?: string}) {
    return selectedPlaidAccountID ? {} : {selectedPlaidAccountID: 'bankAccount.error.youNeedToSelectAnOption'};
}
