namespace VEM.Server;

/// <summary>The characters that a player has, in the order in which they came.</summary>
[Document("roster")]
public sealed class CharacterBook
{
    public List<OwnedCharacter> Characters { get; set; } = [];

    public OwnedCharacter? Find(int id) => Characters.Find(owned => owned.Id == id);

    /// <summary>A request that names one whom the player does not have is refused.</summary>
    public OwnedCharacter Get(int id) => Find(id) ?? throw new Refusal("所持していないキャラクターです。");

    internal void Add(OwnedCharacter owned) => Characters.Add(owned with { Serial = Characters.Count + 1 });
}

/// <summary>A character that a player has. What she wears, the pieces know: see <see cref="EquipmentBook.WornBy"/>.</summary>
public sealed record OwnedCharacter
{
    public const int StarsOfSecondForm = 3;

    [KeyOf(typeof(CharacterTable))]
    public required int Id { get; init; }

    /// <summary>Rises in the order in which the player gained them.</summary>
    public int Serial { get; init; }
    public required int Stars { get; set; }
    public int CoreLevel { get; set; }
    public int Level { get; set; } = 1;

    /// <summary>Gathered towards the next level.</summary>
    public int Exp { get; set; }

    /// <summary>How often her level's limit was released.</summary>
    public int Releases { get; set; }
    public int LoveLevel { get; set; }
    public int LoveExp { get; set; }
    public int FirstSkillLevel { get; set; } = 1;
    public int SecondSkillLevel { get; set; } = 1;

    /// <summary>No list has shown her yet.</summary>
    public bool IsNew { get; set; }

    public Character Who => CharacterTable.Get(Id);
    public int MaxLevel => CharacterGrowth.Values.Caps[Releases];

    /// <summary>The second EX skill and the second ability open with the last star.</summary>
    public bool HasSecondSkill => Stars == CharacterGrowth.Values.MaxStars;

    /// <summary>1 in her everyday dress, 2 in her battle dress.</summary>
    public int Form => Stars >= StarsOfSecondForm ? 2 : 1;

    /// <summary>As she comes.</summary>
    public static OwnedCharacter Fresh(int id) => new() { Id = id, Stars = CharacterTable.Get(id).Rarity };

    /// <summary>At the end of every way of growing.</summary>
    public static OwnedCharacter FullyGrown(int id)
    {
        CharacterGrowth growth = CharacterGrowth.Values;
        return new OwnedCharacter
        {
            Id = id,
            Stars = growth.MaxStars,
            CoreLevel = growth.MaxCoreLevel,
            Level = growth.Caps[^1],
            Releases = growth.Releases.Length,
            LoveLevel = growth.MaxLoveLevel,
            FirstSkillLevel = growth.MaxSkillLevel,
            SecondSkillLevel = growth.MaxSkillLevel,
        };
    }
}
