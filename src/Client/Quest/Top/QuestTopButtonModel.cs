namespace VEM.Quest;

/// <summary>What the button of one family of quests shows.</summary>
public sealed class QuestTopButtonModel(QuestType family, QuestContentEntity content)
{
    const int Running = 1;
    const int RewardsOnly = 2;

    QuestEventContentEntity? Events => content as QuestEventContentEntity;

    public QuestType Family => family;
    public QuestContentEntity Content => content;

    /// <summary>The family has opened, and the player has yet to see its lock break.</summary>
    public bool IsFirstUnlock { get; set; }

    public bool IsUnlocked => content.is_unlock == 1 && !IsFirstUnlock;
    public string UnlockText => content.unlock_condition;
    public bool Badged => content.is_batch == 1;
    public IReadOnlyList<string> CampaignTexts => IsUnlocked ? [.. content.campaign_list.Select(each => each.name).Distinct()] : [];

    /// <summary>Empty without a period.</summary>
    public string DateText => Events?.end_date_text ?? "";
    public bool IsProgress => Events?.event_status == Running;

    public string DateTitle =>
        Events?.event_status switch
        {
            Running => "開催期間",
            RewardsOnly => "報酬受取期間",
            _ => "",
        };
}
