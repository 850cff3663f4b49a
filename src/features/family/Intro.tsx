import { TextComponent } from '@/ui/TextComponent';

/** The line that opens both steps of a new member. */
export const Intro = () => (
  <TextComponent variant="DMSansRegular14" style={{ color: '#6A6D76' }}>
    Add your family to track and manage their insurance portfolio seamlessly
  </TextComponent>
);
