/**
 * Words the message composer, including a local time line for another user.
 */
export const reportActionCompose = {
    edited: 'edited',
    emoji: 'Emoji',
    // The time arrives as formatted text, so time zone and clock style are settled before the
    // call: "3:15 PM" and "Ann" give "It's 3:15 PM for Ann".
    localTime: ({time, user}: {time: string; user: string}) => `It's ${time} for ${user}`,
    writeSomething: 'Write something...',
};
