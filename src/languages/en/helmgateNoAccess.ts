export const helmgateNoAccess = {
    descriptionWithCommand: ({command}: {command: string}) => `Description with command ${command}`,
    title: 'Title',
};
