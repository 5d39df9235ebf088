import SCREENS from '@src/constants/SCREENS';

/** Booking a call with a setup guide. */
export const scheduleCallPages = {
    [SCREENS.SCHEDULE_CALL.BOOK]: () => import('./ScheduleCallPage'),
    [SCREENS.SCHEDULE_CALL.CONFIRMATION]: () => import('./ScheduleCallConfirmationPage'),
};
