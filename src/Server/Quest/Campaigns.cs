using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a campaign can increase.</summary>
public enum Boost
{
    Exp,
    Love,
    Coins,
    Drops,
}

/// <summary>What campaigns and bonuses add to a stage's rewards, in percent.</summary>
public sealed record Boosts(params (Boost Kind, int Percent)[] Added)
{
    public int Raise(Boost kind, int value) =>
        (int)(value * (100L + Added.Where(each => each.Kind == kind).Sum(each => each.Percent)) / 100);
}

/// <summary>
/// A campaign during which something is increased. The home screen and the quest screen show it, and the stages apply it.
/// </summary>
/// <param name="Link">Where it leads; null for nowhere.</param>
/// <param name="Period">The calendar row during which it runs; null for a permanent one.</param>
/// <param name="Quest">The quest family to which it applies. The campaign is locked as long as the family is.</param>
/// <param name="Difficulty">The difficulty to which it applies; null for all.</param>
/// <param name="Chapter">The main quest's chapter to which it applies; 0 for all.</param>
/// <param name="Adds">The increases, in percent.</param>
public sealed record Campaign(
    int Id,
    string Name,
    string Detail,
    [Asset("Sprites/Campaign/{0}.png")] string Icon,
    Link? Link = null,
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
            move_type = (int)(Link?.Move ?? MoveType.None),
            move_value = Link?.Id ?? 0,
            is_release_contents = (Lock(call) is null).AsFlag(),
            contents_unlock_condition_text = Lock(call) ?? "",
        };

    /// <summary>Why the player can't use it yet; null if they can.</summary>
    public string? Lock(Call call) =>
        Difficulty == VEM.Server.Difficulty.Hard ? call.LockOf(Unlocks.Find(Unlocks.Hard)) : call.LockOf(Quest);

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
            move_type = (int)(Link?.Move ?? MoveType.None),
            move_value = Link?.Id ?? 0,
        };

    string EndText(Call call) => Period is null ? "" : TimeText.Until(call.RunOf(Period).LastMinute);
}

/// <summary>All campaigns, from <c>content/World/Campaigns</c>.</summary>
public static class Campaigns
{
    static readonly IReadOnlyDictionary<int, Campaign> all = Tables.ReadRows("World/Campaigns", (Campaign campaign) => campaign.Id);

    public static IEnumerable<Campaign> RunningCampaigns(this Call call) =>
        all.Values.Where(campaign => call.IsRunning(campaign.Period)).OrderBy(campaign => campaign.Id);

    /// <summary>What today's campaigns add to the rewards of a quest family's stages.</summary>
    /// <param name="chapter">The chapter of the main quest.</param>
    public static Boosts BoostsFor(this Call call, QuestKind kind, Difficulty difficulty = Difficulty.Normal, int chapter = 0) =>
        new([
            .. call.RunningCampaigns()
                .Where(campaign => campaign.Quest == kind && (campaign.Difficulty ?? difficulty) == difficulty)
                .Where(campaign => campaign.Chapter == 0 || campaign.Chapter == chapter)
                .SelectMany(campaign => campaign.Adds ?? [])
                .Select(each => (each.Key, each.Value)),
        ]);
}
