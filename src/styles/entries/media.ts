/*
 * Makes the styles of attachments, videos and maps from a theme, plus the settings of a map's
 * route line. The route line stays outside `defineStyles`, since keys such as `line-join` belong
 * to the map and not to a style. It also takes its colour from `colors` and not from the theme, so
 * the route looks the same in every theme.
 */
import {colors} from '../colors';
import {defineStyles} from '../defineStyles';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * `attachmentArrow` is centred by hand: `top: '50%'` places its upper edge, and -20 moves it up by
 * half of the 40px `arrowIcon`, so a new icon size needs a new margin. `overflow: 'hidden'` clips
 * videos and maps to the rounded corners, which their square content would otherwise cover.
 * `featureTrainingModalImage` gets its height from the ratio: 390 wide gives 220 high.
 */
export const createMediaStyles = (theme: ThemeColors) => ({
    ...defineStyles({
        attachmentArrow: {position: 'absolute', top: '50%', marginTop: -20},
        arrowIcon: {width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
        defaultAttachmentView: {
            minHeight: 56,
            flexDirection: 'row',
            alignItems: 'center',
            padding: 12,
            borderWidth: 1,
            borderStyle: 'solid',
            borderColor: theme.border,
            borderRadius: variables.componentBorderRadius,
            backgroundColor: theme.cardBG,
        },
        deletedAttachmentIndicator: {opacity: 0.5},
        deletedIndicatorOverlay: {opacity: 0.8},
        videoIconButton: {padding: 8, borderRadius: variables.componentBorderRadius},
        videoIconButtonHovered: {backgroundColor: 'rgba(255, 255, 255, 0.16)'},
        videoThumbnailContainer: {backgroundColor: theme.overlay, borderRadius: variables.componentBorderRadius, overflow: 'hidden'},
        videoThumbnailPlayButton: {
            width: 56,
            height: 56,
            borderRadius: 28,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: theme.overlay,
            opacity: 0.72,
        },
        onboardingVideoPlayer: {borderRadius: variables.componentBorderRadiusLarge, overflow: 'hidden'},
        featureTrainingModalImage: {width: '100%', aspectRatio: '39/22'},
        mapView: {flex: 1, borderRadius: variables.componentBorderRadiusCard, overflow: 'hidden'},
        mapPendingView: {borderRadius: variables.componentBorderRadiusCard, backgroundColor: theme.highlightBG},
        mapEditView: {
            borderWidth: 1,
            borderStyle: 'solid',
            borderColor: theme.border,
            borderRadius: variables.componentBorderRadiusCard,
            overflow: 'hidden',
        },
    }),
    /** The route line of a map, in the map's own terms. */
    mapDirectionLayer: {
        layout: {'line-join': 'round', 'line-cap': 'round'},
        paint: {'line-color': colors.green400, 'line-width': variables.routeLineWidth},
    },
});
