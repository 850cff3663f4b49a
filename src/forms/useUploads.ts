import { useRef, useState } from 'react';
import type { ApiError, Outcome } from '@/api';
import type { PickedFile } from '@/platform/pickers';

/** A row of the list. It appears as soon as a file is picked. */
export interface Upload<Reply> {
  /** Never used twice. */
  id: number;
  file: PickedFile;
  state: 'sending' | 'sent' | 'failed';
  /** 0 to 100. Only the server's answer sets 100. */
  percent: number;
  /** Bytes sent so far. */
  loaded: number;
  /** What the server gave for the file, once it is sent. */
  reply?: Reply | null;
  /** Why the file was not taken. */
  failure?: string;
}

export interface UploadProgress {
  loaded: number;
  total?: number;
}

interface UploadSource<Reply> {
  pick: () => Promise<PickedFile | null>;
  /** Any status from 200 to 299 is a success. */
  send: (file: PickedFile, onProgress: (progress: UploadProgress) => void, isRetry: boolean) => Promise<Outcome<Reply>>;
}

/** All bytes are sent long before the server answers. So the figure stays below 100 and moves a little near the end. */
function percentOf({ loaded, total }: UploadProgress) {
  const most = 90 + Math.floor(Math.random() * 9);
  return Math.min(Math.floor((loaded * 100) / (total || 1)), most);
}

/** A refusal has a reason for the user; an error of the server or the line has none. */
function failureOf(response: ApiError['response']) {
  const reason = response && response.status < 500 && response.data?.message;
  return reason ? `Upload failed: ${reason}` : 'Upload failed';
}

/**
 * Files that go to the server as soon as they are picked, each in its own time. It shows no message and knows no limit:
 * count the rows before `add`. The list ends with the component that holds it.
 */
export function useUploads<Reply>({ pick, send }: UploadSource<Reply>) {
  const [uploads, setUploads] = useState<Upload<Reply>[]>([]);
  const lastId = useRef(0);
  const running = useRef(new Set<number>());

  // A change for a removed row is ignored.
  const change = (id: number, news: Partial<Upload<Reply>>) =>
    setUploads((rows) => rows.map((row) => (row.id === id ? { ...row, ...news } : row)));

  const transfer = async (id: number, file: PickedFile, isRetry: boolean) => {
    running.current.add(id);
    const onProgress = (progress: UploadProgress) =>
      change(id, { percent: percentOf(progress), loaded: progress.loaded });
    const outcome = await send(file, onProgress, isRetry).catch(() => undefined);
    running.current.delete(id);
    const isSent = outcome?.status !== undefined && outcome.status >= 200 && outcome.status < 300;
    if (isSent) change(id, { state: 'sent', percent: 100, reply: outcome.data?.data });
    else change(id, { state: 'failed', percent: 0, failure: failureOf(outcome?.response) });
  };

  /** Resolves when the picker has closed. The upload may still be running. */
  const add = async () => {
    const file = await pick().catch(() => null);
    if (!file) return;
    lastId.current += 1;
    const id = lastId.current;
    setUploads((rows) => [...rows, { id, file, state: 'sending', percent: 0, loaded: 0 }]);
    void transfer(id, file, false);
  };

  /** Sends the file of a failed row again. */
  const retry = (id: number) => {
    const row = uploads.find((upload) => upload.id === id);
    if (row?.state !== 'failed' || running.current.has(id)) return;
    change(id, { state: 'sending', percent: 0, loaded: 0 });
    void transfer(id, row.file, true);
  };

  /** Takes the row off the list, without a request. */
  const remove = (id: number) => setUploads((rows) => rows.filter((row) => row.id !== id));

  return { uploads, add, retry, remove };
}
