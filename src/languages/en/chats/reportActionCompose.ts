/**
 * Labels the message composer and tells the writer another person's local time.
 */
export const reportActionCompose = {
    addAction: 'Add to this chat',
    edited: 'edited',
    emoji: 'Emoji',
    // The time is inserted already formatted: "3:00 PM" and "Ann" give "It's 3:00 PM for Ann".
    localTime: ({time, user}: {time: string; user: string}) => `It's ${time} for ${user}`,
    writeSomething: 'Write something...',
};
