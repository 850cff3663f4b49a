import { TextComponent } from '@/ui/TextComponent';

export const TitleHeader = ({ title }: { title: string }) => (
  <TextComponent variant="DMSansMedium12_2">{title}</TextComponent>
);
