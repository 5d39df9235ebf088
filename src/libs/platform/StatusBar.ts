const findElement = () => document.querySelector<HTMLMetaElement>('meta[name=theme-color]');

/** The colour that the system draws around the page. */
export const StatusBar = {
    getBackgroundColor: (): string | undefined => findElement()?.content || undefined,

    setBackgroundColor(color: string): void {
        findElement()?.setAttribute('content', color);
    },
};
