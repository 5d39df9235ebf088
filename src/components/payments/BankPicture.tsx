import {bankIcons} from '@src/assets/icons';
import {getBankIcon} from '@src/assets/icons/getBankIcon';
import {Icon} from '@src/components/controls/Icon';
import {LetterTile} from '@src/components/media/LetterTile';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** Stands beside a bank account or a card. A card shows its face, and a bank without a picture of its own a letter. */
export function BankPicture({bankName, isCard}: {bankName: string; isCard?: boolean}) {
    const styles = useThemeStyles();
    const {icon, iconSize, iconWidth = iconSize, iconHeight = iconSize, iconStyles} = getBankIcon({styles, bankName, isCard});
    if (bankName && icon === bankIcons['generic-bank']) {
        return <LetterTile name={bankName} />;
    }
    return <Icon src={icon} width={iconWidth} height={iconHeight} additionalStyles={iconStyles} />;
}
