interface Note {
    /** Hertz. */
    pitch: number;
    /** Seconds from the beginning of the sound. */
    start: number;
    length: number;
}

const PEAK = 0.18;
const ATTACK = 0.01;
const SILENCE = 0.0001;

/** A sound that had to wait longer, in milliseconds, tells of something long past. */
const GREATEST_DELAY = 1000;

let context: AudioContext | undefined;

/** Plays a few soft notes. A page that nobody has used yet must be silent, and does not make up for it later. */
export async function chime(notes: readonly Note[]): Promise<void> {
    context ??= new AudioContext();
    const askedAt = performance.now();
    await context.resume();
    if (performance.now() - askedAt > GREATEST_DELAY) {
        return;
    }
    const now = context.currentTime;
    for (const {pitch, start, length} of notes) {
        const oscillator = new OscillatorNode(context, {type: 'sine', frequency: pitch});
        const volume = new GainNode(context, {gain: 0});
        // A note that begins or ends abruptly clicks.
        volume.gain.setValueAtTime(SILENCE, now + start);
        volume.gain.exponentialRampToValueAtTime(PEAK, now + start + ATTACK);
        volume.gain.exponentialRampToValueAtTime(SILENCE, now + start + length);
        oscillator.connect(volume).connect(context.destination);
        oscillator.start(now + start);
        oscillator.stop(now + start + length);
    }
}
