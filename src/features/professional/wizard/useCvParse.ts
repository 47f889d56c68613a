import { useEffect, useState } from 'react';

import type { CvParseResult, CvStage, CvStageInfo } from '@/data/cv/records';
import { parseCv } from '@/data/cv/service';

import type { CvFile } from './professional-draft';

export type ReportedStages = Partial<Record<CvStage, CvStageInfo>>;

interface CvParse {
  reported: ReportedStages;
  result?: CvParseResult;
  error?: unknown;
}

/** Has the server read a CV, once, for as long as the screen is there. */
export function useCvParse(file: CvFile): CvParse {
  const [parse, setParse] = useState<CvParse>({ reported: {} });
  useEffect(() => {
    const leaving = new AbortController();
    const tell = (change: (now: CvParse) => CvParse) => !leaving.signal.aborted && setParse(change);
    // The server repeats the name as it has travelled, which on phones is "CV%202026.pdf".
    const report = (stage: CvStage, info: CvStageInfo) =>
      tell((now) => ({ ...now, reported: { ...now.reported, [stage]: { ...info, fileName: file.name } } }));

    parseCv(file, report, leaving.signal).then(
      (result) => tell((now) => ({ ...now, result })),
      (error) => tell((now) => ({ ...now, error })),
    );
    return () => leaving.abort();
  }, [file]);
  return parse;
}
