import { emergencyContact, familyDoctor, insuranceAgent, mechanic } from '@/assets/sos/pictures';

/** The roles of the emergency contacts, in the order of the set-up's steps. */
export const roles = [
  {
    step: 1,
    name: 'Emergency contact',
    list: 'emergencyContactDetails',
    chosen: 'selectedContactsStep1',
    /** In the names of events. */
    word: 'emergency',
    add: 'Add emergency contact',
    use: 'Your go-to person in an emergency',
    chip: 'Emergency',
    picture: emergencyContact,
  },
  {
    step: 2,
    name: 'Family Doctor',
    list: 'familyDoctorDetails',
    chosen: 'selectedContactsStep2',
    word: 'doctor',
    add: 'Add family doctor',
    use: 'Instant connect for medical help',
    chip: 'Family doctor',
    picture: familyDoctor,
  },
  {
    step: 3,
    name: 'Insurance agent',
    list: 'insuranceAgentDetails',
    chosen: 'selectedContactsStep3',
    word: 'agent',
    add: 'Add your insurance agent',
    use: 'Get help with insurance paperwork',
    chip: 'Insurance agent',
    picture: insuranceAgent,
  },
  {
    step: 4,
    name: 'Mechanic',
    list: 'mechanicDetails',
    chosen: 'selectedContactsStep4',
    word: 'mechanic',
    add: 'Add your mechanic',
    use: 'Quick connect for vehicle repairs',
    chip: 'Mechanic',
    picture: mechanic,
  },
] as const;

export type Role = (typeof roles)[number];
