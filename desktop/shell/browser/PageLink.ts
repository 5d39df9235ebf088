import {randomUUID} from 'node:crypto';
import type {CDPSession} from 'puppeteer-core';
import {PAGE_ORIGIN} from '../addresses';
import {asPageCode, getStartCode} from './pageCode';
import type {DesktopMessage, PageMessage} from './pageCode';

/**
 * The way between this process and the client's page in the window.
 *
 * Other pages can be shown there too, such as a company's sign-in page. The browser says which page sent a message; only those of the
 * client's own origin are heard, and only they are spoken to.
 */
export class PageLink {
    private readonly sender = `desktop${randomUUID().replaceAll('-', '')}`;

    private readonly event = `desktop-message-${randomUUID()}`;

    /** Where the client's own page runs its code; absent while another page is shown. */
    private context: {id: number; uniqueId: string} | undefined;

    constructor(
        private readonly session: CDPSession,
        private readonly onMessage: (message: PageMessage) => void,
    ) {}

    /** Must be done before the first page loads. */
    async install(): Promise<void> {
        const {session} = this;
        const {frameTree} = await session.send('Page.getFrameTree');
        session.on('Runtime.executionContextCreated', ({context}) => {
            const {frameId, isDefault} = (context.auxData ?? {}) as {frameId?: string; isDefault?: boolean};
            if (isDefault && frameId === frameTree.frame.id && context.origin === PAGE_ORIGIN) {
                this.context = {id: context.id, uniqueId: context.uniqueId};
            }
        });
        session.on('Runtime.executionContextDestroyed', ({executionContextUniqueId}) => {
            if (this.context?.uniqueId === executionContextUniqueId) {
                this.context = undefined;
            }
        });
        session.on('Runtime.executionContextsCleared', () => {
            this.context = undefined;
        });
        session.on('Runtime.bindingCalled', ({name, payload, executionContextId}) => {
            if (name === this.sender && this.context?.id === executionContextId) {
                this.onMessage(JSON.parse(payload) as PageMessage);
            }
        });
        await Promise.all([
            session.send('Page.enable'),
            session.send('Runtime.enable'),
            session.send('Runtime.addBinding', {name: this.sender}),
            session.send('Page.addScriptToEvaluateOnNewDocument', {
                source: getStartCode({origin: PAGE_ORIGIN, sender: this.sender, event: this.event}),
            }),
        ]);
    }

    /** Sends a message to the client's page; without one it is lost. */
    async send(message: DesktopMessage): Promise<void> {
        const tell = (event: string, detail: string) => void window.dispatchEvent(new CustomEvent(event, {detail}));
        await this.run(tell, this.event, JSON.stringify(message));
    }

    /** Runs a function in the client's page and gives its result; nothing when the page is not there or leaves meanwhile. */
    async run<Parameters extends unknown[], Result>(
        code: (...parameters: Parameters) => Result,
        ...parameters: Parameters
    ): Promise<Awaited<Result> | undefined> {
        if (!this.context) {
            return undefined;
        }
        const reply = await this.session
            .send('Runtime.evaluate', {
                expression: asPageCode(code, ...parameters),
                uniqueContextId: this.context.uniqueId,
                awaitPromise: true,
                returnByValue: true,
                userGesture: true,
            })
            .catch(() => undefined);
        return reply?.exceptionDetails ? undefined : (reply?.result.value as Awaited<Result> | undefined);
    }
}
