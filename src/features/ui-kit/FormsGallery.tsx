import { GalleryPages } from './GalleryPages';
import { Inputs } from './Inputs';
import { PolicyForm } from './PolicyForm';
import { SignUpFamily } from './SignUpFamily';
import { TwentyFields } from './TwentyFields';

const pages = { Inputs, 'Policy form': PolicyForm, 'Twenty fields': TwentyFields, 'Sign-up family': SignUpFamily };

/** For developers: every input in every state, and forms to fill in. */
export const FormsGallery = () => <GalleryPages pages={pages} color="#F4F8FF" />;
