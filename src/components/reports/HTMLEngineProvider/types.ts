import type {Element} from 'domhandler';
import type {ReactNode} from 'react';

/** What draws an element gets: the element itself, with attributes in lower case, and its drawn contents. */
export interface TagProps {
    node: Element;
    children: ReactNode;
}
