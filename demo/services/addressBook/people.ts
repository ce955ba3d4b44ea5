/** Somebody in a phone's contacts, with their numbers as they were typed. */
export interface Person {
  givenName?: string | null;
  familyName?: string | null;
  numbers: string[];
}

/** As untidy as a real phone: numbers in all spellings, one twice, one too short, somebody without a name. */
export const samplePeople: Person[] = [
  { givenName: 'Ramesh', familyName: 'Gupta', numbers: ['+91 90000 20101'] },
  { givenName: 'Anjali', familyName: 'Deshmukh', numbers: ['090000-20102', '(020) 0000-2103'] },
  { givenName: 'Farhan', familyName: 'Shaikh', numbers: ['9000020104'] },
  { givenName: 'Gupta General Store', numbers: ['9000020101'] },
  { givenName: 'Lakshmi', familyName: 'Iyer', numbers: ['+919000020105'] },
  { givenName: 'milk van', numbers: ['90000 20106'] },
  { givenName: 'सुनीता', familyName: 'जोशी', numbers: ['+91 90000 20107'] },
  { givenName: 'Harpreet', familyName: 'Singh', numbers: ['9000020108'] },
  { givenName: 'Balance enquiry', numbers: ['*121#'] },
  { givenName: 'Bhavna', familyName: 'Patel', numbers: ['+91-90000-20109'] },
  { givenName: 'Venkata Subrahmanyam', familyName: 'Chintalapudi', numbers: ['9000020110'] },
  { numbers: ['9000020111'] },
  { givenName: 'Joseph', familyName: "D'Souza", numbers: ['09000020112'] },
  { givenName: 'Dr. Mehta', numbers: [] },
];

const GIVEN_NAMES =
  'Aarti Bharat Chitra Deepak Esha Ganesh Imran Kavita Manoj Nisha Pooja Suresh Vijay'.split(' ');
const FAMILY_NAMES = 'Agarwal Bhat Chavan Das Gowda Khan Kulkarni Nair Rao Reddy Shah'.split(' ');

/** So many people, each with a number of their own, from 8000000000 upwards. */
export function generatedPeople(count: number): Person[] {
  return Array.from({ length: count }, (_, index) => ({
    givenName: GIVEN_NAMES[index % GIVEN_NAMES.length],
    familyName: FAMILY_NAMES[index % FAMILY_NAMES.length],
    numbers: [`+91 ${8_000_000_000 + index}`],
  }));
}
