/*
 * Shows the current currency on a small button that leaves the choosing to its caller; the
 * accessibility label adds the purpose, since the visible text is just the currency.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {useLocalize} from '@src/hooks/useLocalize';

export function CurrencyButton({currency, onPress}: {currency: string; onPress: () => void}) {
    const {translate} = useLocalize();
    return (
        <Button
            small
            text={currency}
            accessibilityLabel={`${translate('common.selectCurrency')}, ${currency}`}
            shouldShowRightIcon
            iconRight={icons['chevron-down']}
            onPress={onPress}
        />
    );
}
