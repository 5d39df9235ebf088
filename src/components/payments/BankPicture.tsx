import {bankIcons} from '@src/assets/icons';
import {getBankIcon} from '@src/assets/icons/getBankIcon';
import {Icon} from '@src/components/controls/Icon';
import {LetterTile} from '@src/components/media/LetterTile';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface BankPictureProps {
    bankName?: string;
    /** Gives the letter where the bank is unknown. People and companies may be called like a bank. */
    holder?: string;
    isCard?: boolean;
}

/** Stands beside a bank account or a card. A card shows its face, and a bank without a picture of its own a letter. */
export function BankPicture({bankName, holder = '', isCard}: BankPictureProps) {
    const styles = useThemeStyles();
    const {icon, iconSize, iconWidth = iconSize, iconHeight = iconSize, iconStyles} = getBankIcon({styles, bankName, isCard});
    const name = bankName || holder;
    if (name && icon === bankIcons['generic-bank']) {
        return <LetterTile name={name} />;
    }
    return <Icon src={icon} width={iconWidth} height={iconHeight} additionalStyles={iconStyles} />;
}
