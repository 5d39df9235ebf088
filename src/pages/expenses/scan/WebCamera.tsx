import {useIsFocused} from '@react-navigation/core';
import {useEffect, useEffectEvent, useState} from 'react';
import type {RefObject} from 'react';

interface WebCameraProps {
    ref: RefObject<HTMLVideoElement | null>;
    onStarted: (track: MediaStreamTrack | undefined) => void;
    onFailed: (error: unknown) => void;
}

/** Small print needs more than a video call does. */
const WISH = {facingMode: 'environment', width: {ideal: 1920}, height: {ideal: 1080}};

function CameraStream({ref, onStarted, onFailed}: WebCameraProps) {
    const [hasSize, setHasSize] = useState(false);
    const show = useEffectEvent((stream: MediaStream) => {
        if (ref.current) {
            Object.assign(ref.current, {srcObject: stream});
        }
        onStarted(stream.getVideoTracks()[0]);
    });
    const fail = useEffectEvent(onFailed);
    useEffect(() => {
        let isWanted = true;
        const opening = Promise.resolve().then(() => navigator.mediaDevices.getUserMedia({video: WISH}));
        opening.then((stream) => isWanted && show(stream)).catch((error: unknown) => isWanted && fail(error));
        return () => {
            isWanted = false;
            // Also a camera that answers only after its view has gone
            opening.then((stream) => stream.getTracks().forEach((track) => track.stop())).catch(() => {});
        };
    }, []);
    return (
        <video
            ref={ref}
            autoPlay
            muted
            playsInline
            onResize={() => setHasSize(true)}
            style={{position: 'absolute', width: '100%', height: '100%', objectFit: 'cover', visibility: hasSize ? 'visible' : 'hidden'}}
        />
    );
}

/** What the camera sees. It runs only while its screen is the one in use. */
export function WebCamera(props: WebCameraProps) {
    return useIsFocused() ? <CameraStream {...props} /> : null;
}
