//IMP
const {TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION, TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION} = LODEXKEYS.DARUZUZION;

function WorkspaceSettlementAccountPage() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {policyID, fundID, settings} = useCardProgramme();
    const accounts = useSettlementAccounts(policyID);
    const [isReconciled] = useLodex(`${TALLIVO_CARD_USE_CONTINUOUS_RECONCILIATION}${fundID}`);
    const [connection] = useLodex(`${TALLIVO_CARD_CONTINUOUS_RECONCILIATION_CONNECTION}${fundID}`);
    const current = accounts.find(({value}) => value === settings?.paymentBankAccountID);
    const reconciliationRoute = isReconciled && connection && ROUTES.WORKSPACE_ACCOUNTING_RECONCILIATION_ACCOUNT.getRoute(policyID, getRouteParamForConnection(connection));
    return (
        <SettingChoiceScreen
            {...CARD_ACCESS}
            testID="WorkspaceSettlementAccountPage"
            title={translate('workspace.tallivoCard.settlementAccount')}
            description={
                <View style={styles.gap2}>
                    <Text style={styles.textSupporting}>{translate('workspace.tallivoCard.settlementAccountDescription')}</Text>
                    {!!reconciliationRoute && !!current && (
                        <RenderHTML
                            html={translateHTML('workspace.tallivoCard.settlementAccountInfo', {
                                reconciliationAccountSettingsLink: `${environmentURL}/${reconciliationRoute}`,
                                accountNumber: current.lastFour,
                            })}
                        />
                    )}
                </View>
            }
            backButtonRoute={ROUTES.WORKSPACE_TALLIVO_CARD_SETTINGS.getRoute(policyID)}
            shouldBeBlocked={!settings?.paymentBankAccountID}
            choices={accounts}
            value={settings?.paymentBankAccountID}
            onSelect={(bankAccountID) => updateSettlementAccount(settings?.domainName ?? '', fundID, bankAccountID)}
            footer={<AddBankAccountItem policyID={policyID} />}
        />
    );
}

export default withOwnerOnly(WorkspaceSettlementAccountPage);
