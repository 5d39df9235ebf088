import type {ComponentType} from 'react';

/** A group of controls on the gallery page. A file in `sections/` exports one as `section`. */
export interface GallerySection {
    title: string;
    /** Sections with a lower place stand first. */
    place: number;
    Content: ComponentType;
}
