namespace VEM.Server;

/// <summary>The sisters that a player has, in the order in which they came.</summary>
[Document("sisters")]
public sealed class SisterBook
{
    public List<OwnedSister> Sisters { get; set; } = [];

    public OwnedSister? Find(int id) => Sisters.Find(owned => owned.Id == id);

    internal void Add(OwnedSister owned) => Sisters.Add(owned with { Serial = Sisters.Count + 1 });
}

/// <summary>A sister that a player has.</summary>
public sealed record OwnedSister
{
    [KeyOf(typeof(SisterTable))]
    public required int Id { get; init; }

    /// <summary>Rises in the order in which the player gained them.</summary>
    public int Serial { get; init; }
    public int SupportLevel { get; set; } = 1;
    public int ActiveLevel { get; set; } = 1;

    /// <summary>Her extra support is released.</summary>
    public bool HasExtra { get; set; }

    /// <summary>No list has shown her yet.</summary>
    public bool IsNew { get; set; }

    public Sister Who => SisterTable.Get(Id);

    /// <summary>At the end of every way of growing.</summary>
    public static OwnedSister FullyGrown(int id) =>
        new()
        {
            Id = id,
            SupportLevel = SisterGrowth.Values.MaxSkillLevel,
            ActiveLevel = SisterGrowth.Values.MaxSkillLevel,
            HasExtra = true,
        };
}
