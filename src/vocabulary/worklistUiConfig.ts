/**
 * Picks summary page codes: patients and clinicians get their own list if one is set, even an
 * empty one; otherwise the shared codes apply, followed by any audience name.
 */
export type WorklistUiConfig = {
  summaryPages?: { code: string }[];
  patientSummaryPages?: string[];
  clinicianSummaryPages?: string[];
};

function getSummaryPages(config?: WorklistUiConfig | null, audience?: string): string[] {
  if (audience === 'patient' && config?.patientSummaryPages) return config.patientSummaryPages;
  if (audience === 'clinician' && config?.clinicianSummaryPages)
    return config.clinicianSummaryPages;
  const codes = config?.summaryPages?.map(({ code }) => code) ?? [];
  return audience ? [...codes, audience] : codes;
}

export const WorklistUiConfig = { getSummaryPages };
