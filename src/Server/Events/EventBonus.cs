namespace VEM.Server;

/// <summary>Which characters make an event's items drop more often, and by how many percent.</summary>
public sealed record EventBonus
{
    [KeyOf(typeof(CharacterTable), Keys = true)]
    public Dictionary<int, int> Characters
    {
        get => Percent == 0 ? field : ofCamp ??= CharacterTable.All.Where(IsOfCamp).ToDictionary(who => who.Id, _ => Percent);
        init;
    } = [];

    Dictionary<int, int>? ofCamp;

    /// <summary>In place of <see cref="Characters"/>: the bonus that all of a camp have.</summary>
    public int Percent { get; init; }

    /// <summary>Null for all characters.</summary>
    public Camp? Camp { get; init; }

    [KeyOf(typeof(SisterTable), Keys = true)]
    public Dictionary<int, int> Sisters { get; init; } = [];

    bool IsOfCamp(Character who) => Camp is not { } camp || who.Camps.Contains(camp);

    public int OfCharacter(int id) => Characters.GetValueOrDefault(id);

    public int OfSister(int id) => Sisters.GetValueOrDefault(id);

    public int Of(BattleTeam team) =>
        team.Members.Sum(member => OfCharacter(member.Character.Id)) + team.Sisters.Sum(sister => OfSister(sister.Id));
}
