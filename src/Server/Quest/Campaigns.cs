using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a campaign can raise.</summary>
public enum Boost
{
    Exp,
    Love,
    Coins,
    Drops,
}

/// <summary>What campaigns and bonuses add to a stage's yield, in percent.</summary>
public sealed record Boosts(params (Boost Kind, int Percent)[] Added)
{
    public int Raise(Boost kind, int value) =>
        (int)(value * (100L + Added.Where(each => each.Kind == kind).Sum(each => each.Percent)) / 100);
}

/// <summary>A time in which something is better than usual. Home and the quest screen tell of it, and the stages keep its word.</summary>
/// <param name="Move">The kind of the link; 0 leads nowhere.</param>
/// <param name="Period">The calendar row with which it comes and goes; null for one that stays.</param>
/// <param name="Quest">The family that it is for, and with which it is locked.</param>
/// <param name="Difficulty">Null for all.</param>
/// <param name="Chapter">The one chapter of the main quest that it is for; 0 for all.</param>
/// <param name="Adds">In percent.</param>
public sealed record Campaign(
    int Id,
    string Name,
    string Detail,
    [Asset("Sprites/Campaign/{0}.png")] string Icon,
    int Move = 0,
    int Value = 0,
    [KeyOf(typeof(Calendar))] string? Period = null,
    QuestKind? Quest = null,
    Difficulty? Difficulty = null,
    int Chapter = 0,
    Dictionary<Boost, int>? Adds = null
)
{
    public CampaignEntity ForHome(Call call) =>
        new()
        {
            name = Name,
            detail = Detail,
            limit_time = EndText(call),
            icon_id = Icon,
            move_type = Move,
            move_value = Value,
            is_release_contents = (Lock(call) is null).AsFlag(),
            contents_unlock_condition_text = Lock(call) ?? "",
        };

    string? Lock(Call call) => Difficulty == VEM.Server.Difficulty.Hard ? call.LockOf(Unlocks.Find(Unlocks.Hard)) : call.LockOf(Quest);

    public QuestCampaignEntity ForQuests(Call call) =>
        new()
        {
            campaign_id = Id,
            target_quest_id_list = [.. MainQuestTable.Chapters.Where(chapter => chapter.Number == Chapter).Select(chapter => chapter.Id)],
            class_type = (int?)Difficulty ?? 0,
            name = Name,
            detail = Detail,
            limit_time = EndText(call),
            icon_id = Icon,
            move_type = Move,
            move_value = Value,
        };

    string EndText(Call call) => Period is null ? "" : TimeText.Until(call.RunOf(Period).LastMinute);
}

/// <summary>All campaigns, from <c>content/World/Campaigns</c>.</summary>
public static class Campaigns
{
    static readonly IReadOnlyDictionary<int, Campaign> all = Tables.ReadRows("World/Campaigns", (Campaign campaign) => campaign.Id);

    public static IEnumerable<Campaign> RunningCampaigns(this Call call) =>
        all.Values.Where(campaign => call.IsRunning(campaign.Period)).OrderBy(campaign => campaign.Id);

    /// <summary>What today's campaigns add to the stages of a family.</summary>
    /// <param name="chapter">Of the main quest.</param>
    public static Boosts BoostsFor(this Call call, QuestKind kind, Difficulty difficulty = Difficulty.Normal, int chapter = 0) =>
        new([
            .. call.RunningCampaigns()
                .Where(campaign => campaign.Quest == kind && (campaign.Difficulty ?? difficulty) == difficulty)
                .Where(campaign => campaign.Chapter == 0 || campaign.Chapter == chapter)
                .SelectMany(campaign => campaign.Adds ?? [])
                .Select(each => (each.Key, each.Value)),
        ]);
}
