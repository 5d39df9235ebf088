/**
 * Code that runs inside the window's pages. Each function travels there as text: it sees its parameters and what it declares itself,
 * and nothing else of this file.
 */

/** The compiler of this process names functions with a helper that pages do not have. */
const HELPER = 'const __name = (code) => code;';

/** A function call as text, for the page to run. */
export function asPageCode<Parameters extends unknown[]>(code: (...parameters: Parameters) => unknown, ...parameters: Parameters): string {
    return `(() => { ${HELPER} return (${code.toString()})(...${JSON.stringify(parameters)}); })()`;
}

/** What every page of the window runs before its own code. */
export function getStartCode(options: BridgeOptions): string {
    return `(() => { ${HELPER}
        const send = (${installBridge.toString()})(${JSON.stringify(options)});
        if (send) { (${keepWindowsOutside.toString()})(send); (${watchForMenu.toString()})(send); }
        else { (${offerWayBack.toString()})(${JSON.stringify(options.origin)}); }
    })()`;
}

/** What a page sends to the desktop process. */
export type PageMessage =
    | {type: 'send'; channel: string; payload: unknown[]}
    | {type: 'invoke'; id: number; channel: string; payload: unknown[]}
    | {type: 'storeKey'; id: number}
    | {type: 'state'; isVisible: boolean; hasFocus: boolean}
    | {type: 'openOutside'; url: string}
    | {type: 'openMenu'; x: number; y: number};

type Send = (message: PageMessage) => void;

/** What the desktop process sends to a page. */
export type DesktopMessage =
    | {type: 'event'; channel: string; payload: unknown[]}
    | {type: 'answer'; id: number; answer?: unknown; error?: string};

interface BridgeOptions {
    /** The only origin whose pages get the bridge. */
    origin: string;
    /** The global function that the browser gave the page for its messages; it does not stay. */
    sender: string;
    /** The page event that carries messages of the desktop process. */
    event: string;
}

/** Puts the bridge into a page of the client, and gives the way to the desktop process to the code that follows. */
function installBridge({origin, sender, event}: BridgeOptions): Send | undefined {
    const post: unknown = Reflect.get(globalThis, sender);
    Reflect.deleteProperty(globalThis, sender);
    if (window.location.origin !== origin || window.top !== window || typeof post !== 'function') {
        return undefined;
    }
    const send: Send = (message) => void Reflect.apply(post, undefined, [JSON.stringify(message)]);

    const OUTGOING = [
        'requestDeviceID',
        'requestFocusApp',
        'requestHandOverToken',
        'requestSharedFile',
        'session-updated',
        'requestUpdateBadgeCount',
        'requestVisibility',
        'start-update',
        'locale-updated',
        'download',
        'silent-update',
        'open-location-setting',
        'check-location-permission',
    ];
    const INCOMING = [
        'keyboard-shortcuts-page',
        'update-downloaded',
        'focus',
        'blur',
        'download-completed',
        'download-started',
        'download-canceled',
    ];
    const check = (channel: string, allowed: string[]) => {
        if (!allowed.includes(channel)) {
            throw new Error(`The desktop bridge cannot be used with the channel '${channel}'`);
        }
    };

    const listeners = new Map<string, Array<(...payload: unknown[]) => void>>();
    const waiting = new Map<number, {resolve: (answer: unknown) => void; reject: (error: Error) => void}>();
    let lastID = 0;
    const ask = (createMessage: (id: number) => PageMessage) =>
        new Promise<unknown>((resolve, reject) => {
            lastID += 1;
            waiting.set(lastID, {resolve, reject});
            send(createMessage(lastID));
        });

    window.addEventListener(event, (received) => {
        received.stopImmediatePropagation();
        const message: DesktopMessage = JSON.parse((received as CustomEvent<string>).detail);
        if (message.type === 'event') {
            for (const listener of listeners.get(message.channel) ?? []) {
                // One listener that fails must not keep the message from the others.
                queueMicrotask(() => listener(...message.payload));
            }
            return;
        }
        const asker = waiting.get(message.id);
        waiting.delete(message.id);
        if (message.error === undefined) {
            asker?.resolve(message.answer);
        } else {
            asker?.reject(new Error(message.error));
        }
    });

    const bridge = {
        send: (channel: string, ...payload: unknown[]) => {
            check(channel, OUTGOING);
            send({type: 'send', channel, payload: payload.slice(0, 1)});
        },
        sendSync: (channel: string): unknown => {
            check(channel, OUTGOING);
            const request = new XMLHttpRequest();
            request.open('POST', `/desktop/ask/${channel}`, false);
            request.send();
            return request.status === 200 ? (JSON.parse(request.responseText) as {answer?: unknown}).answer : undefined;
        },
        invoke: (channel: string, ...payload: unknown[]) => {
            check(channel, OUTGOING);
            return ask((id) => ({type: 'invoke', id, channel, payload}));
        },
        on: (channel: string, callback: (...payload: unknown[]) => void) => {
            check(channel, INCOMING);
            listeners.set(channel, [...(listeners.get(channel) ?? []), callback]);
        },
        removeAllListeners: (channel: string) => {
            check(channel, INCOMING);
            listeners.delete(channel);
        },
    };

    /** The bytes end here: the page's own code gets a key that it can use but not read. */
    const getStoreKey = async () => {
        const encoded = String(await ask((id) => ({type: 'storeKey', id})));
        const bytes = Uint8Array.from(atob(encoded), (letter) => letter.charCodeAt(0));
        return crypto.subtle.importKey('raw', bytes, 'AES-GCM', false, ['encrypt', 'decrypt']);
    };
    Object.defineProperties(globalThis, {
        desktopBridge: {value: Object.freeze(bridge)},
        desktopStoreKey: {value: getStoreKey},
    });

    const reportState = () => {
        const isVisible = document.visibilityState === 'visible';
        // A window that comes back from the task bar has the focus before anybody sees it.
        send({type: 'state', isVisible, hasFocus: isVisible && document.hasFocus()});
    };
    window.addEventListener('focus', reportState);
    // The focus has not settled while the event runs; it may only have gone into a frame of the page.
    window.addEventListener('blur', () => setTimeout(reportState));
    document.addEventListener('visibilitychange', reportState);
    reportState();

    return send;
}

/** An outside page, such as a company's sign-in, has neither our menu nor the browser's buttons, and may never lead back by itself. */
function offerWayBack(origin: string) {
    if (window.top !== window || window.location.origin === origin || !window.location.protocol.startsWith('http')) {
        return;
    }
    const goBack = () => window.location.assign(`${origin}/`);
    window.addEventListener('keydown', (key) => {
        if (key.key === 'F10') {
            key.preventDefault();
            goBack();
        }
    });
    window.addEventListener('DOMContentLoaded', () => {
        const button = Object.assign(document.createElement('button'), {textContent: '← New Tallivo', onclick: goBack});
        button.style.cssText = `all: revert; position: fixed; left: 12px; bottom: 12px; z-index: 2147483647; min-height: 40px; padding: 0 16px;
            border: 1px solid GrayText; border-radius: 8px; font: 700 15px/20px system-ui, sans-serif; color: CanvasText; background: Canvas; cursor: pointer`;
        document.documentElement.append(button);
    });
}

/** New windows belong to the user's own browser. */
function keepWindowsOutside(send: Send) {
    const openWindow = window.open.bind(window);
    const openOutside = (address: string) => {
        const url = URL.canParse(address, window.location.href) ? new URL(address, window.location.href) : null;
        const isOutside = !!url && ['http:', 'https:', 'mailto:'].includes(url.protocol);
        if (isOutside) {
            send({type: 'openOutside', url: url.href});
        }
        return isOutside;
    };
    window.open = (url, target, features) =>
        url && target !== '_self' && openOutside(String(url)) ? null : openWindow(url, target, features);
    const handleClick = (click: MouseEvent) => {
        const link = click.composedPath().find((node) => node instanceof HTMLAnchorElement);
        const isForNewWindow = link?.target === '_blank' || click.button === 1 || click.ctrlKey || click.metaKey || click.shiftKey;
        if (link?.href && isForNewWindow && click.button !== 2 && !click.defaultPrevented && !link.download && openOutside(link.href)) {
            click.preventDefault();
        }
    };
    window.addEventListener('click', handleClick);
    window.addEventListener('auxclick', handleClick);
}

/** Asks for the menu where the page has none of its own: by F10, and by a click with the second button. */
function watchForMenu(send: Send) {
    window.addEventListener('keydown', (key) => {
        if (key.key === 'F10' && !key.defaultPrevented) {
            key.preventDefault();
            send({type: 'openMenu', x: 8, y: 8});
        }
    });
    window.addEventListener('contextmenu', (click) => {
        const isForBrowser = click
            .composedPath()
            .some((node) => node instanceof Element && node.matches('a, img, video, audio, iframe, input, textarea, [contenteditable]'));
        if (!click.defaultPrevented && !isForBrowser && window.getSelection()?.isCollapsed !== false) {
            click.preventDefault();
            send({type: 'openMenu', x: click.clientX, y: click.clientY});
        }
    });
}

/** Has the window save an address of its own origin. */
export function clickDownloadLink(url: string, fileName: string) {
    const link = document.createElement('a');
    link.href = url;
    link.download = fileName;
    link.click();
}

export async function readLocationPermission() {
    return (await navigator.permissions.query({name: 'geolocation'})).state;
}

interface DialogOptions {
    type: 'info' | 'error';
    title: string;
    detail: string;
    button: string;
}

/** Draws a message box over the page and waits until the user closes it. */
export function showMessageBox({type, title, detail, button}: DialogOptions): Promise<void> {
    const host = document.createElement('div');
    const root = host.attachShadow({mode: 'closed'});
    const style = document.createElement('style');
    style.textContent = `
        dialog {
            box-sizing: border-box; width: min(400px, calc(100vw - 32px)); padding: 24px; border: 0; border-radius: 16px;
            color: var(--text, CanvasText); background: var(--cardBG, Canvas); box-shadow: var(--shadow-floating);
            font: 15px/20px 'Tallivo Neue', system-ui, sans-serif;
        }
        dialog::backdrop { background: rgb(0 0 0 / 0.4); }
        h1 { margin: 0 0 12px; font: 500 22px/28px 'Tallivo New Kansas', Georgia, serif; color: var(--heading, CanvasText); }
        p { margin: 0 0 24px; color: var(--textSupporting, CanvasText); }
        button {
            display: block; margin-left: auto; min-height: 40px; padding: 0 20px; border: 0; border-radius: 8px; font: inherit;
            font-weight: 700; color: var(--textLight, white); background: var(--success, #008c59); cursor: pointer;
        }
        button:hover { background: var(--successHover, #004c2f); }
        button:focus-visible { outline: 2px solid var(--borderFocus, Highlight); outline-offset: 2px; }`;
    const dialog = document.createElement('dialog');
    dialog.setAttribute('role', type === 'error' ? 'alertdialog' : 'dialog');
    dialog.setAttribute('aria-labelledby', 'title');
    dialog.setAttribute('aria-describedby', 'detail');
    const heading = Object.assign(document.createElement('h1'), {id: 'title', textContent: title});
    const text = Object.assign(document.createElement('p'), {id: 'detail', textContent: detail});
    const confirm = Object.assign(document.createElement('button'), {textContent: button, onclick: () => dialog.close()});
    dialog.append(heading, text, confirm);
    root.append(style, dialog);
    document.documentElement.append(host);
    dialog.showModal();
    return new Promise((resolve) => {
        dialog.addEventListener('close', () => {
            host.remove();
            resolve();
        });
    });
}

interface MenuOptions {
    items: Array<{id: string; label: string; isEnabled: boolean}>;
    /** Named for screen readers. */
    name: string;
    x: number;
    y: number;
}

/** Draws the application menu over the page. Gives the ID of what was chosen, or nothing. */
export function showMenu({items, name, x, y}: MenuOptions): Promise<string | undefined> {
    const host = document.createElement('div');
    const root = host.attachShadow({mode: 'closed'});
    const style = document.createElement('style');
    style.textContent = `
        dialog {
            position: fixed; margin: 0; min-width: 220px; padding: 7px; border: 1px solid var(--border, GrayText); border-radius: 12px;
            color: var(--text, CanvasText); background: var(--cardBG, Canvas); box-shadow: var(--shadow-floating);
            font: 15px/20px 'Tallivo Neue', system-ui, sans-serif;
        }
        dialog::backdrop { background: none; }
        button {
            display: block; width: 100%; min-height: 40px; padding: 0 12px; border: 0; border-radius: 8px; font: inherit; text-align: start;
            color: inherit; background: none; cursor: pointer;
        }
        button:disabled { opacity: 0.5; cursor: default; }
        button:enabled:hover, button:focus { background: var(--hoverComponentBG, ButtonFace); outline: none; }
        button:focus-visible { outline: 2px solid var(--borderFocus, Highlight); }`;
    const dialog = document.createElement('dialog');
    dialog.setAttribute('role', 'menu');
    dialog.setAttribute('aria-label', name);
    const buttons = items.map(({id, label, isEnabled}) => {
        const button = Object.assign(document.createElement('button'), {textContent: label, disabled: !isEnabled});
        button.setAttribute('role', 'menuitem');
        button.addEventListener('click', () => dialog.close(id));
        return button;
    });
    dialog.append(...buttons);
    root.append(style, dialog);
    document.documentElement.append(host);
    dialog.showModal();
    const {width, height} = dialog.getBoundingClientRect();
    dialog.style.left = `${Math.max(0, Math.min(x, window.innerWidth - width - 4))}px`;
    dialog.style.top = `${Math.max(0, Math.min(y, window.innerHeight - height - 4))}px`;

    const move = (step: number) => {
        const enabled = buttons.filter((button) => !button.disabled);
        const current = enabled.findIndex((button) => button === root.activeElement);
        enabled.at((current + step) % enabled.length)?.focus();
    };
    dialog.addEventListener('keydown', (event) => {
        const step = {ArrowDown: 1, ArrowUp: -1}[event.key];
        if (step) {
            event.preventDefault();
            move(step);
        }
        event.stopPropagation();
    });
    dialog.addEventListener('click', (event) => {
        if (event.target === dialog) {
            dialog.close();
        }
    });
    return new Promise((resolve) => {
        dialog.addEventListener('close', () => {
            host.remove();
            resolve(dialog.returnValue || undefined);
        });
    });
}
