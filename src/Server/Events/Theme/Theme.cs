namespace VEM.Server;

/// <summary>The data of a theme event that isn't in the <see cref="EventTable"/>: <c>content/World/Themes</c>.</summary>
/// <param name="Scores">By trophy: the score that is needed for it on its stage.</param>
public sealed record Theme([KeyOf(typeof(EventTable))] int Quest, ThemeTag[] Tags, Dictionary<int, int> Scores)
{
    static readonly IReadOnlyDictionary<int, Theme> all = Tables.ReadRows("World/Themes", (Theme row) => row.Quest);

    public static Theme Of(GameEvent of) => all[of.Id];

    public IEnumerable<Trophy> Trophies => TrophyTable.Events.Where(each => each.Quest == Quest).SelectMany(each => each.Trophies);

    /// <summary>The sum of all tags that match the character.</summary>
    public ThemeBonus BonusOf(int character)
    {
        ThemeTag[] fitting = [.. Tags.Where(tag => tag.Fits(CharacterTable.Get(character)))];
        return new(fitting.Sum(tag => tag.Attack), fitting.Sum(tag => tag.Hp));
    }
}
