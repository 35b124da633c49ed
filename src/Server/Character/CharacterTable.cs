namespace VEM.Server;

/// <summary>The data in the recipe of a character or a sister that isn't about her picture.</summary>
public sealed record Persona(
    [Asset(AssetAttribute.Portrait, "Sprites/Chara/Thumb_005/L/sd_{0}_2_1.png")] int Id,
    string Name,
    string Nickname,
    CharacterAttribute Attribute,
    Role Role,
    AttackKind Attack,
    string Personality = ""
)
{
    sealed record Recipes(Persona[]? Characters = null, Persona[]? Sisters = null);

    static readonly Dictionary<int, Persona> all = Tables
        .ReadRecipes<Recipes>("Characters")
        .SelectMany(file => (file.Characters ?? []).Concat(file.Sisters ?? []))
        .ByKey("Recipes/Characters", each => each.Id);

    /// <summary>The id of the person. The same person can have several cards.</summary>
    public int CharacterId => Id / 1000;

    public static Persona? Find(int id) => all.GetValueOrDefault(id);
}

/// <summary>A character that players can have.</summary>
/// <param name="Rarity">Her initial number of stars.</param>
/// <param name="Reading">Her name in hiragana.</param>
/// <param name="Camps">The first one is the main camp.</param>
/// <param name="Piece">The item for raising her stars.</param>
/// <param name="Gifts">The three gifts that she is glad of.</param>
/// <param name="Votes">The votes that she gets from residents in a whole week of the popularity vote.</param>
/// <param name="Added">The day on which she was added, if that was after the shops opened.</param>
public sealed record Character(
    [KeyOf(typeof(Persona)), KeyOf(typeof(CharacterSkills)), KeyOf(typeof(StoryTable))] int Id,
    int Rarity,
    string Reading,
    Camp[] Camps,
    Affiliation Affiliation,
    [KeyOf(typeof(ItemTable))] int Piece,
    Aptitude Status,
    Resistances Resist,
    [KeyOf(typeof(ItemTable))] int[] Gifts,
    int Votes,
    Entrance Entrance,
    Biography Profile,
    DateOnly? Added = null,
    bool IsBoy = false
) : ICheckedRow
{
    const int LineLetters = 22;

    Persona Persona => Persona.Find(Id)!;
    public int CharacterId => Persona.CharacterId;
    public string Name => Persona.Name;
    public string Nickname => Persona.Nickname;
    public CharacterAttribute Attribute => Persona.Attribute;
    public Role Role => Persona.Role;
    public AttackKind Attack => Persona.Attack;

    string ICheckedRow.Label => $"{Id} {Persona.Find(Id)?.Name}";

    IEnumerable<string> ICheckedRow.Faults()
    {
        if (Rarity is < 1 or > GachaOdds.TopRarity)
            yield return $"The \"rarity\" is from 1 to {GachaOdds.TopRarity}, not {Rarity}.";
        if (Camps.Length == 0)
            yield return "She needs one of \"camps\".";
        if (Gifts.Distinct().Count() != 3 || Gifts.Length != 3)
            yield return "She needs three different \"gifts\".";
        if (Entrance.Pattern is < 1 or > 4)
            yield return $"The \"pattern\" of her entrance is from 1 to 4, not {Entrance.Pattern}.";
        if (Entrance.Line.Split('\n') is not [{ Length: <= LineLetters }, { Length: <= LineLetters }])
            yield return $"The \"line\" of her entrance needs two lines of up to {LineLetters} letters.";
        if (Profile.Sign is < 1 or > 12)
            yield return $"The \"sign\" is from 1 to 12, not {Profile.Sign}.";
    }
}

/// <summary>How a character is introduced when she is drawn.</summary>
/// <param name="Pattern">Which of the four transformation movies is hers, from 1.</param>
/// <param name="Line">Two lines of up to 22 letters.</param>
public sealed record Entrance(int Pattern, string Line);

/// <summary>A character's values with one star, from level 1 to the highest level.</summary>
/// <param name="Critical">In hundredths of a percent.</param>
/// <param name="ExRate">50 is average. Waits are around 18 on average, and the weight is around 30.</param>
public sealed record Aptitude(Curve Hp, Curve Attack, int Critical, int FirstEx, int ExRate, int MinWait, int MaxWait, int Weight);

/// <param name="Sign">The zodiac sign; 1 is Aries.</param>
/// <param name="Year">The school year; 0 for characters who don't go to school.</param>
public sealed record Biography(
    string Birthday,
    int Sign,
    string Star,
    int Year,
    string Committee,
    string Club,
    string Hobby,
    string Voice,
    string Text
);

/// <summary>All characters, from <c>content/World/Characters</c>.</summary>
public static class CharacterTable
{
    static readonly IReadOnlyDictionary<int, Character> characters = Tables.ReadRows("World/Characters", (Character who) => who.Id);
    static readonly Dictionary<int, Character> owners = characters.Values.ByKey("World/Characters, \"piece\"", who => who.Piece);

    public static IEnumerable<Character> All => characters.Values;

    public static Character? Find(int id) => characters.GetValueOrDefault(id);

    /// <summary>Finds the character whose stars an item raises.</summary>
    public static Character? OfPiece(int item) => owners.GetValueOrDefault(item);

    public static Character Get(int id) => characters[id];
}
