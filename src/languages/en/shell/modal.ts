/**
 * Holds the single fixed English label for a modal's backdrop.
 */
export const modal = {
    backdropLabel: 'Modal Backdrop',
};
