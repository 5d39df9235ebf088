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

let context: AudioContext | undefined;

/** Plays a few soft notes. Rejects where the page may not make a sound, which it may once somebody has used it. */
export async function chime(notes: readonly Note[]): Promise<void> {
    context ??= new AudioContext();
    await context.resume();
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
