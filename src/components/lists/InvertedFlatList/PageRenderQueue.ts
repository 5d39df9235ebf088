const INTERVAL = 500;

/** Handles events one after the other, the first at once and each further one half a second after the last. */
export class PageRenderQueue<Event> {
    private renderInfos: Event[] = [];

    private isRendering = false;

    private timeout: number | undefined;

    private handler: (event: Event) => void = () => {};

    constructor(private readonly onIsRenderingChange: (isRendering: boolean) => void) {}

    add(event: Event): void {
        this.renderInfos.push(event);
        if (!this.isRendering) {
            this.render();
        }
    }

    setHandler(handler: (event: Event) => void): void {
        this.handler = handler;
    }

    render(): void {
        const event = this.renderInfos.shift();
        this.isRendering = event !== undefined;
        this.onIsRenderingChange(this.isRendering);
        if (event === undefined) {
            return;
        }
        this.handler(event);
        this.timeout = window.setTimeout(() => this.render(), INTERVAL);
    }

    /** Waiting events stay in the queue. */
    cancel(): void {
        if (this.timeout === undefined) {
            return;
        }
        window.clearTimeout(this.timeout);
        this.timeout = undefined;
        this.isRendering = false;
        this.onIsRenderingChange(false);
    }
}
