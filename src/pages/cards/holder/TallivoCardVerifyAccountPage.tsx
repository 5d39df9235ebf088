//IMP
/** The magic code before a card's number shows. The card's page tells how it went. */
function TallivoCardVerifyAccountPage({route}: PageProps) {
    const {cardID, cardRoute} = useOwnCard(route);
    const code = useCardMagicCode('revealTallivoCardDetails');
    const reveal = useRevealCard(cardID, cardRoute);
    return (
        <ValidateCodeActionContent
            {...code}
            handleSubmitForm={(validateCode) => void reveal(revealVirtualCardDetails(Number(cardID), validateCode))}
            clearError={() => {}}
            onClose={() => Navigation.goBack(cardRoute)}
        />
    );
}

export default withOwnerOnly(TallivoCardVerifyAccountPage);
