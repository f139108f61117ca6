/*
 * Tells which document group a verification source belongs to. `GreenIdSources` uses the answer as
 * the name of one of its own fields, so the group values must match those names.
 */
import { GreenIdSourceGroupEnum, GreenIdSourceIdEnum } from '../../base/AppEnums';

const { LICENCE, MEDICARE, PASSPORT, VISA } = GreenIdSourceGroupEnum;

/**
 * The `Record` type demands an entry for each source id, so a new enum member won't compile until
 * it is given a group or null.
 */
const groups: Record<GreenIdSourceIdEnum, GreenIdSourceGroupEnum | null> = {
  [GreenIdSourceIdEnum.REGODVS]: null,
  [GreenIdSourceIdEnum.ACTREGODVS]: LICENCE,
  [GreenIdSourceIdEnum.NSWREGODVS]: LICENCE,
  [GreenIdSourceIdEnum.NTREGODVS]: LICENCE,
  [GreenIdSourceIdEnum.QLDREGODVS]: LICENCE,
  [GreenIdSourceIdEnum.SAREGODVS]: LICENCE,
  [GreenIdSourceIdEnum.TASREGODVS]: LICENCE,
  [GreenIdSourceIdEnum.VICREGODVS]: LICENCE,
  [GreenIdSourceIdEnum.WAREGODVS]: LICENCE,
  [GreenIdSourceIdEnum.MEDICAREDVS]: MEDICARE,
  [GreenIdSourceIdEnum.PASSPORTDVS]: PASSPORT,
  [GreenIdSourceIdEnum.VISADVS]: VISA,
  [GreenIdSourceIdEnum.MANUAL]: null,
};

/** The document group of a verification source; null for a source that is no document of its own. */
export function mapSourceIdToGroup(sourceId: string) {
  return groups[sourceId as GreenIdSourceIdEnum] ?? null;
}
