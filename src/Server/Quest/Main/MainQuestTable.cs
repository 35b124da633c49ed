namespace VEM.Server;

/// <summary>The numbers are the wire's <c>class_type</c>.</summary>
public enum Difficulty
{
    Normal = 1,
    Hard = 2,
}

/// <summary>A chapter of the main quest, with its stages on both difficulties; the last of each is its challenge stage.</summary>
/// <param name="Number">From 1, without a gap.</param>
public sealed record Chapter(int Number, string Name, [Asset("Quest/Bg/{0}.png")] string Picture, Stage[] Normal, Stage[] Hard)
{
    /// <summary>The same on both difficulties. Those of other families lie above, and the tutorial's stages below all stages here.</summary>
    public int Id => 10_000 + Number;
}

/// <summary>A stage of the main quest, in its place.</summary>
/// <param name="After">The stages that must be cleared first.</param>
public sealed record MainStage(Stage Stage, Chapter Chapter, Difficulty Difficulty, MainStage[] After)
{
    public int Id => Stage.Id;

    /// <summary>As players are told of it.</summary>
    public string Label => $"{(Difficulty == Difficulty.Hard ? "ハード" : "ノーマル")} {Chapter.Number}-{Id % 100}";
}

/// <summary>The main quest, from <c>content/World/Quest/Main</c>.</summary>
public static class MainQuestTable
{
    static readonly IReadOnlyDictionary<int, Chapter> chapters = Tables.ReadRows("World/Quest/Main", (Chapter chapter) => chapter.Number);
    static readonly Dictionary<int, MainStage> stages = Arrange().ToDictionary(stage => stage.Id);

    public static IEnumerable<Chapter> Chapters => chapters.Values.OrderBy(chapter => chapter.Number);

    /// <summary>Difficulty by difficulty, in the order of play.</summary>
    public static IEnumerable<MainStage> Stages => stages.Values;

    public static MainStage? Find(int stage) => stages.GetValueOrDefault(stage);

    public static IEnumerable<MainStage> StagesOf(Chapter chapter, Difficulty difficulty) =>
        Stages.Where(stage => stage.Chapter.Number == chapter.Number && stage.Difficulty == difficulty);

    /// <summary>A stage follows the last ordinary one before it; the first of a hard chapter follows the same normal chapter too.</summary>
    static List<MainStage> Arrange()
    {
        List<MainStage> all = [];
        foreach (Difficulty difficulty in Enum.GetValues<Difficulty>())
        {
            foreach (Chapter chapter in Chapters)
            {
                foreach (var (index, stage) in (difficulty == Difficulty.Hard ? chapter.Hard : chapter.Normal).Index())
                {
                    MainStage?[] after =
                    [
                        index == 0 && difficulty == Difficulty.Hard ? LastOf(Difficulty.Normal, chapter) : null,
                        LastOf(difficulty, chapter),
                    ];
                    int id = chapter.Id * 1000 + (int)difficulty * 100 + index + 1;
                    all.Add(new MainStage(stage with { Id = id }, chapter, difficulty, [.. after.OfType<MainStage>()]));
                }
            }
        }
        return all;

        MainStage? LastOf(Difficulty difficulty, Chapter upTo) =>
            all.FindLast(each => each.Difficulty == difficulty && each.Chapter.Number <= upTo.Number && !each.Stage.IsChallenge);
    }
}
