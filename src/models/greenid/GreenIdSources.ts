import { GreenIdSourceIdEnum } from '../../base/AppEnums';
import { AppTexts } from '../../base/AppTexts';
import { GreenIdSourceGroup, type GreenIdSourceRecord } from './GreenIdSourceGroup';
import { mapSourceIdToGroup } from './mapSourceIdToGroup';

/** The documents that may be tried, by group. The groups stand in the order in which they are offered. */
export class GreenIdSources {
  readonly licence = GreenIdSourceGroup.Construct(AppTexts.DL_NavTitle);
  readonly medicare = GreenIdSourceGroup.Construct(AppTexts.MC_NavTitle);
  readonly passport = GreenIdSourceGroup.Construct(AppTexts.AP_NavTitle);
  readonly visa = GreenIdSourceGroup.Construct(AppTexts.FP_NavTitle);
  readonly manual = GreenIdSourceGroup.Construct(AppTexts.MUTPP_Title);

  private constructor(sources: GreenIdSourceRecord[]) {
    for (const source of sources) {
      // This source stands for all licences: it carries their common attempts and is no document itself.
      if (source.sourceId === GreenIdSourceIdEnum.REGODVS) {
        this.licence.setAttempts(source.attemptsRemaining, source.totalAttempts);
      } else {
        this.add(source);
      }
    }
    for (const group of this.documents) if (group !== this.licence) group.syncAttempts();
  }

  static Construct(sources: GreenIdSourceRecord[]) {
    return new GreenIdSources(sources);
  }

  add(source: GreenIdSourceRecord) {
    const group = mapSourceIdToGroup(source.sourceId);
    if (group) this[group].add(source);
  }

  find(sourceId: string) {
    const group = mapSourceIdToGroup(sourceId);
    return group ? this[group].find(sourceId) : undefined;
  }

  private get documents() {
    return [this.licence, this.medicare, this.passport, this.visa];
  }

  /** A group without any attempts counts too: the customer may then send a photo instead. */
  get aSourceHasBeenExhausted() {
    return this.documents.some((group) => !group.hasAttemptsRemaining);
  }

  get anAttemptWasMade() {
    return this.documents.some((group) => group.hasMadeAnAttempt);
  }

  get licenceSources() {
    return this.licence.sources;
  }

  get medicareSources() {
    return this.medicare.sources;
  }

  get passportSources() {
    return this.passport.sources;
  }

  get visaSources() {
    return this.visa.sources;
  }
}
