//IMP
/** What a purchase on the web asks for, each part ready to be copied. */
export function CardDetails({pan = '', expiration = '', cvv = '', onUpdateAddressPress}: Partial<RevealedCardDetails> & {onUpdateAddressPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [details] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    const address = formatHolderAddress(getSubstepValues(details));
    return (
        <View className={CONST.FULLSTORY.CLASS.MASK}>
            {!!pan && <SettingRow label={translate('cardPage.cardDetails.cardNumber')} value={pan.replaceAll(/\d{4}(?=\d)/g, '$& ')} copyValue={pan} copyable />}
            {!!expiration && <SettingRow label={translate('cardPage.cardDetails.expiration')} value={expiration} copyable />}
            {!!cvv && <SettingRow label={translate('cardPage.cardDetails.cvv')} value={cvv} copyable />}
            {!!pan && (
                <>
                    <SettingRow label={translate('cardPage.cardDetails.address')} value={address} numberOfLinesTitle={3} copyable={!!address} />
                    <TextLink style={[styles.textLabel, styles.mh5, styles.mb3, styles.alignSelfStart]} onPress={onUpdateAddressPress}>
                        {translate('cardPage.cardDetails.updateAddress')}
                    </TextLink>
                </>
            )}
        </View>
    );
}
