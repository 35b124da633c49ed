namespace VEM.Server;

/// <summary>The player's sisters, in the order in which they were obtained.</summary>
[Document("sisters")]
public sealed class SisterBook
{
    public List<OwnedSister> Sisters { get; set; } = [];

    public OwnedSister? Find(int id) => Sisters.Find(owned => owned.Id == id);

    internal void Add(OwnedSister owned) => Sisters.Add(owned with { Serial = Sisters.Count + 1 });
}

/// <summary>A sister that the player has.</summary>
public sealed record OwnedSister
{
    [KeyOf(typeof(SisterTable))]
    public required int Id { get; init; }

    /// <summary>Numbers the sisters in the order in which they were obtained.</summary>
    public int Serial { get; init; }
    public int SupportLevel { get; set; } = 1;
    public int ActiveLevel { get; set; } = 1;

    /// <summary>Whether her extra support has been released.</summary>
    public bool HasExtra { get; set; }

    /// <summary>Whether she has not been shown in any list yet.</summary>
    public bool IsNew { get; set; }

    public Sister Who => SisterTable.Get(Id);

    /// <summary>The sister at maximum growth.</summary>
    public static OwnedSister FullyGrown(int id) =>
        new()
        {
            Id = id,
            SupportLevel = SisterGrowth.Values.MaxSkillLevel,
            ActiveLevel = SisterGrowth.Values.MaxSkillLevel,
            HasExtra = true,
        };
}
