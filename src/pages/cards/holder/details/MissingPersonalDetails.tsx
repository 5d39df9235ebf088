//IMP
function MissingPersonalDetails() {
    const {translate} = useLocalize();
    return (
        <MissingPersonalDetailsContent
            headerTitle={translate('workspace.tallivoCard.addShippingDetails')}
            onConfirm={() => Navigation.navigate(ROUTES.MISSING_PERSONAL_DETAILS_CONFIRM_MAGIC_CODE)}
        />
    );
}

export default withOwnerOnly(MissingPersonalDetails);
