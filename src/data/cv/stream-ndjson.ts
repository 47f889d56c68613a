import { authorizedHeaders, buildUrl } from '@/core/api/api';
import { ApiError } from '@/core/api/api-error';
import { withTimeLimit } from '@/core/api/time-limit';
import { t } from '@/i18n/t';

import { lineReader, type ReplyLine, type ResultLine } from './line-reader';

interface StreamOptions {
  path: string;
  body: FormData;
  /** Gets every line but the result, as it comes. */
  onLine: (line: ReplyLine) => void;
  signal?: AbortSignal;
  /** For the whole exchange. */
  timeoutMs?: number;
}

/** Posts something that the server works on for a while, and follows its report. Resolves to the result. */
export async function streamNdjson({
  path,
  body,
  onLine,
  signal,
  timeoutMs = 180_000,
}: StreamOptions): Promise<ResultLine> {
  const headers = await authorizedHeaders({
    Accept: 'application/x-ndjson, application/json',
    'x-no-compression': '1',
  });
  return withTimeLimit({ timeoutMs, signal }, async (attempt) => {
    const reply = await fetch(buildUrl(path), { method: 'POST', headers, body, signal: attempt });
    const lines = lineReader(onLine);
    await readText(reply, lines.add);
    return successful(lines.end(reply.status), reply.status);
  });
}

async function readText({ body }: Response, onText: (text: string) => void) {
  const reader = body?.getReader();
  const decoder = new TextDecoder();
  for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
    onText(decoder.decode(part.value, { stream: true }));
  }
  onText(decoder.decode());
}

function successful(result: ResultLine | undefined, httpStatus: number): ResultLine {
  if (result?.status && result.status >= 200 && result.status < 300) return result;
  const status = result?.status ?? httpStatus;
  const message = result?.message ?? t('common.errors.status', { status });
  throw new ApiError(message, status, result?.data, undefined, result?.code);
}
