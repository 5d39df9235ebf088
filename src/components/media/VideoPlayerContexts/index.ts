/** What all videos of the client share. */
export {PlaybackContextProvider, usePlaybackContext} from './PlaybackContext';
export type {VideoPlayerHandle} from './PlaybackContext';
export {useVideoPopoverMenuContext} from './useVideoPopoverMenuContext';
export {VideoPopoverMenuContextProvider} from './VideoPopoverMenuContext';
export {useVolumeContext, VolumeContextProvider} from './VolumeContext';
