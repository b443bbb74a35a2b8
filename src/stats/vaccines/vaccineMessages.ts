/*
 * Holds the texts that the vaccine pages share, among them those for the hub's cards, the FAQ,
 * regional information, the questionnaire, vaccination status and appointments. Each is a
 * react-intl descriptor with an id and an English default. The header is imported ready-made and
 * the others are defined here, but all end up in one object, so callers read them in the same way.
 * Texts with a placeholder need a value of that name from the caller: `vaccineName`,
 * `vaccineDisplay` or `distanceInKm`.
 */
import { defineMessages } from 'react-intl';
import { vaccinesHeader } from '@/content/vaccinesHeader';

/**
 * The spread follows `vaccinesHeader`, so a message of that name among the others would replace
 * the shared one. Keys and ids can differ, as in `allTab`, whose id ends in `faq.all`;
 * translations depend on the id. With "Corvelis" as `vaccineDisplay`,
 * `singleVaccineReceivedHeader` reads "You have received the Corvelis vaccine".
 * `receivedVaccineDescription` and `adverseEventDescription` have the same wording under separate
 * ids, so a change to one leaves the other as it is. `askUs` ends with a space because its
 * sentence goes on after it. The tests find several elements by these defaults, such as "Your
 * status", so rewording can break them.
 */
export const vaccineMessages = {
  // Defined in its own file, so that the home screen can use it without loading the other messages.
  vaccinesHeader,
  ...defineMessages({
    vaccinationsIntro: {
      id: 'omv.containers.vaccines.vaccinationsIntro',
      defaultMessage:
        'There has been a lot in the news about vaccines and we know it can be confusing, overwhelming and exciting. We want to help you understand the different vaccines and discover when they will be available to you, your family, and your community.',
    },
    yourStatusHeader: {
      id: 'omv.containers.vaccines.yourStatusHeader',
      defaultMessage: 'Your status',
    },
    yourItemsHeader: {
      id: 'omv.containers.vaccines.yourItemsHeader',
      defaultMessage: 'Your items',
    },
    vaccineResourcesHeader: {
      id: 'omv.containers.vaccines.vaccineResourcesHeader',
      defaultMessage: 'Vaccine Resources',
    },
    understandPriorityHeader: {
      id: 'omv.containers.vaccines.understandPriorityHeader',
      defaultMessage: 'Understand when I can get vaccinated',
    },
    understandPriorityDescription: {
      id: 'omv.containers.vaccines.understandPriorityDescription',
      defaultMessage:
        'Use this tool to find out approximately when the vaccines will be available to you.',
    },
    understandImmunizationPlanHeader: {
      id: 'omv.containers.vaccines.understandImmunizationPlanHeader',
      defaultMessage: 'COVID-19 Immunization Plan',
    },
    understandImmunizationPlanDescription: {
      id: 'omv.containers.vaccines.understandImmunizationPlanDescription',
      defaultMessage: 'Understand the COVID-19 immunization phases for Estrevale.',
    },
    helpFamilyMemberHeader: {
      id: 'omv.containers.vaccines.helpFamilyMemberHeader',
      defaultMessage: 'Help a friend or family member',
    },
    helpFamilyMemberDescription: {
      id: 'omv.containers.vaccines.helpFamilyMemberDescription',
      defaultMessage:
        'Use this tool to find out approximately when your friend, family or loved one can get a vaccine.',
    },
    vaccinesFaqHeader: {
      id: 'omv.containers.vaccines.vaccinesFaqHeader',
      defaultMessage: 'Vaccines Frequently Asked Questions',
    },
    vaccinesFaqDescription: {
      id: 'omv.containers.vaccines.vaccinesFaqDescription',
      defaultMessage: 'Find answers to the most commonly asked questions about vaccines.',
    },
    regionalInfoHeader: {
      id: 'omv.containers.vaccines.regionalInfoHeader',
      defaultMessage: 'Regional Information',
    },
    regionalInfoDescription: {
      id: 'omv.containers.vaccines.regionalInfoDescription',
      defaultMessage:
        'There has been a lot of information about vaccines from across the country. We want to help you get information related to your health region.',
    },
    evRegionalInfoHeader: {
      id: 'omv.containers.vaccines.evRegionalInfoHeader',
      defaultMessage: 'Provincial Information',
    },
    evRegionalInfoDescription: {
      id: 'omv.containers.vaccines.evRegionalInfoDescription',
      defaultMessage:
        'Resources for E.V. residents about COVID-19 vaccines and the province’s immunization program.',
    },
    receivedVaccineHeader: {
      id: 'omv.containers.vaccines.receivedVaccineHeader',
      defaultMessage: 'Report about your vaccination',
    },
    receivedVaccineDescription: {
      id: 'omv.containers.vaccines.receivedVaccineDescription',
      defaultMessage:
        'Complete a daily check-in to report any adverse events you may have experienced.',
    },
    adverseEventHeader: {
      id: 'omv.containers.vaccines.adverseEventHeader',
      defaultMessage: 'Received your vaccine?',
    },
    adverseEventDescription: {
      id: 'omv.containers.vaccines.adverseEventDescription',
      defaultMessage:
        'Complete a daily check-in to report any adverse events you may have experienced.',
    },
    findOutButton: { id: 'omv.containers.vaccines.findOutButton', defaultMessage: 'Find out' },
    completeQuestionnaireButton: {
      id: 'omv.containers.vaccines.completeQuestionnaireButton',
      defaultMessage: 'Complete questionnaire',
    },
    faqPageHeader: { id: 'omv.containers.vaccines.faqPageHeader', defaultMessage: 'Vaccines FAQ' },
    faqPageDescription: {
      id: 'omv.containers.vaccines.faqPageDescription',
      defaultMessage:
        "There has been a lot in the news about vaccines and we know it can be confusing, overwhelming and exciting. We want to help you understand them and then empower you to decide if getting a vaccine is right for you, for your family and for your community. Below you'll find answers to the most commonly asked questions about the vaccines.",
    },
    regionalInfoPageHeader: {
      id: 'omv.containers.vaccines.regionalInfoPageHeader',
      defaultMessage: 'Find regional specific information',
    },
    regionalInfoPageDescription: {
      id: 'omv.containers.vaccines.regionalInfoPageDescription',
      defaultMessage:
        'Find the most up-to-date information about vaccines specific to a health region.',
    },
    postalCodeHeader: {
      id: 'omv.containers.vaccines.postalCodeHeader',
      defaultMessage: 'Provide your postal code',
    },
    postalCodeDescription: {
      id: 'omv.containers.vaccines.postalCodeDescription',
      defaultMessage: 'Postal code (at least three digits)',
    },
    postalCodeSearchPlaceholder: {
      id: 'omv.containers.vaccines.postalCodeSearchPlaceholder',
      defaultMessage: 'Search postal code',
    },
    clearSearch: { id: 'omv.containers.vaccines.clearSearch', defaultMessage: 'Clear' },
    vaccineQuestionnaireHeader: {
      id: 'omv.containers.vaccines.vaccineQuestionnaireHeader',
      defaultMessage: 'Vaccine Questionnaire',
    },
    vaccineQuestionnaireDescription: {
      id: 'omv.containers.vaccines.vaccineQuestionnaireDescription',
      defaultMessage:
        'Welcome to our vaccine prioritization questionnaire. Answering these questions will help you determine when a vaccine will be available for you.',
    },
    trelVoVaccines: {
      id: 'omv.containers.vaccines.trelVoVaccines',
      defaultMessage: 'Back to COVID-19 vaccines page',
    },
    reportedVaccineText: {
      id: 'omv.containers.vaccines.reportedVaccineText',
      defaultMessage:
        'You have reported receiving the {vaccineName} vaccine. Complete a daily check-in for 7 days to report any adverse events you may be experiencing.',
    },
    singleVaccineReceivedHeader: {
      id: 'omv.containers.vaccines.singleVaccineReceivedHeader',
      defaultMessage: 'You have received the {vaccineDisplay} vaccine',
    },
    multipleVaccinesReceivedHeader: {
      id: 'omv.containers.vaccines.multipleVaccinesReceivedHeader',
      defaultMessage: 'You have completed all required doses for the {vaccineDisplay} vaccine',
    },
    goToVaccinesPageButtonText: {
      id: 'omv.containers.vaccines.goToVaccinesPageButtonText',
      defaultMessage: 'Go to COVID-19 vaccines page',
    },
    appointmentHeader: {
      id: 'omv.containers.vaccines.appointmentHeader',
      defaultMessage: 'Vaccine Appointments',
    },
    appointmentNoUpcoming: {
      id: 'omv.containers.vaccines.appointmentNoUpcoming',
      defaultMessage:
        'You have no upcoming appointments. Book a new appointment to receive your vaccine.',
    },
    appointmentBookButton: {
      id: 'omv.containers.vaccines.appointmentBookButton',
      defaultMessage: 'Book an appointment',
    },
    appointmentBookHeader: {
      id: 'omv.containers.vaccines.appointmentBookHeader',
      defaultMessage: 'Book an appointment to receive your vaccine',
    },
    appointmentBookDescription: {
      id: 'omv.containers.vaccines.appointmentBookDescription',
      defaultMessage: 'Vaccines are available to you now. Schedule an appointment here.',
    },
    locationDistance: {
      id: 'omv.containers.vaccines.locationDistance',
      defaultMessage: 'Distance: {distanceInKm} km',
    },
    askUs: {
      id: 'omv.containers.vaccines.faq.askUs',
      defaultMessage: "Didn't find what you were looking for? Find more answered questions in the ",
    },
    askUsLink: {
      id: 'omv.containers.vaccines.faq.askUsLink',
      defaultMessage: ' "Ask Us" category for the COVID-19 vaccine',
    },
    allTab: {
      id: 'omv.containers.vaccines.faq.all',
      defaultMessage: 'All',
      description: 'Indicates the category that contains all of the questions',
    },
    lastUpdated: { id: 'omv.containers.vaccines.faq.lastUpdated', defaultMessage: 'Last updated:' },
    healthProfessionalResourceTitle: {
      id: 'omv.containers.vaccines.faq.healthProfessionalResourceTitle',
      defaultMessage: 'Vaccine Resources for Health Professionals',
    },
    healthProfessionalResourceHeader: {
      id: 'omv.containers.vaccines.faq.healthProfessionalResourceHeader',
      defaultMessage: 'Up-to-date Vaccine Information',
    },
    healthProfessionalResourceDescription: {
      id: 'omv.containers.vaccines.faq.healthProfessionalResourceDescription',
      defaultMessage:
        'Access to up-to-date vaccine resources specifically for health professionals.',
    },
  }),
};
