namespace VEM.Popup;

/// <summary>A campaign as the screens of event quests show it.</summary>
public sealed record EventQuestCampaignData(int CampaignType, string Name, string Detail, int LimitTime)
{
    public EventQuestCampaignData(QuestCampaignEntity campaign)
        : this(campaign.campaign_type, campaign.name, campaign.detail, 0) { }
}
