import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { fileAt } from './browserFiles';
import type { PdfViewProps } from './PdfView';

/** The browser's own viewer. The type is always PDF: a web page that a server sends as a document must not run. */
export function PdfView({ path, style, renderProgress }: PdfViewProps) {
  const [address, setAddress] = useState<string>();

  useEffect(() => {
    const url = URL.createObjectURL(new Blob([fileAt(path)], { type: 'application/pdf' }));
    setAddress(url);
    return () => URL.revokeObjectURL(url);
  }, [path]);

  return (
    <View style={style}>
      {address ? (
        <iframe title="Document" src={`${address}#toolbar=0&view=FitH`} style={{ flex: 1, border: 0 }} />
      ) : (
        renderProgress?.(0)
      )}
    </View>
  );
}
