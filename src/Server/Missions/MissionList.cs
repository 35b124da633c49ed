namespace VEM.Server;

/// <summary>Where a list is shown. The numbers are the wire's <c>mission_type</c>.</summary>
public enum MissionListKind
{
    // The tabs of the mission screen.
    Beginner = 1,
    Daily = 2,
    Weekly = 3,
    Achievement = 4,

    /// <summary>A group on the special tab.</summary>
    Group = 5,

    // Each has an icon at home.
    BeginnerCampaign = 6,
    SpecialCampaign = 7,
    ComebackCampaign = 8,

    // The tabs of an event's popup.
    EventDaily = 9,
    Event = 10,
}

/// <summary>Missions that open, begin afresh and end together.</summary>
/// <param name="Missions">In the order in which they are shown.</param>
public sealed record MissionList(int Id, MissionListKind Kind, string Name, Mission[] Missions)
{
    /// <summary>The calendar row with whose runs it opens, each time with fresh progress; null for one that stays.</summary>
    [KeyOf(typeof(Calendar))]
    public string? Period { get; init; }

    [Asset("Sprites/Stamp/{0}.png")]
    public string Stamp { get; init; } = "clear_stamp_01";

    /// <summary>A group's picture.</summary>
    [Asset("Sprites/Banner/L/{0}.png")]
    public string Banner { get; init; } = "";

    /// <summary>The item without which a group is locked.</summary>
    [KeyOf(typeof(ItemTable))]
    public int Key { get; init; }

    /// <summary>The purchase shop that sells the key; 0 once it is withdrawn from sale.</summary>
    public int Shop { get; init; }

    /// <summary>The event that it belongs to.</summary>
    public int Quest { get; init; }

    public MissionCampaign? Campaign { get; init; }

    internal bool IsOnMissionScreen => Kind <= MissionListKind.Group;
}

/// <summary>What a campaign has beside its missions.</summary>
/// <param name="Coins">Its missions pay them; so many earn the completion reward, and are not spent on it.</param>
public sealed record MissionCampaign([Asset(AssetAttribute.Portrait)] int Character, string Note, Reward Coins, Reward Reward)
{
    public bool IsTransformed { get; init; }
}
