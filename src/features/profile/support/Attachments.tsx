import { StyleSheet, View } from 'react-native';
import { uploadSupportAttachment } from '@/api';
import type { Id } from '@/api/types/common';
import { bin, paperClip } from '@/assets/icons';
import { formatBytes } from '@/common/rules/formatting';
import { type Upload, useUploads } from '@/forms/useUploads';
import { files } from '@/platform/files';
import { pickers } from '@/platform/pickers';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { document } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const MOST = 5;
const SHOWN = 15;

export const useAttachments = () =>
  useUploads<Id>({
    pick: () => pickers.document(['application/pdf', 'image/*']),
    send: (file, onProgress) => {
      const form = new FormData();
      files.append(form, 'attachment', file);
      return uploadSupportAttachment(form, onProgress);
    },
  });

/** The files of a request. They upload while the user goes on writing. */
export const Attachments = ({ uploads, add, remove }: ReturnType<typeof useAttachments>) => (
  <View style={styles.list}>
    {uploads.map((upload) => (
      <View key={upload.id} style={styles.row}>
        <SvgImage source={{ uri: document(ink.brand) }} style={styles.icon} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" numberOfLines={1} aria-label={upload.file.name} style={styles.name}>
            {upload.file.name.slice(0, SHOWN)}
          </TextComponent>
          <StateLine {...upload} />
        </View>
        <Touchable aria-label={`Remove ${upload.file.name}`} hitSlop={12} onPress={() => remove(upload.id)}>
          <SvgImage source={{ uri: bin(ink.muted) }} style={styles.icon} />
        </Touchable>
      </View>
    ))}
    {uploads.length < MOST && (
      <OnboardButton
        title={uploads.length ? 'Attach more' : 'Attach file'}
        variant="outlined"
        showArrow={false}
        svgUrl={paperClip(ink.brand)}
        onPress={add}
      />
    )}
  </View>
);

function StateLine({ state, loaded, failure, file: { size } }: Upload<Id>) {
  if (state === 'failed') {
    return (
      <TextComponent variant="DMSansRegular12" role="alert" style={styles.failed}>
        {failure}
      </TextComponent>
    );
  }
  // `loaded` counts the form around the file too.
  const sent = `${formatBytes(Math.min(loaded, size))} / `;
  return (
    <TextComponent variant="DMSansRegular12" style={styles.size}>
      {`${state === 'sending' ? sent : ''}${formatBytes(size)}`}
    </TextComponent>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ink.surface,
  },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 4 },
  name: { color: ink.text },
  size: { color: ink.muted },
  failed: { color: '#C4321C' },
});
