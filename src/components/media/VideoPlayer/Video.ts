import type {VideoPlayerHandle} from '../VideoPlayerContexts';

const EVENTS = ['play', 'playing', 'pause', 'waiting', 'timeupdate', 'durationchange', 'volumechange', 'emptied', 'error'];

/** The videos that stand in messages, by their address: a larger view may borrow them. */
const offered = new Map<string, Video>();

/** A video element and what it does. It can move from a message to the larger view and back without loading again or stopping. */
export class Video implements VideoPlayerHandle {
    private readonly element = document.createElement('video');

    /** Everywhere it is wanted; it stands in the last one. */
    private places: HTMLElement[] = [];

    private readonly listeners = new Set<() => void>();

    private state = {isPlaying: false, isWaiting: false, hasFailed: false, position: 0, duration: 0, volume: 0};

    hasPlayed = false;

    static findOffered = (url: string) => offered.get(url);

    constructor() {
        const {element} = this;
        Object.assign(element, {muted: true, playsInline: true, preload: 'metadata'});
        Object.assign(element.style, {width: '100%', height: '100%', objectFit: 'contain'});
        EVENTS.forEach((name) => element.addEventListener(name, () => this.read(name)));
    }

    private read(event: string) {
        const {paused, error, currentTime, duration, muted, volume} = this.element;
        const isPlaying = !paused && !error;
        this.hasPlayed ||= event === 'playing';
        this.state = {
            isPlaying,
            isWaiting: isPlaying && (event === 'waiting' || (this.state.isWaiting && event !== 'playing')),
            hasFailed: !!error,
            position: currentTime,
            duration: Number.isFinite(duration) ? duration : 0,
            volume: muted ? 0 : volume,
        };
        this.listeners.forEach((listener) => listener());
    }

    readonly getState = () => this.state;

    readonly subscribe = (listener: () => void) => {
        this.listeners.add(listener);
        return () => void this.listeners.delete(listener);
    };

    readonly setStatusAsync: VideoPlayerHandle['setStatusAsync'] = async ({volume, isMuted, rate, shouldPlay}) => {
        const {element} = this;
        element.volume = volume ?? element.volume;
        element.muted = isMuted ?? element.muted;
        element.playbackRate = rate ?? element.playbackRate;
        // Whatever loads again starts at this one
        element.defaultPlaybackRate = element.playbackRate;
        if (shouldPlay) {
            await element.play();
        } else if (shouldPlay === false) {
            element.pause();
        }
    };

    seek(seconds: number) {
        this.element.currentTime = seconds;
        // The next step of a held key counts from here
        this.read('seeking');
    }

    /** A video gets another address once its upload is done, and goes on from where it is. */
    load(url: string) {
        const {element} = this;
        if (element.getAttribute('src') === url) {
            return;
        }
        const {paused, currentTime} = element;
        element.src = url;
        if (currentTime > 0) {
            this.seek(currentTime);
        }
        if (!paused) {
            // A video that cannot go on tells of that itself
            element.play().catch(() => {});
        }
    }

    /** Tries a video again that broke off, from where it was. */
    retry() {
        const {position} = this.state;
        this.element.load();
        this.seek(position);
    }

    enter(place: HTMLElement) {
        this.places.push(place);
        place.append(this.element);
    }

    /** Goes back to where it stood before. Tells whether there is such a place; without one it stops. */
    leave(place: HTMLElement): boolean {
        this.places = this.places.filter((other) => other !== place);
        const remaining = this.places.at(-1);
        if (remaining) {
            remaining.append(this.element);
        } else {
            this.element.remove();
        }
        return !!remaining;
    }

    offer(url: string) {
        offered.set(url, this);
    }

    withdraw(url: string) {
        if (offered.get(url) === this) {
            offered.delete(url);
        }
    }
}
