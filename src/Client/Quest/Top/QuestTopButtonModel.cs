namespace VEM.Quest;

/// <summary>The data for the button of one kind of quest.</summary>
public sealed class QuestTopButtonModel(QuestType family, QuestContentEntity content)
{
    const int Running = 1;
    const int RewardsOnly = 2;

    QuestEventContentEntity? Events => content as QuestEventContentEntity;

    public QuestType Family => family;
    public QuestContentEntity Content => content;

    /// <summary>Whether the kind of quest was unlocked, but the player hasn't seen the unlock animation yet.</summary>
    public bool IsFirstUnlock { get; set; }

    public bool IsUnlocked => content.is_unlock == 1 && !IsFirstUnlock;
    public string UnlockText => content.unlock_condition;
    public bool Badged => content.is_batch == 1;
    public IReadOnlyList<string> CampaignTexts => IsUnlocked ? [.. content.campaign_list.Select(each => each.name).Distinct()] : [];

    /// <summary>The text for the end of the event's period; "" for none.</summary>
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
