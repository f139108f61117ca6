/** The parameters of a link, as the link service reports them. */
export type LinkParams = Record<string, unknown>;

/** What a link brings its page. */
export type LinkData = { tarvelAppCustomData?: unknown; journeyType?: unknown };

/** An object, or else the raw text: parsed as a number, a long token would change. */
function read(text: string) {
  const plain = text.replace(/[“”]/g, '"');
  try {
    const value = JSON.parse(plain);
    return typeof value === 'object' && value ? value : plain;
  } catch {
    return plain;
  }
}

export function getData(params: LinkParams): LinkData | null {
  const { tarvel_app_custom_data: customData, journey_type: journeyType } = params;
  if (!customData && !journeyType) return null;
  return {
    ...(Boolean(customData) && {
      tarvelAppCustomData: typeof customData === 'object' ? customData : read(String(customData)),
    }),
    ...(Boolean(journeyType) && { journeyType }),
  };
}

/** The fields of custom data that is an object; none for a token. */
export const fieldsOf = (data: LinkData | null): Record<string, any> =>
  typeof data?.tarvelAppCustomData === 'object' ? { ...data.tarvelAppCustomData } : {};
