/** What the client expects of the system around its window. `createBrowserShell` fills it over a browser; another shell can take its place. */

/** Answers a message of a page. The payload comes from outside and is checked by whoever handles it. */
export type ChannelHandler = (...payload: unknown[]) => unknown;

export interface ShellWindow {
    /** Loads an address of the client, such as "app://-/settings". */
    load: (address: string) => Promise<void>;
    /** Loads the shown page anew; from an outside page it leads back to the client. */
    reload: () => Promise<void>;
    /** Brings the window to the front, also from the task bar. */
    show: () => Promise<void>;
    /** Whether the window stands open on the screen, in front or not. */
    isVisible: () => boolean;
    hasFocus: () => boolean;
    onFocusChange: (listener: (hasFocus: boolean) => void) => void;
    /** Sends a message to the client's page; it is lost while another page is shown. */
    send: (channel: string, ...payload: unknown[]) => void;
}

export interface MenuItem {
    id: string;
    label: string;
    isVisible: boolean;
    isEnabled: boolean;
    onClick: () => void;
}

export interface MessageBox {
    type: 'info' | 'error';
    title: string;
    detail: string;
    button: string;
}

export type DownloadState = 'completed' | 'cancelled' | 'interrupted';

export interface ShellDownload {
    /** The address that the download came from in the end. */
    url: string;
    fileName: string;
    finished: Promise<DownloadState>;
}

export interface ShellDownloads {
    /** Asks the window for an address. Where the file goes is a question between the shell and the user. */
    start: (url: string, fileName: string) => Promise<void>;
    /** Tells of every download of the window, also of those that a page began by itself. */
    onStart: (listener: (download: ShellDownload) => void) => () => void;
}

export interface Updater {
    /** Looks for a newer version. The result carries the download that this has begun, if any. */
    check: () => Promise<{download?: Promise<void>}>;
    onDownloaded: (listener: (version: string) => void) => void;
    /** Ends the client and starts it again as the version that was downloaded. */
    quitAndInstall: () => void;
}

export interface DesktopShell {
    window: ShellWindow;
    menu: MenuItem[];
    downloads: ShellDownloads;
    updater: Updater;
    /** Serves messages on a channel. Only the client's own pages are heard. */
    handle: (channel: string, handler: ChannelHandler) => void;
    /** Tells of links that the system hands to the client. */
    onOpenLink: (listener: (link: string) => void) => void;
    /** Resolves when the user has closed the box. */
    showMessageBox: (box: MessageBox) => Promise<void>;
    /** Tells this computer from others, and stays the same. */
    getMachineID: () => Promise<string>;
    getLocationPermission: () => Promise<string>;
    /** Closes the window as its user would: it asks first where something would be lost. */
    quit: () => void;
    /** Closes it at once. */
    end: () => void;
}
