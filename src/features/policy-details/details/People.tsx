import { useState } from 'react';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { Row } from './Row';

/** The first of some names; a tap shows the others below it. */
export function People({ label, names }: { label: string; names: string[] }) {
  const [isWhole, setIsWhole] = useState(false);
  const [first = 'N/A', ...others] = names;
  if (!others.length) return <Row label={label}>{first}</Row>;
  return (
    <Touchable aria-expanded={isWhole} hitSlop={6} onPress={() => setIsWhole(!isWhole)}>
      <Row label={label}>
        {first}
        {!isWhole && (
          <TextComponent variant="DMSansSemiBold12" style={{ color: ink.brand }}>
            {` + ${others.length}`}
          </TextComponent>
        )}
        {isWhole && others.map((name) => `\n${name}`)}
      </Row>
    </Touchable>
  );
}
