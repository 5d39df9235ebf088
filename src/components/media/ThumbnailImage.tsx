/*
 * Shows a preview picture in a box sized from the picture's known dimensions, or an icon in the
 * same box when there is no address or loading failed. The address is worked out on rendering, and
 * a failure is remembered together with the address it belongs to. A new address or a return of
 * the network therefore leads to another attempt.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useThumbnailDimensions} from '@src/hooks/layout/useThumbnailDimensions';
import {getAttachmentAddress} from '@src/libs/files/FileUtils';
import {variables} from '@src/styles';
import {AttachmentDeletedIndicator} from './AttachmentDeletedIndicator';
import {Icon} from '@src/components/controls/Icon';
import {ImageWithLoading} from './ImageWithLoading';
import {View} from '@src/components/controls/View';
import {useRule} from '@src/hooks/useRule';

interface ThumbnailImageProps {
    previewSourceURL: string;
    altText?: string;
    isAuthTokenRequired: boolean;
    fallbackIcon?: ImageAsset;
    /** The size of the whole picture, where it is known. */
    imageWidth?: number;
    /**
     * Together with `maxHeight` the smaller one limits the box: 900 and 400 give 400. If one is
     * missing or 0, the other counts alone.
     */
    imageHeight?: number;
    /** For places that would cut a tall picture. */
    maxHeight?: number;
    /**
     * Lays the indicator over the picture or the icon; loading goes on as usual.
     */
    isDeleted?: boolean;
}

/** A small picture of a picture. Its place is known before it loads, so that nothing around it moves. */
export function ThumbnailImage({
    previewSourceURL,
    altText = '',
    isAuthTokenRequired,
    fallbackIcon = icons['image-crossed-out'],
    imageWidth,
    imageHeight,
    maxHeight,
    isDeleted = false,
}: ThumbnailImageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {thumbnailDimensionsStyles} = useThumbnailDimensions(imageWidth, imageHeight);
    const consult = useRule();
    const source = consult(() => getAttachmentAddress(previewSourceURL, isAuthTokenRequired));
    // Holds the failed address and not a mere flag. If a.png fails and the source becomes b.png,
    // the two differ and b.png is tried at once, with nothing to reset.
    const [failedSource, setFailedSource] = useState<string>();
    // Forgetting the failure mounts the picture again, which starts a new attempt at the same
    // address.
    const {isOffline} = useNetwork({onReconnect: () => setFailedSource(undefined)});
    // An empty address counts as failed, so the icon appears without an attempt to load.
    const hasFailed = !source || failedSource === source;
    return (
        <View
            style={[
                thumbnailDimensionsStyles,
                styles.pRelative,
                styles.overflowHidden,
                styles.highlightBG,
                {borderRadius: variables.componentBorderRadius},
                // A picture smaller than its place would only show its pixels there.
                {
                    maxWidth: imageWidth ? `min(100%, ${imageWidth}px)` : '100%',
                    maxHeight: imageHeight && maxHeight ? Math.min(imageHeight, maxHeight) : imageHeight || maxHeight,
                },
            ]}
        >
            {hasFailed ? (
                <View role="img" accessibilityLabel={altText} style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                    <Icon src={fallbackIcon} fill={theme.icon} width={variables.iconSizeSuperLarge} height={variables.iconSizeSuperLarge} />
                </View>
            ) : (
                <ImageWithLoading
                    key={source}
                    source={source}
                    alt={altText}
                    onError={() => {
                        // A failure while offline says little about the picture, so it is not
                        // recorded and the fallback icon stays away.
                        if (!isOffline) {
                            setFailedSource(source);
                        }
                    }}
                />
            )}
            {isDeleted && <AttachmentDeletedIndicator />}
        </View>
    );
}
