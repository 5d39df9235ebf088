/*
 * Shows a video before it is played, as one large button: a still picture, a play sign over it and
 * the length if it is known. The picture is either the given thumbnail or a muted video element
 * that asks only for metadata. A deleted video keeps the frame and the picture, but gets an
 * indicator in place of the button, so there is nothing to press.
 */
import {useRef} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useThumbnailDimensions} from '@src/hooks/layout/useThumbnailDimensions';
import {getAttachmentAddress} from '@src/libs/files/FileUtils';
import {colors, variables} from '@src/styles';
import {AttachmentDeletedIndicator} from './AttachmentDeletedIndicator';
import {Icon} from '@src/components/controls/Icon';
import {ImageWithLoading} from './ImageWithLoading';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {formatPlaybackTime} from './VideoPlayer/formatPlaybackTime';
import {View} from '@src/components/controls/View';
import {useRule} from '@src/hooks/useRule';

interface VideoPlayerThumbnailProps {
    videoUrl: string;
    /**
     * Concerns the address of the video alone. Whether a thumbnail needs the token is judged by
     * its domain.
     */
    isAuthTokenRequired: boolean;
    /** Without one the video shows its own beginning. */
    thumbnailUrl?: string;
    videoWidth?: number;
    videoHeight?: number;
    /** Seconds. */
    videoDuration?: number;
    accessibilityLabel: string;
    isDeleted?: boolean;
    onPress: () => void;
}

/** A video that waits to be played. */
export function VideoPlayerThumbnail({
    videoUrl,
    isAuthTokenRequired,
    thumbnailUrl,
    videoWidth,
    videoHeight,
    videoDuration,
    accessibilityLabel,
    isDeleted = false,
    onPress,
}: VideoPlayerThumbnailProps) {
    const styles = useThemeStyles();
    const {thumbnailDimensionsStyles} = useThumbnailDimensions(videoWidth, videoHeight);
    const consult = useRule();
    // Stays null while a thumbnail is shown, and a reconnect then does nothing here.
    const video = useRef<HTMLVideoElement>(null);
    useNetwork({
        onReconnect: () => {
            // An element whose loading has failed doesn't try again by itself. The check leaves
            // the others alone, since load() would start them over too.
            if (video.current?.error) {
                video.current.load();
            }
        },
    });
    // A thumbnail whose address matches the CloudFront pattern is asked for without the token, any
    // other with it.
    const picture = thumbnailUrl ? (
        <ImageWithLoading
            source={consult(() => getAttachmentAddress(thumbnailUrl, !CONST.CLOUDFRONT_DOMAIN_REGEX.test(thumbnailUrl)))}
            shouldShowOfflineIndicator={false}
        />
    ) : (
        // Browsers draw its first picture before it plays
        <video
            ref={video}
            src={consult(() => getAttachmentAddress(videoUrl, isAuthTokenRequired))}
            preload="metadata"
            muted
            tabIndex={-1}
            aria-hidden
            style={{display: 'block', width: '100%', height: '100%', objectFit: 'cover'}}
        />
    );
    // Shared by both results below, so a video keeps its size and place when it is deleted.
    const frame = [
        thumbnailDimensionsStyles,
        styles.videoThumbnailContainer,
        styles.pRelative,
        styles.mv1,
        styles.mw100,
        styles.alignSelfStart,
    ];
    // Stands after the hooks, which React needs to run in the same order on each render, also when
    // isDeleted changes.
    if (isDeleted) {
        return (
            <View style={frame}>
                {picture}
                <AttachmentDeletedIndicator />
            </View>
        );
    }
    // A duration of 65 reads "1:05". One that is missing or 0 shows no text, and the double
    // negation keeps React from printing the 0.
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={accessibilityLabel}
            style={frame}
            onPress={(event) => {
                // Otherwise the press would also reach whatever handles presses around the
                // thumbnail.
                event.stopPropagation();
                onPress();
            }}
        >
            {picture}
            <View style={[styles.pAbsolute, styles.alignItemsCenter, styles.justifyContentCenter, {inset: 0}]}>
                <View style={styles.videoThumbnailPlayButton}>
                    <Icon src={icons.play} fill={colors.white} width={variables.iconSizeExtraLarge} height={variables.iconSizeExtraLarge} />
                </View>
            </View>
            {!!videoDuration && (
                <Text style={[styles.textMicro, styles.pAbsolute, {right: 8, bottom: 8, color: colors.white}]}>
                    {formatPlaybackTime(videoDuration)}
                </Text>
            )}
        </PressableWithoutFeedback>
    );
}
