import {useEffect, useState} from 'react';
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@src/constants/commands';
import Log from '@src/libs/diagnostics/Log';
import {getSession} from '@src/libs/people/SessionUtils';
import {makeRequestWithSideEffects} from '@src/libs/server/API';
import {preloadForUser} from './loadForUser';

/** A window that opens signed out at a room's link gets a visitor's session if the room is public, and stays at the sign-in otherwise. */
export function usePublicRoomVisit(isSessionKnown: boolean) {
    const [reportID] = useState(() => /^\/r\/(\d+)/.exec(window.location.pathname)?.[1]);
    useEffect(() => {
        if (isSessionKnown && reportID && !getSession()?.authToken) {
            preloadForUser();
            makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.VISIT_PUBLIC_ROOM, {reportID}).catch((error: unknown) =>
                Log.hmmm('[Session] The room could not be asked for', {error}),
            );
        }
    }, [isSessionKnown, reportID]);
}
