//IMP
/** The British programme shows no number to a holder whom it does not know: one command gives the details and reveals. */
function TallivoCardMissingDetailsPage({route}: PageProps) {
    const {translate} = useLocalize();
    const {cardID, cardRoute} = useOwnCard(route);
    const {values, countryCode} = useCardHolderValues();
    const code = useCardMagicCode('personalDetails');
    const reveal = useRevealCard(cardID, cardRoute);
    const [isAsking, setIsAsking] = useState(false);

    const send = async (validateCode: string) => {
        const reply = await setPersonalDetailsAndRevealTallivoCard(values, validateCode, countryCode, Number(cardID));
        clearDraftValues(LODEXKEYS.FORMS.PERSONAL_DETAILS_FORM);
        return reply;
    };
    return (
        <>
            <MissingPersonalDetailsContent headerTitle={translate('cardPage.cardDetails.revealDetails')} onConfirm={() => setIsAsking(true)} />
            <ValidateCodeActionModal
                {...code}
                isVisible={isAsking}
                clearError={clearPersonalDetailsErrors}
                handleSubmitForm={(validateCode) => void reveal(send(validateCode))}
                onClose={() => setIsAsking(false)}
            />
        </>
    );
}

export default withOwnerOnly(TallivoCardMissingDetailsPage);
