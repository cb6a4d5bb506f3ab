/** Both generations of screens read the programs with it. */
export const PROGRAMS_QUERY = `query {
  programs {
    displayPrograms {
      displayProgramId displayProgramNm sso hrsProgramCd hasLark staticUrl phone
      hours { regularHoursOfOperation { scheduleDay openTime closeTime timeZone } }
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
