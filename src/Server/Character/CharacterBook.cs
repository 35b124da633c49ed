namespace VEM.Server;

/// <summary>The player's characters, in the order in which they were obtained.</summary>
[Document("roster")]
public sealed class CharacterBook
{
    public List<OwnedCharacter> Characters { get; set; } = [];

    public OwnedCharacter? Find(int id) => Characters.Find(owned => owned.Id == id);

    /// <summary>Throws a refusal if the player doesn't have the character.</summary>
    public OwnedCharacter Get(int id) => Find(id) ?? throw Refusal.Notice("所持していないキャラクターです。");

    internal void Add(OwnedCharacter owned) => Characters.Add(owned with { Serial = Characters.Count + 1 });
}

/// <summary>A character that the player has. Her equipment isn't stored here: see <see cref="EquipmentBook.WornBy"/>.</summary>
public sealed record OwnedCharacter
{
    public const int StarsOfSecondForm = 3;

    [KeyOf(typeof(CharacterTable))]
    public required int Id { get; init; }

    /// <summary>Numbers the characters in the order in which they were obtained.</summary>
    public int Serial { get; init; }
    public required int Stars { get; set; }
    public int CoreLevel { get; set; }
    public int Level { get; set; } = 1;

    /// <summary>The experience since the current level.</summary>
    public int Exp { get; set; }

    /// <summary>How often her level limit was released.</summary>
    public int Releases { get; set; }
    public int LoveLevel { get; set; }
    public int LoveExp { get; set; }
    public int FirstSkillLevel { get; set; } = 1;
    public int SecondSkillLevel { get; set; } = 1;

    /// <summary>Whether she has not been shown in any list yet.</summary>
    public bool IsNew { get; set; }

    public Character Who => CharacterTable.Get(Id);
    public int MaxLevel => CharacterGrowth.Values.Caps[Releases];

    /// <summary>Whether the second EX skill and the second ability are unlocked. The last star does this.</summary>
    public bool HasSecondSkill => Stars == CharacterGrowth.Values.MaxStars;

    /// <summary>1 is her everyday dress, 2 her battle dress.</summary>
    public int Form => Stars >= StarsOfSecondForm ? 2 : 1;

    /// <summary>The character as she is obtained.</summary>
    public static OwnedCharacter Fresh(int id) => new() { Id = id, Stars = CharacterTable.Get(id).Rarity };

    /// <summary>The character at maximum growth.</summary>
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
