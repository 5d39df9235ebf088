const findColor = () => document.querySelector<HTMLMetaElement>('meta[name=theme-color]');

/** The colour that the system gives the frame of the window, if the page names one. */
export function getPageThemeColor() {
    return findColor()?.content || null;
}

export function setPageThemeColor(color: string) {
    const element = findColor();
    if (element) {
        element.content = color;
    }
}
