namespace VEM.Server;

/// <summary>A character that a player has.</summary>
public sealed class OwnedCharacter
{
    public int Id { get; set; }
    public int Level { get; set; } = 1;

    /// <summary>Gathered towards the next level.</summary>
    public int Exp { get; set; }
    public int LoveLevel { get; set; } = 1;
    public int LoveExp { get; set; }
}

/// <summary>The characters that a player has. Who they are stands in <c>content/Recipes/Characters.json</c>.</summary>
public sealed class Roster
{
    public List<OwnedCharacter> Characters { get; set; } = [.. Tables.Read<OwnedCharacter[]>("World/Roster")];

    public OwnedCharacter? Find(int id) => Characters.Find(owned => owned.Id == id);
}
