import type { KypData } from '@/api/types/policies';

/** The variant of the plan that is explained; none while the user has to choose one. */
export function shownVariant({ kypTemplateData, planVariant }: KypData) {
  const [first, ...others] = kypTemplateData ?? [];
  return first && others.length === 0 ? (first.planVariant ?? 'default') : planVariant;
}

export function shownTemplate({ kypTemplateData, planVariant }: KypData) {
  const templates = kypTemplateData ?? [];
  return planVariant && templates.length > 1
    ? templates.find((template) => template.planVariant === planVariant)
    : templates[0];
}

export const variantsOf = ({ kypTemplateData }: KypData) =>
  (kypTemplateData ?? []).flatMap(({ planVariant }) => planVariant ?? []);
