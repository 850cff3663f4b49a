import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { statusSuccess } from '@/assets/common/pictures';
import { bin } from '@/assets/icons';
import { formatBytes } from '@/common/rules/formatting';
import type { Upload } from '@/forms/useUploads';
import { ink } from '@/theme/ink';
import { document, refresh } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { shortFileName } from './fileNames';

interface DocumentRowProps {
  upload: Upload<unknown>;
  isDeleting: boolean;
  onRetry: () => void;
  onRemove: () => void;
}

const colors = { sending: ink.brand, sent: ink.good, failed: ink.danger };

/** One document and the state of its upload. */
export function DocumentRow({ upload, isDeleting, onRetry, onRemove }: DocumentRowProps) {
  const { file, state, percent, failure } = upload;
  return (
    <View style={styles.row}>
      <View style={styles.content}>
        <View style={styles.icon}>
          <SvgImage source={{ uri: document(ink.brand) }} style={styles.picture} />
        </View>
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" numberOfLines={1} aria-label={file.name} style={styles.name}>
            {shortFileName(file.name)}
          </TextComponent>
          {state === 'sending' && (
            <TextComponent variant="DMSansRegular12" style={styles.note}>
              Uploading…
            </TextComponent>
          )}
          {state === 'sent' && (
            <TextComponent variant="DMSansRegular12" style={styles.note}>
              {`${formatBytes(file.size)} · `}
              <TextComponent variant="DMSansSemiBold12" style={styles.done}>
                Done
              </TextComponent>
            </TextComponent>
          )}
          {state === 'failed' && (
            <TextComponent variant="DMSansSemiBold12" role="alert" style={styles.failed}>
              {failure}
            </TextComponent>
          )}
        </View>
        {state !== 'failed' && (
          <TextComponent variant="DMSansSemiBold12" style={styles.percent}>
            {`${percent}%`}
          </TextComponent>
        )}
        {state === 'sending' && <ActivityIndicator size="small" color={ink.brand} />}
        {state === 'sent' && <SvgImage source={{ uri: statusSuccess }} style={styles.control} />}
        {state === 'failed' && (
          <Touchable aria-label={`Upload ${file.name} again`} hitSlop={8} onPress={onRetry}>
            <SvgImage source={{ uri: refresh(ink.brand) }} style={styles.control} />
          </Touchable>
        )}
        <Touchable aria-label={`Remove ${file.name}`} hitSlop={8} loading={isDeleting} onPress={onRemove}>
          {isDeleting ? (
            <ActivityIndicator size="small" color={ink.muted} />
          ) : (
            <SvgImage source={{ uri: bin(ink.muted) }} style={styles.control} />
          )}
        </Touchable>
      </View>
      <View style={styles.track}>
        <View
          style={[styles.progress, { width: `${state === 'failed' ? 100 : percent}%`, backgroundColor: colors[state] }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingTop: 12 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 8,
    backgroundColor: '#E6EEFE',
  },
  picture: { width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  name: { color: ink.text },
  note: { color: ink.muted },
  done: { color: '#0A7F4F' },
  failed: { color: '#C4321C' },
  percent: { color: ink.text },
  control: { width: 20, height: 20 },
  track: { height: 2, borderRadius: 1, backgroundColor: ink.line, overflow: 'hidden' },
  progress: { height: '100%' },
});
