export const reportActionCompose = {
    edited: 'Edited',
    emoji: 'Emoji',
    localTime: ({time, user}: {time: string; user: string}) => `Local time ${time} ${user}`,
};
