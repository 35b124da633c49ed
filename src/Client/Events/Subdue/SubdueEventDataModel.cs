namespace VEM.Events;

/// <summary>The popup that a player has left for a character's detail, and is to find open again.</summary>
public enum SubdueEventDefaltPopup
{
    None = 0,
    GetRewardPopup = 1,
    RewardPopup = 2,
}

/// <summary>A ladder of bosses with its coin, its tickets and its reward tracks, and perhaps a damage challenge.</summary>
public sealed class SubdueEventDataModel : EventDataModel
{
    const int Uncounted = -1;

    SubdueEventTopEntity top = new();

    public EventItemData CoinData { get; private set; } = new(new());

    /// <summary>The stages that have been reached, the lowest first.</summary>
    public IReadOnlyList<SubdueStage> StageList { get; private set; } = [];

    /// <summary>The position of the stage whose boss is half beaten; -1 for none.</summary>
    public int ChallengeIndex { get; private set; } = -1;

    /// <summary>The personal one first.</summary>
    public EventRewardEntity[] RewardDatas { get; private set; } = [];

    /// <summary>
    /// The steps that are still to be announced, as they were given: a later answer no longer tells that a companion has become pieces.
    /// </summary>
    public EventAchevedEntity[] NewSteps { get; private set; } = [];
    public SubdueEventDefaltPopup DefaultPopup { get; set; }
    public bool HasCounts => top.subjugation_count != Uncounted;
    public int SubjugationCount => top.subjugation_count;
    public int AllSubjugationCount => top.all_subjugation_count;
    public string AllSubjugationStamp => top.all_subjugation_stamp;

    /// <summary>Null for an event without one.</summary>
    public SubdueChallenge? DamageChallenge { get; private set; }

    /// <summary>Its lock is open, and the player has not seen it break.</summary>
    public bool IsDamageChallengeFirstView { get; set; }

    public void InjectData(SubdueEventTopEntity answer)
    {
        Take(top = answer);
        CoinData = new(top.exchange_item_data);
        // Stages that cost the same item share its count.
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
        IsDamageChallengeFirstView |= top.is_first_view_damage_challenge_stage > 0;
    }

    /// <summary>Raises the coin and the tickets by what rewards hold of them.</summary>
    public void Receive(RewardItemEntity[] rewards)
    {
        foreach (EventItemData item in StageList.Select(stage => stage.Ticket).Distinct().Append(CoinData))
            item.Receive(rewards);
    }

    /// <summary>A damage challenge may have a place of its own.</summary>
    public override string GetBgPath() =>
        IsDamageChallenge && base.GetBgPath().Replace(".png", "2.png") is var own && AssetManager.AssetExists(own) ? own : base.GetBgPath();
}
