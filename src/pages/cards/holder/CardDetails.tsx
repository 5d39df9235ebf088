/*
 * Draws a copyable row for each revealed part of a card that is not empty, all inside a view
 * marked for masking. The caller passes the number, expiry and security code, while the address is
 * built here from the private personal details in Lodex and appears only along with the number.
 */
import type {RevealedCardDetails} from '@src/components/cards/CardDetailsContext';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {SettingRow} from '@src/components/lists/SettingRow';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {formatHolderAddress, getSubstepValues} from '@src/libs/cards/cardHolder';

/** What a purchase on the web asks for, each part ready to be copied. */
export function CardDetails({
    pan = '',
    expiration = '',
    cvv = '',
    onUpdateAddressPress,
}: Partial<RevealedCardDetails> & {onUpdateAddressPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [details] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    // When this comes out empty, its row is still drawn beside the number but cannot be copied,
    // and the link below it leads to updating the address.
    const address = formatHolderAddress(getSubstepValues(details));
    // The number gets a space after each four digits that another digit follows: 1234567812345678
    // is shown as 1234 5678 1234 5678, with none at the end. copyValue keeps the digits unspaced.
    return (
        <View className={CONST.FULLSTORY.CLASS.MASK}>
            {!!pan && (
                <SettingRow
                    label={translate('cardPage.cardDetails.cardNumber')}
                    value={pan.replaceAll(/\d{4}(?=\d)/g, '$& ')}
                    copyValue={pan}
                    copyable
                />
            )}
            {!!expiration && <SettingRow label={translate('cardPage.cardDetails.expiration')} value={expiration} copyable />}
            {!!cvv && <SettingRow label={translate('cardPage.cardDetails.cvv')} value={cvv} copyable />}
            {!!pan && (
                <>
                    <SettingRow
                        label={translate('cardPage.cardDetails.address')}
                        value={address}
                        numberOfLinesTitle={3}
                        copyable={!!address}
                    />
                    <TextLink style={[styles.textLabel, styles.mh5, styles.mb3, styles.alignSelfStart]} onPress={onUpdateAddressPress}>
                        {translate('cardPage.cardDetails.updateAddress')}
                    </TextLink>
                </>
            )}
        </View>
    );
}
