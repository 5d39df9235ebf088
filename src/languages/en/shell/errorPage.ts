/**
 * Words the English error page, with a separate subtitle for an invalid search.
 */
export const errorPage = {
    subtitle: 'Your request could not be completed. Please try again later.',
    // True puts a line break before "Something", and the space after the dots stays in both cases.
    title: ({isBreakLine}: {isBreakLine: boolean}) => `Oops... ${isBreakLine ? '\n' : ''}Something went wrong`,
    wrongTypeSubtitle: "That search isn't valid. Try adjusting your search criteria.",
};
