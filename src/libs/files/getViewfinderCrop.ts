interface Size {
    width: number;
    height: number;
}

/** The part of a camera's picture that the viewfinder showed; nothing while a size is unknown. */
export function getViewfinderCrop(picture: Size, viewfinder: Size, isAlignedTop = false) {
    if (!picture.width || !picture.height || !viewfinder.width || !viewfinder.height) {
        return undefined;
    }
    const ratio = viewfinder.width / viewfinder.height;
    if (picture.width / picture.height > ratio) {
        const width = picture.height * ratio;
        return {originX: (picture.width - width) / 2, originY: 0, width, height: picture.height};
    }
    const height = picture.width / ratio;
    return {originX: 0, originY: isAlignedTop ? 0 : (picture.height - height) / 2, width: picture.width, height};
}
