/*
 * Shows what is behind a message's links as small cards. The list is first reduced to one entry
 * for each address and cut to the limit; then each entry becomes a card that leaves out the parts
 * it has no data for. Addresses go through getSafeAddress before they serve as a picture source or
 * decide whether a title is a link.
 */
import {getSafeAddress, openAppLink} from '@src/libs/platform/openAppLink';
import {Image} from '@src/components/media/Image';
import type {ImageProps} from '@src/components/media/Image';
import {useImageLoading} from '@src/components/media/ImageWithLoading';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {LinkMetadata} from '@src/types/lodex/reports/ReportAction';

interface LinkPreviewerProps {
    linkMetadata?: readonly LinkMetadata[];
    /** Below 0 all are shown. */
    maxAmountOfPreviews?: number;
}

/**
 * Holds MIME types as well as bare extensions. The comparison is exact, and a picture with another
 * type or none is not shown.
 */
const IMAGE_TYPES = new Set(['image/jpeg', 'image/png', 'image/gif', 'image/webp', 'jpg', 'jpeg', 'png', 'gif', 'webp']);
const MAX_HEIGHT = 180;
const MAX_WIDTH = 340;

/** As wide as the picture is, within what a chat can bear. */
export function getPreviewWidth(width: number, height: number): number {
    // A picture of 300 by 150 stays 300 wide. One of 1000 by 500 would be 360 wide at height 180
    // and is held to 340. The height must not be 0, which the caller checks.
    return Math.min((width / height) * Math.min(height, MAX_HEIGHT), MAX_WIDTH);
}

/** The previews to show: one for each address. */
export function getShownPreviews(linkMetadata: readonly LinkMetadata[], maxAmountOfPreviews = -1): LinkMetadata[] {
    // The first entry for an address wins, and the map keeps the order in which they came. Entries
    // without an address are dropped.
    const byAddress = new Map<string, LinkMetadata>();
    for (const preview of linkMetadata) {
        if (preview.url && !byAddress.has(preview.url)) {
            byAddress.set(preview.url, preview);
        }
    }
    // Repeats are gone before the cut: with addresses a, a, b and a limit of 2, both a and b are
    // shown. A count above the number of addresses simply keeps them all.
    const count = maxAmountOfPreviews < 0 ? linkMetadata.length : Math.min(maxAmountOfPreviews, linkMetadata.length);
    return [...byAddress.values()].slice(0, count);
}

/** Loads again once there is a connection. */
function Picture(props: ImageProps) {
    // The key is taken out to be passed by itself. When it changes, React mounts a new image, and
    // that starts the loading again.
    const {
        imageProps: {key, ...handlers},
    } = useImageLoading({});
    return <Image key={key} {...props} {...handlers} />;
}

function Preview({url, title, description, publisher, logo, image}: LinkMetadata) {
    const styles = useThemeStyles();
    const isLink = !!getSafeAddress(url);
    // Undefined if there is no usable address, and then no picture is drawn.
    const picture = getSafeAddress(image?.url)?.href;
    return (
        <View style={[styles.borderLeft, styles.pl3, styles.mt2, styles.gap1, {maxWidth: 480}]}>
            {!!publisher && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                    {!!logo?.url && <Picture source={getSafeAddress(logo.url)?.href} style={{width: 16, height: 16}} />}
                    <Text style={styles.textLabelSupporting}>{publisher}</Text>
                </View>
            )}
            {!!title &&
                !!url &&
                (isLink ? (
                    <TextLink onPress={() => openAppLink(url)} style={styles.textStrong}>
                        {title}
                    </TextLink>
                ) : (
                    <Text style={styles.textStrong}>{title}</Text>
                ))}
            {!!description && <Text numberOfLines={3}>{description}</Text>}
            {!!picture && !!image?.width && !!image.height && IMAGE_TYPES.has(image.type ?? '') && (
                <Picture
                    source={picture}
                    resizeMode="contain"
                    style={[
                        styles.borderRadiusNormal,
                        {width: getPreviewWidth(image.width, image.height), maxWidth: '100%', aspectRatio: image.width / image.height},
                    ]}
                />
            )}
        </View>
    );
}

/** What is behind the links of a message. */
export function LinkPreviewer({linkMetadata = [], maxAmountOfPreviews}: LinkPreviewerProps) {
    return getShownPreviews(linkMetadata, maxAmountOfPreviews).map((preview) => <Preview key={preview.url} {...preview} />);
}
