import {useState} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ImageWithLoading} from '@src/components/media/ImageWithLoading';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getThumbnailAndImageURIs} from '@src/libs/expenses/receipts/ReceiptImageUtils';
import {hasReceiptSource, isDistanceRequest, isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import {getAttachmentAddress, splitExtensionFromFileName} from '@src/libs/files/FileUtils';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {EReceipt} from './EReceipt';

export interface ReceiptImageProps {
    /** A saved expense, a draft or a row of a search. */
    transaction?: Transaction;
    /** A file that belongs to no expense yet, and its name. */
    source?: string;
    filename?: string;
    /** "icon" is the tile of a table's row, "preview" fills its box from the receipt's head down, "whole" shows all of it. */
    size?: 'icon' | 'preview' | 'whole';
    /** For what has no picture, in place of the sign of its kind. */
    fallbackIcon?: ImageAsset;
    /** The view fills its parent unless this gives it a size. */
    style?: StyleProp;
}

function getKindIcon(transaction: Transaction | undefined, extension: string) {
    if (isDistanceRequest(transaction)) {
        return icons.route;
    }
    if (isPerDiemRequest(transaction)) {
        return icons.calendar;
    }
    return extension ? icons.document : icons.receipt;
}

/** The receipt of an expense: its picture, its e-receipt, or a sign for what can't be shown. */
export function ReceiptImage({transaction, source, filename, size = 'preview', fallbackIcon, style}: ReceiptImageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const [failed, setFailed] = useState<readonly string[]>([]);
    const receipt = getThumbnailAndImageURIs(transaction, source, filename);
    const extension = splitExtensionFromFileName(receipt.filename ?? '').fileExtension.toUpperCase();
    const isIcon = size === 'icon';
    const box = [styles.w100, styles.h100, styles.overflowHidden, styles.activeComponentBG, style];

    const isOwnProof = !!receipt.transaction || (isPerDiemRequest(transaction) && !hasReceiptSource(transaction));
    if (transaction && isOwnProof && !isIcon) {
        const centred = [styles.alignItemsCenter, styles.p4];
        return size === 'whole' ? (
            <ScrollView style={box} contentContainerStyle={[centred, styles.flexGrow1, styles.justifyContentCenter]}>
                <EReceipt transaction={transaction} />
            </ScrollView>
        ) : (
            <View style={[box, centred]}>
                <EReceipt transaction={transaction} />
            </View>
        );
    }

    // Where the small picture is missing the whole one serves, and the other way round
    const pictures = isOwnProof || receipt.isThumbnail ? [] : [receipt.thumbnail, extension === 'PDF' ? undefined : receipt.image];
    const picture = (size === 'whole' ? pictures.toReversed() : pictures).find((address) => address && !failed.includes(address));
    if (picture) {
        return (
            <ImageWithLoading
                key={picture}
                source={consult(() => getAttachmentAddress(picture, !receipt.isLocalFile))}
                alt={translate('common.receipt')}
                containerStyles={box}
                shouldShowOfflineIndicator={!isIcon}
                style={size === 'whole' ? {objectFit: 'contain'} : {objectFit: 'cover', objectPosition: 'top'}}
                onError={() => !isOffline && setFailed([...failed, picture])}
            />
        );
    }
    const iconSize = isIcon ? variables.iconSizeNormal : variables.eReceiptEmptyIconWidth;
    return (
        <View
            role="img"
            accessibilityLabel={receipt.filename || translate('common.receipt')}
            style={[box, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap1]}
        >
            <Icon src={fallbackIcon ?? getKindIcon(transaction, extension)} fill={theme.icon} width={iconSize} height={iconSize} />
            {!isIcon && !!extension && <Text style={styles.textLabelSupporting}>{extension}</Text>}
        </View>
    );
}
