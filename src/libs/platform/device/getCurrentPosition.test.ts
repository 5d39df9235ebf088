// @vitest-environment happy-dom
import {afterEach, expect, it} from 'vitest';
import {getCurrentPosition} from './getCurrentPosition';

const ignore = () => {};

afterEach(() => {
    globalThis.desktopBridge = undefined;
});

// The first column is the desktop's answer. "prompt" goes on to the browser like "granted"; an
// unknown answer and a failed call both end in the same refusal.
it.each([
    ['granted', 'located'],
    ['prompt', 'located'],
    ['denied', 'Location access denied. Enable location permissions in system settings.'],
    ['perhaps', 'Unable to verify location permissions. Enable location access and try again.'],
    [undefined, 'Unable to verify location permissions. Enable location access and try again.'],
])('asks the desktop for permission first: %s', async (permission, expected) => {
    const locate = (onSuccess: (position: object) => void) => onSuccess({});
    // Configurable, because each row defines the property again.
    Object.defineProperty(navigator, 'geolocation', {configurable: true, value: {getCurrentPosition: locate}});
    // The row without a permission makes the call reject, as if the desktop had not answered.
    const invoke = () => (permission ? Promise.resolve(permission) : Promise.reject(new Error('No answer')));
    globalThis.desktopBridge = {invoke, on: ignore, removeAllListeners: ignore, send: ignore, sendSync: ignore};
    const outcomes: string[] = [];
    await getCurrentPosition(
        () => outcomes.push('located'),
        ({code, message}) => outcomes.push(code === 1 ? message : String(code)),
    );
    expect(outcomes).toEqual([expected]);
});
