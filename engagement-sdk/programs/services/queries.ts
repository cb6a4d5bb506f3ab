/**
 * Holds the GraphQL texts that ask for programs, in an older and a newer shape. A response carries
 * only the fields named in its query, so a field that code starts to read has to be added here as
 * well.
 */
export const PROGRAMS_QUERY = `query {
  programs {
    displayPrograms {
      displayProgramId displayProgramNm sso hrsProgramCd hasLark staticUrl phone
      hours { regularHoursOfOperation { scheduledDay openTime closeTime timeZone } }
      channelInquiryProgramCd channelInquiryProgramDesc isChatAvailable
      displayMessage { isEnabled code }
      indicators { incentiveStatus incentiveReward vendorName }
    }
    vendorPrograms {
      title description email groupId hasDetailScreen hyperlink_text link mobileDataAnalytics modalUrl type
      vendorCode vendorName image { hash ext } programDetails { title description }
      contact { phone_num hours_of_operation { days opens closes timezone } }
    }
  }
}`;

export const PROGRAMS_V2_QUERY = `query {
  programsv2(allPrograms: true) {
    programsv2Response { programs { id title description image links { analytics text url ssoType } } }
  }
}`;
