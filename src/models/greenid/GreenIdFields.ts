import { mapFieldToGroup } from './mapFieldToGroup';

/** One input of a document's form. A field with choices sends back the value of an item and shows its name. */
export type GreenIdFieldRecord = { name: string; selectItem?: { value: string; name: string }[] };

/** The form fields of the documents, by group. */
export class GreenIdFields {
  readonly licence: GreenIdFieldRecord[] = [];
  readonly medicare: GreenIdFieldRecord[] = [];
  readonly passport: GreenIdFieldRecord[] = [];
  readonly visa: GreenIdFieldRecord[] = [];
  readonly manual: GreenIdFieldRecord[] = [];

  private constructor(fields: GreenIdFieldRecord[]) {
    for (const field of fields) this.add(field);
  }

  static Construct(fields: GreenIdFieldRecord[]) {
    return new GreenIdFields(fields);
  }

  add(field: GreenIdFieldRecord) {
    const group = mapFieldToGroup(field.name);
    if (group) this[group].push(field);
  }

  find(name: string) {
    const group = mapFieldToGroup(name);
    return group ? this[group].find((field) => field.name === name) : undefined;
  }

  get licenceFields() {
    return this.licence;
  }

  get medicareFields() {
    return this.medicare;
  }

  get passportFields() {
    return this.passport;
  }

  get visaFields() {
    return this.visa;
  }

  get manualFields() {
    return this.manual;
  }
}
