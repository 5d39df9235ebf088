/*
 * Fills the head of a training with a picture, a video or an animation. A video is mounted hidden
 * until its metadata gives its proportions; until then, and when it fails, the animation stands
 * in. A picture without a video shows no animation. The measured proportions also size the outer
 * frame, unless the caller sets its own.
 */
import {useState} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import type {Animation} from '@src/assets/animations';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {AnimationView} from '@src/components/media/AnimationView';
import {Image} from '@src/components/media/Image';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {View} from '@src/components/controls/View';

export interface TrainingIllustrationProps {
    /** A vector picture, or the address of another. */
    image?: ImageAsset | string;
    contentFitImage?: 'contain' | 'cover';
    /**
     * Reaches vector pictures only, like `imageHeight`; a picture given by its address is sized by
     * its style.
     */
    imageWidth?: number | string;
    imageHeight?: number | string;
    /** Plays over and over, without sound. */
    videoURL?: string;
    /** Shows where there is no picture, and in place of a video that is not playing. */
    animation?: Animation;
    /**
     * Goes before the proportions measured from the video. The video covers its frame, so a
     * different value crops it.
     */
    illustrationAspectRatio?: number;
    illustrationInnerContainerStyle?: StyleProp;
}

/** In a low window, or a much enlarged one, the words and buttons under the picture come first. */
const ROOM = 'max(64px, 100dvh - 400px)';

/** The picture, video or animation at the head of a training. */
export function TrainingIllustration({
    image,
    contentFitImage = 'contain',
    imageWidth,
    imageHeight,
    videoURL,
    animation = LottieAnimations.Hands,
    illustrationAspectRatio,
    illustrationInnerContainerStyle,
}: TrainingIllustrationProps) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    // Also the sign that the video can be shown: while it is unset, the player is hidden and the
    // animation visible.
    const [videoRatio, setVideoRatio] = useState<number>();
    // Nothing here sets it back, so a video that has failed is not tried again until the component
    // is mounted anew.
    const [hasVideoFailed, setHasVideoFailed] = useState(false);
    // Offline from the start, the ratio is unset and no video is mounted. If the connection drops
    // after the metadata has come, the ratio is set and the video stays. A failure removes it in
    // either case.
    const isVideoShown = !!videoURL && !hasVideoFailed && (!isOffline || !!videoRatio);
    // The caller's value wins, then the video's, then the default: a video of 1920 by 1080 gives
    // about 1.78 if the caller sets nothing.
    const aspectRatio = illustrationAspectRatio ?? videoRatio ?? CONST.ILLUSTRATION_ASPECT_RATIO;
    return (
        <View
            style={[
                styles.w100,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                illustrationInnerContainerStyle,
                (!!image || !!videoURL) && {aspectRatio, maxHeight: ROOM},
            ]}
        >
            {typeof image === 'string' && (
                <Image source={image} resizeMode={contentFitImage} style={styles.featureTrainingModalImage} testID="Image" />
            )}
            {!!image && typeof image !== 'string' && (
                <ImageSVG
                    src={image}
                    contentFit={contentFitImage}
                    width={imageWidth}
                    height={imageHeight}
                    style={{maxHeight: ROOM}}
                    testID="ImageSVG"
                />
            )}
            {isVideoShown && (
                <View style={[styles.onboardingVideoPlayer, styles.w100, {aspectRatio}, !videoRatio && styles.dNone]}>
                    <video
                        src={videoURL}
                        autoPlay
                        loop
                        muted
                        playsInline
                        aria-hidden
                        style={{width: '100%', height: '100%', objectFit: 'cover'}}
                        onLoadedMetadata={({currentTarget: {videoWidth, videoHeight}}) => {
                            // A file without a picture reports 0 by 0, and 0 / 0 is no usable
                            // ratio. Leaving it unset keeps the animation in place.
                            if (videoWidth && videoHeight) {
                                setVideoRatio(videoWidth / videoHeight);
                            }
                        }}
                        onError={() => setHasVideoFailed(true)}
                    />
                </View>
            )}
            {!(isVideoShown && videoRatio) && (!image || !!videoURL) && (
                <View style={[styles.w100, styles.alignItemsCenter]}>
                    <AnimationView autoPlay loop source={animation} style={[styles.w100, {maxHeight: `min(220px, ${ROOM})`}]} />
                </View>
            )}
        </View>
    );
}
