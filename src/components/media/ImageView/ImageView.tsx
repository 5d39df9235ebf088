/*
 * Shows one picture in a canvas that can be zoomed, along with what the user sees while it loads
 * or after it fails. On load the `img` tells its natural size, which goes to the canvas as
 * `contentSize` and makes the picture visible. The state from `useImageLoading` picks the parts
 * around it: spinner, offline note, zoom button, or a message with a retry button in place of
 * everything.
 */
import {useRef, useState} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getAttachmentAddress} from '@src/libs/files/FileUtils';
import {AttachmentOfflineIndicator} from '../AttachmentOfflineIndicator';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton';
import {useImageLoading} from '../ImageWithLoading';
import {MultiGestureCanvas} from '../MultiGestureCanvas';
import type {MultiGestureCanvasHandle, Size} from '../MultiGestureCanvas';
import {View} from '@src/components/controls/View';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {variables} from '@src/styles';

export interface ImageViewProps {
    url: string;
    fileName: string;
    isAuthTokenRequired?: boolean;
    onError?: () => void;
    /** Makes a swipe down close the view. */
    onSwipeDown?: () => void;
}

/** Drawings without a size of their own get this one. */
const DEFAULT_SIZE: Size = {width: 800, height: 600};

/** A picture in full, with zoom. */
export function ImageView({url, fileName, isAuthTokenRequired = false, onError, onSwipeDown}: ImageViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    // Empty while the failure message stands in for the canvas, hence the optional call in the
    // zoom button.
    const canvas = useRef<MultiGestureCanvasHandle>(null);
    // Not known before the first load, and kept through a retry until the next load sets it again.
    const [size, setSize] = useState<Size>();
    // A photo of 4000 by 3000 pixels gives just that size. If either side is reported as 0, both
    // come from `DEFAULT_SIZE`, as the canvas can't fit content without an extent.
    const {isSlow, isLoaded, hasFailed, retry, imageProps} = useImageLoading({
        onLoad: ({currentTarget: {naturalWidth, naturalHeight}}) =>
            setSize(naturalWidth && naturalHeight ? {width: naturalWidth, height: naturalHeight} : DEFAULT_SIZE),
        // Called at each failure, offline ones included, although `hasFailed` stays false for
        // those.
        onError: () => onError?.(),
    });
    // React wants `key` written on the element itself and not within a spread object. A retry
    // changes it, which replaces the `img` and so requests the picture again.
    const {key, ...handlers} = imageProps;
    // Stands below the hooks, which must run in every render. A failure while offline doesn't end
    // up here: the canvas stays, with the offline note over it.
    if (hasFailed) {
        return (
            <View role="alert" style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap4]}>
                <Icon
                    src={icons['image-crossed-out']}
                    fill={theme.icon}
                    width={variables.iconSizeSuperLarge}
                    height={variables.iconSizeSuperLarge}
                />
                <Text style={styles.textHeadline}>{translate('attachmentView.attachmentNotFound')}</Text>
                <Button text={translate('attachmentView.retry')} onPress={retry} />
            </View>
        );
    }
    return (
        <View style={[styles.flex1, styles.pRelative, {minHeight: 0}]}>
            <MultiGestureCanvas ref={canvas} contentSize={size} onSwipeDown={onSwipeDown}>
                <img
                    key={key}
                    {...handlers}
                    src={consult(() => getAttachmentAddress(url, isAuthTokenRequired))}
                    alt={fileName}
                    draggable={false}
                    style={{display: 'block', width: '100%', height: '100%', objectFit: 'contain'}}
                />
            </MultiGestureCanvas>
            {isSlow && !isOffline && (
                <FullScreenLoadingIndicator iconSize={CONST.ACTIVITY_INDICATOR_SIZE.LARGE} style={{backgroundColor: 'transparent'}} />
            )}
            {isSlow && isOffline && <AttachmentOfflineIndicator />}
            {isLoaded && (
                <View style={[styles.pAbsolute, styles.cardBG, styles.borderRadiusNormal, {right: 16, bottom: 16, padding: 8}]}>
                    <HeaderButton icon={icons['zoom-in']} label={translate('common.zoom')} onPress={() => canvas.current?.toggleZoom()} />
                </View>
            )}
        </View>
    );
}
