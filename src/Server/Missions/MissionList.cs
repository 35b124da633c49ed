namespace VEM.Server;

/// <summary>Where a list is shown. The numbers are the protocol's <c>mission_type</c>.</summary>
public enum MissionListKind
{
    // The tabs of the mission screen.
    Beginner = 1,
    Daily = 2,
    Weekly = 3,
    Achievement = 4,

    /// <summary>A group in the special tab.</summary>
    Group = 5,

    // Campaigns, each with an icon on the home screen.
    BeginnerCampaign = 6,
    SpecialCampaign = 7,
    ComebackCampaign = 8,

    // The tabs of an event's popup.
    EventDaily = 9,
    Event = 10,
}

/// <summary>A list of missions that start, reset and end together.</summary>
/// <param name="Missions">In the order in which they are shown.</param>
public sealed record MissionList(int Id, MissionListKind Kind, string Name, Mission[] Missions) : ICheckedRow
{
    /// <summary>The calendar row whose runs reset it; null for a permanent list.</summary>
    [KeyOf(typeof(Calendar))]
    public string? Period { get; init; }

    [Asset("Sprites/Stamp/{0}.png")]
    public string Stamp { get; init; } = "clear_stamp_01";

    /// <summary>A group's picture.</summary>
    [Asset("Sprites/Banner/L/{0}.png")]
    public string Banner { get; init; } = "";

    /// <summary>The item that unlocks a group.</summary>
    [KeyOf(typeof(ItemTable))]
    public int Key { get; init; }

    /// <summary>The purchase shop that sells this item; 0 when it is no longer sold.</summary>
    [KeyOf(typeof(ShopTable))]
    public int Shop { get; init; }

    /// <summary>The event to which it belongs.</summary>
    [KeyOf(typeof(EventTable))]
    public int Quest { get; init; }

    public MissionCampaign? Campaign { get; init; }

    internal bool IsOnMissionScreen => Kind <= MissionListKind.Group;

    string ICheckedRow.Label => $"{Id} {Name}";

    IEnumerable<string> ICheckedRow.Faults()
    {
        bool isOfEvent = Kind is MissionListKind.Event or MissionListKind.EventDaily;
        if (isOfEvent && (Quest == 0 || Period is null))
            yield return "A list of an event needs its \"quest\" and its \"period\".";
        foreach (Mission mission in Missions)
        {
            foreach (string fault in mission.Faults())
                yield return $"{mission.Id} {mission.Name}: {fault}";
            if (mission.After > 0 && Missions.All(other => other.Id != mission.After))
                yield return $"{mission.Id} {mission.Name}: It comes \"after\" {mission.After}, which isn't in this list.";
            // Missions still count after their event has ended, when another event of the same kind may run.
            if (Kind == MissionListKind.Event && mission.Deed is not null && mission.Subject == 0)
                yield return $"{mission.Id} {mission.Name}: The \"subject\" must say what of its event counts.";
        }
    }
}

/// <summary>What a campaign has in addition to its missions.</summary>
/// <param name="Coins">The item that its missions give, and the number needed for the completion reward. The coins aren't spent.</param>
public sealed record MissionCampaign([Asset(AssetAttribute.Portrait)] int Character, string Note, Reward Coins, Reward Reward)
{
    public bool IsTransformed { get; init; }
}
