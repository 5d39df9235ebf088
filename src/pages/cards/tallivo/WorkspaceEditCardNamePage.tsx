//IMP getCardNameError
function WorkspaceEditCardNamePage() {
    const {translate} = useLocalize();
    const {fundID, card, frame} = useWorkspaceCard();
    const current = card?.nameValuePairs?.cardTitle;
    return (
        <TextPane
            {...frame}
            testID="WorkspaceEditCardNamePage"
            title={translate('workspace.card.issueNewCard.cardName')}
            description={translate('workspace.card.issueNewCard.giveItNameInstruction')}
            value={current}
            getError={getCardNameError}
            onSave={(name) => card && name !== current && updateTallivoCardTitle(fundID, card.cardID, name)}
        />
    );
}

export default withOwnerOnly(WorkspaceEditCardNamePage);
