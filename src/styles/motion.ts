/** How long things take to move, in milliseconds, and how they ease. */
export const motion = {
    easing: 'cubic-bezier(0.76, 0, 0.24, 1)',
    easingOut: 'cubic-bezier(0.2, 0, 0, 1)',
    instant: 80,
    hover: 120,
    small: 200,
    popoverIn: 200,
    popoverOut: 120,
    modalIn: 300,
    modalOut: 200,
    paneIn: 300,
    paneOut: 200,
    fabIn: 350,
    fabOut: 200,
    skeletonSweep: 1600,
} as const;
