/** What `startAPI` gets from the screens, for a client that has none. */
export const WITHOUT_SCREENS = {
    getTopmostReportID: () => undefined,
    isHandingOver: () => false,
};
