import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** The introduction to both steps of a new member, and in the second step the heading. */
export const Intro = ({ relation }: { relation?: string }) => (
  <>
    <TextComponent variant="DMSansRegular14" style={{ color: '#6A6D76' }}>
      Add your family to track and manage their insurance portfolio seamlessly
    </TextComponent>
    {!!relation && (
      <TextComponent variant="DMSansSemiBold16" role="heading" style={{ color: ink.text }}>
        {relation}’s details
      </TextComponent>
    )}
  </>
);
