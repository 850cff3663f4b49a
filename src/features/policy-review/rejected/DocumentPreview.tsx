import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pdf } from '@/assets/drawings';
import { picture } from '@/assets/svg';
import type { Id } from '@/common/records/values';
import { files } from '@/platform/files';
import { PdfView } from '@/platform/PdfView';
import { SvgImage } from '@/ui/SvgImage';

/** A document with a password, or one that isn't a PDF, can't be shown. */
function canBeShown(bytes: Uint8Array) {
  const text = new TextDecoder('latin1').decode(bytes);
  return text.startsWith('%PDF-') && !text.includes('/Encrypt');
}

interface DocumentPreviewProps {
  id: Id;
  url: string | undefined;
}

/** The first page of a document, small. If it can't be shown, a grey picture stands there. */
export function DocumentPreview({ id, url }: DocumentPreviewProps) {
  const [path, setPath] = useState<string>();

  useEffect(() => {
    if (!url) return;
    let isShown = true;
    let copy: string | undefined;
    const remove = () => copy && files.remove(copy).catch(() => undefined);
    const load = async () => {
      copy = await files.load(url, `rejected ${id}.pdf`);
      const isReadable = canBeShown(await files.read(copy));
      if (isShown && isReadable) setPath(copy);
      else remove();
    };
    load().catch(() => undefined);
    return () => {
      isShown = false;
      remove();
    };
  }, [id, url]);

  return (
    <View style={styles.place}>
      {path ? (
        <PdfView path={path} style={styles.pages} />
      ) : (
        <SvgImage
          source={{ uri: picture(96, 112, `<g transform="translate(48 56)">${pdf}</g>`) }}
          style={styles.none}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    height: 180,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#EBEEF5',
    overflow: 'hidden',
  },
  pages: { width: '100%', height: '100%' },
  none: { width: 48, height: 56, opacity: 0.6 },
});
