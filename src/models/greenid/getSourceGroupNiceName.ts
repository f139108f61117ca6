import { GreenIdSourceGroupEnum } from '../../base/AppEnums';
import { AppTexts } from '../../base/AppTexts';

const names: Record<string, string | undefined> = {
  [GreenIdSourceGroupEnum.LICENCE]: AppTexts.DL_NavTitle,
  [GreenIdSourceGroupEnum.MEDICARE]: AppTexts.MC_NavTitle,
  [GreenIdSourceGroupEnum.PASSPORT]: AppTexts.AP_NavTitle,
  [GreenIdSourceGroupEnum.VISA]: AppTexts.FP_NavTitle,
};

/** What the documents of a group are called. Other values come back as they are. */
export function getSourceGroupNiceName(group: string) {
  return names[group] ?? group;
}
