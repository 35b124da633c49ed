namespace VEM.Events;

/// <summary>The popup that was open when the player left for a character's details. It opens again when the player returns.</summary>
public enum SubdueEventDefaltPopup
{
    None = 0,
    GetRewardPopup = 1,
    RewardPopup = 2,
}

/// <summary>
/// The data of a subdue event: its ladder of bosses, its coin, its tickets and its reward tracks. Some events also have a damage challenge.
/// </summary>
public sealed class SubdueEventDataModel : EventDataModel
{
    const int Uncounted = -1;

    SubdueEventTopEntity top = new();

    public EventItemData CoinData { get; private set; } = new(new());

    /// <summary>The stages that the player has reached, the lowest first.</summary>
    public IReadOnlyList<SubdueStage> StageList { get; private set; } = [];

    /// <summary>The position of the stage whose boss was hurt but not beaten; -1 for none.</summary>
    public int ChallengeIndex { get; private set; } = -1;

    /// <summary>The reward tracks, the player's own first.</summary>
    public EventRewardEntity[] RewardDatas { get; private set; } = [];

    /// <summary>
    /// The steps whose rewards haven't been announced yet. They are kept as they were received, because the server's later answers don't
    /// say that a character was converted into pieces.
    /// </summary>
    public EventAchevedEntity[] NewSteps { get; private set; } = [];
    public SubdueEventDefaltPopup DefaultPopup { get; set; }
    public bool HasCounts => top.subjugation_count != Uncounted;
    public int SubjugationCount => top.subjugation_count;
    public int AllSubjugationCount => top.all_subjugation_count;
    public string AllSubjugationStamp => top.all_subjugation_stamp;

    /// <summary>The damage challenge; null for an event without one.</summary>
    public SubdueChallenge? DamageChallenge { get; private set; }

    /// <summary>Whether the damage challenge was unlocked, but the player hasn't seen the animation for it yet.</summary>
    public bool IsDamageChallengeFirstView { get; set; }

    public void InjectData(SubdueEventTopEntity answer)
    {
        Take(top = answer);
        CoinData = new(top.exchange_item_data);
        // Stages that cost the same item share one object, so that they always show the same count.
        Dictionary<int, EventItemData> tickets = top
            .stage_list.Select(stage => new EventCostItemData(stage.stage_data.cost_item_data))
            .DistinctBy(ticket => ticket.ItemId)
            .ToDictionary(ticket => ticket.ItemId, EventItemData (ticket) => ticket);
        StageList = [.. top.stage_list.Select(stage => new SubdueStage(stage, tickets[stage.stage_data.cost_item_data.item_id]))];
        ChallengeIndex = Array.FindIndex(top.stage_list, stage => stage.stage_data.stage_id == top.challenge_stage_id);
        RewardDatas = top.subjugation_reward_list;
        IEnumerable<EventAchevedEntity> given = RewardDatas
            .SelectMany(track => track.achieved_list)
            .Where(step => top.get_reward_achieved_ids.Contains(step.achieved_id));
        NewSteps = [.. (DefaultPopup == SubdueEventDefaltPopup.GetRewardPopup ? NewSteps : []).UnionBy(given, step => step.achieved_id)];
        DamageChallenge = SubdueChallenge.Of(top);
        IsDamageChallengeFirstView |= top.is_first_view_damage_challenge_stage.IsSet();
    }

    /// <summary>Adds the coins and tickets among received rewards to the counts.</summary>
    public void Receive(RewardItemEntity[] rewards)
    {
        foreach (EventItemData item in StageList.Select(stage => stage.Ticket).Distinct().Append(CoinData))
            item.Receive(rewards);
    }

    /// <summary>Returns the path of the background. The damage challenge can have one of its own.</summary>
    public override string GetBgPath() =>
        IsDamageChallenge && base.GetBgPath().Replace(".png", "2.png") is var own && AssetManager.AssetExists(own) ? own : base.GetBgPath();
}
