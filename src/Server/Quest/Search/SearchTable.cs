/*
 * Loads the kinds once and expands each into its stages, one for every quest and level. Lookups by
 * id, family or kind then read these two shared dictionaries, which do not change afterwards.
 */
namespace VEM.Server;

/// <summary>Patrols and practices, from <c>content/World/Quest/SearchKinds</c>.</summary>
public static class SearchTable
{
    static readonly IReadOnlyDictionary<int, SearchKind> kinds = Tables.ReadRows("World/Quest/SearchKinds", (SearchKind kind) => kind.Type);
    /// <summary>
    /// Must stay below kinds, because static fields are initialized in the order of their text. Two
    /// stages with the same id make ToDictionary throw.
    /// </summary>
    static readonly Dictionary<int, SearchStage> stages = kinds.Values.SelectMany(Arrange).ToDictionary(stage => stage.Id);

    public static SearchStage? Find(int stage) => stages.GetValueOrDefault(stage);

    /// <summary>In descending order of type, as in the client's lists.</summary>
    public static IEnumerable<SearchKind> KindsOf(QuestKind family) =>
        kinds.Values.Where(kind => kind.Family == family).OrderByDescending(kind => kind.Type);

    /// <summary>The stages of each quest, in the order of play.</summary>
    public static IEnumerable<SearchStage[]> QuestsOf(SearchKind kind) =>
        stages.Values.Where(stage => stage.Kind.Type == kind.Type).OrderBy(stage => stage.Id).Chunk(kind.Levels.Length);

    /// <summary>
    /// Quests count from 1 within their kind: the third quest of type 12 gets the id 1203. A
    /// hundredth quest would run into the ids of the next type.
    /// </summary>
    static IEnumerable<SearchStage> Arrange(SearchKind kind) =>
        kind.Quests.SelectMany((quest, index) => kind.Levels.Select((_, step) => StageOf(kind, quest, kind.Type * 100 + index + 1, step)));

    static SearchStage StageOf(SearchKind kind, SearchKind.Quest quest, int questId, int step)
    {
        // Encounters, Levels, Stamina and Percent are all read by step, so each needs an entry for
        // every level. Drops of 0 percent are removed here, since Drop.Certain would still show
        // them as one piece.
        Drop[] drops = [.. quest.Drops.Select(drop => new Drop(drop.Thing, drop.Percent[step])).Where(drop => drop.Percent > 0)];
        var stage = new Stage(quest.Encounters[step], kind.Levels[step], kind.Stamina[step], SearchRules.Values.First, drops)
        {
            Id = questId * SearchStage.PerQuest + step + 1,
            Title = $"{quest.Name} {SearchRules.Values.Grades[step]}",
            Riches = kind.Riches,
        };
        return new SearchStage(stage, kind, quest.Name);
    }
}
