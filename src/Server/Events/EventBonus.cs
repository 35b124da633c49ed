namespace VEM.Server;

/// <summary>Which characters make an event's items drop more often, and by how many percent.</summary>
public sealed record EventBonus
{
    [KeyOf(typeof(CharacterTable), Keys = true)]
    public Dictionary<int, int> Characters { get; init; } = [];

    [KeyOf(typeof(SisterTable), Keys = true)]
    public Dictionary<int, int> Sisters { get; init; } = [];

    public int OfCharacter(int id) => Characters.GetValueOrDefault(id);

    public int OfSister(int id) => Sisters.GetValueOrDefault(id);

    public int Of(BattleTeam team) =>
        team.Members.Sum(member => OfCharacter(member.Character.Id)) + team.Sisters.Sum(sister => OfSister(sister.Id));
}
