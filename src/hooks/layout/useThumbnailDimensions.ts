import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from './useResponsiveLayout';

/** The size of a picture in a chat: its longer side is fixed, the other follows its proportions. */
export function useThumbnailDimensions(width?: number, height?: number) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const size = shouldUseNarrowLayout ? CONST.THUMBNAIL_IMAGE.SMALL_SCREEN.SIZE : CONST.THUMBNAIL_IMAGE.WIDE_SCREEN.SIZE;
    if (!width || !height) {
        return {thumbnailDimensionsStyles: {width: size, aspectRatio: CONST.THUMBNAIL_IMAGE.NAN_ASPECT_RATIO}};
    }
    const aspectRatio = width / height || 1;
    return {thumbnailDimensionsStyles: width > height ? {width: size, aspectRatio} : {height: size, aspectRatio}};
}
