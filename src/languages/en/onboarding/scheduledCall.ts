/**
 * Supplies the English text for booking a setup call, from picking a slot through confirming it to
 * rescheduling.
 */
export const scheduledCall = {
    book: {
        description: 'Find a time that works for you.',
        // The date is inserted as given, so the caller formats it first.
        slots: ({date}: {date: string}) => `<muted-text>Available times for <strong>${date}</strong></muted-text>`,
        title: 'Schedule call',
    },
    callScheduled: 'Call scheduled',
    confirmation: {
        dateTime: 'Date & time',
        // With day "Monday" and hours "9:00 - 9:30" this yields "Monday from 9:00 - 9:30".
        dayAndHours: ({day, hours}: {day: string; hours: string}) => `${day} from ${hours}`,
        description: "Make sure the details below look good to you. Once you confirm the call, we'll send an invite with more info.",
        meetingLength: 'Meeting length',
        minutes: '30 minutes',
        setupSpecialist: 'Your setup specialist',
        title: 'Confirm call',
    },
    registerForWebinar: 'Register for webinar',
    reschedule: 'Reschedule',
};
