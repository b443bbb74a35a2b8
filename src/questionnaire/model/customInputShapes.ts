/*
 * Builds the member questions of each composite input as fresh QuestionItem objects. Each getter
 * calls `member` for its parts, and `member` goes through the setters of QuestionItem, so a part
 * ends up with the same stored type and control extension as an ordinary question. The three
 * procedure getters have the names that `procedureTypeOf` returns.
 */
import type { InputType } from './inputTypes';
import {
  CONTACT_RELATIONSHIP_OPTIONS,
  type CodeOption,
  PROCEDURE_ANXIETY_PROBLEM_OPTIONS,
  PROCEDURE_PHYSICAL_PROBLEM_OPTIONS,
  PROCEDURE_PROBLEM_OPTIONS,
} from './optionLists';
import { QuestionItem } from './questionItem';

/**
 * Starts from an empty resource, so the item has no `linkId` and no parent. For example, 'year' is
 * stored as type 'date' plus a control extension, while 'string' sets just the type.
 */
function member(inputType: InputType, options?: readonly CodeOption[]): QuestionItem {
  const item = new QuestionItem({});
  item.inputType = inputType;
  if (options) item.options = options;
  return item;
}

/**
 * The members of each composite input, created anew on every access. Never change their order:
 * stored answers identify a member only by its position.
 */
export const customInputShapes = {
  get procedure() {
    return {
      procedure: member('string'),
      problems: member('display'),
      location: member('string'),
      date: member('year'),
    };
  },
  // The first four members match those of `procedure`, so the date is at index 3 in both; the
  // extra member follows them.
  get wqhProcedure() {
    return {
      procedure: member('string'),
      problems: member('open-checkbox', PROCEDURE_PROBLEM_OPTIONS),
      location: member('string'),
      date: member('year'),
      anyProblems: member('boolean'),
    };
  },
  get evchProcedure() {
    return {
      procedure: member('string'),
      problems: member('open-checkbox', PROCEDURE_PHYSICAL_PROBLEM_OPTIONS),
      location: member('string'),
      date: member('year'),
      physicalProblems: member('open-checkbox', PROCEDURE_PHYSICAL_PROBLEM_OPTIONS),
      anxietyProblems: member('open-checkbox', PROCEDURE_ANXIETY_PROBLEM_OPTIONS),
      anyPhysicalProblems: member('boolean'),
      anyAnxietyProblems: member('boolean'),
    };
  },
  get specialist() {
    return { name: member('string'), location: member('string'), date: member('yearMonth') };
  },
  // The spread runs the `specialist` getter again and so gets new members. `type` comes after
  // them, which leaves name, location and date at indexes 0 to 2.
  get specialistWithType() {
    return { ...customInputShapes.specialist, type: member('string') };
  },
  get medication() {
    return { medication: member('string'), dose: member('string'), frequency: member('string') };
  },
  get medicationList() {
    return { medication: member('string'), reference: member('string') };
  },
  get name() {
    return { given: member('string'), middle: member('string'), family: member('string') };
  },
  get telecom() {
    return { email: member('email'), phone: member('phone'), alternatePhone: member('phone') };
  },
  get immunizationList() {
    return {
      immunization: member('string'),
      yearMonth: member('yearMonth'),
      note: member('string'),
      reference: member('string'),
    };
  },
  get address() {
    return {
      text: member('string'),
      line1: member('string'),
      line2: member('string'),
      city: member('string'),
      state: member('string'),
      postalCode: member('string'),
      country: member('string'),
      use: member('string'),
      type: member('string'),
    };
  },
  // 'name', 'address' and 'telecom' are set here just as input types; their own parts are not
  // expanded.
  get contact() {
    return {
      name: member('name'),
      relationship: member('choice', CONTACT_RELATIONSHIP_OPTIONS),
      address: member('address'),
      telecom: member('telecom'),
      role: member('choice'),
    };
  },
  get phn() {
    return { code: member('string'), value: member('string') };
  },
};
