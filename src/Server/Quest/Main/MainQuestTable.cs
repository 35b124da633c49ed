namespace VEM.Server;

/// <summary>The numbers are the protocol's <c>class_type</c>.</summary>
public enum Difficulty
{
    Normal = 1,
    Hard = 2,
}

/// <summary>
/// A chapter of the main quest, with its stages on both difficulties. The last stage of each difficulty is the challenge stage.
/// </summary>
/// <param name="Number">The chapter's number: from 1, without gaps.</param>
public sealed record Chapter(int Number, string Name, [Asset("Quest/Bg/{0}.png")] string Picture, Stage[] Normal, Stage[] Hard)
{
    /// <summary>
    /// The quest id, which is the same on both difficulties. Other families use higher ids, and the tutorial's stages use lower ones.
    /// </summary>
    public int Id => 10_000 + Number;
}

/// <summary>A stage of the main quest, with its chapter and difficulty.</summary>
/// <param name="After">The stages that must be cleared first.</param>
public sealed record MainStage(Stage Stage, Chapter Chapter, Difficulty Difficulty, MainStage[] After)
{
    public int Id => Stage.Id;

    /// <summary>The name that players see.</summary>
    public string Label => $"{(Difficulty == Difficulty.Hard ? "ハード" : "ノーマル")} {Chapter.Number}-{Id % 100}";
}

/// <summary>The main quest, from <c>content/World/Quest/Main</c>.</summary>
public static class MainQuestTable
{
    static readonly IReadOnlyDictionary<int, Chapter> chapters = Tables.ReadRows("World/Quest/Main", (Chapter chapter) => chapter.Number);
    static readonly Dictionary<int, MainStage> stages = Arrange().ToDictionary(stage => stage.Id);

    public static IEnumerable<Chapter> Chapters => chapters.Values.OrderBy(chapter => chapter.Number);

    /// <summary>All stages, by difficulty and in the order of play.</summary>
    public static IEnumerable<MainStage> Stages => stages.Values;

    public static MainStage? Find(int stage) => stages.GetValueOrDefault(stage);

    public static IEnumerable<MainStage> StagesOf(Chapter chapter, Difficulty difficulty) =>
        Stages.Where(stage => stage.Chapter.Number == chapter.Number && stage.Difficulty == difficulty);

    /// <summary>
    /// Each stage requires the previous stage that isn't a challenge stage. The first of a hard chapter also requires the same normal
    /// chapter.
    /// </summary>
    static List<MainStage> Arrange()
    {
        List<MainStage> normal = Line(Difficulty.Normal, gateOf: _ => null);
        return [.. normal, .. Line(Difficulty.Hard, gateOf: LastNormalOf)];

        MainStage? LastNormalOf(Chapter chapter) =>
            normal.FindLast(each => each.Chapter.Number <= chapter.Number && !each.Stage.IsChallenge);
    }

    /// <summary>Returns the stages of a difficulty in the order of play.</summary>
    /// <param name="gateOf">Returns what a chapter's first stage requires besides the stage before it.</param>
    static List<MainStage> Line(Difficulty difficulty, Func<Chapter, MainStage?> gateOf)
    {
        List<MainStage> line = [];
        MainStage? before = null;
        foreach (Chapter chapter in Chapters)
        {
            foreach (var (index, stage) in (difficulty == Difficulty.Hard ? chapter.Hard : chapter.Normal).Index())
            {
                MainStage?[] after = [index == 0 ? gateOf(chapter) : null, before];
                int id = chapter.Id * 1000 + (int)difficulty * 100 + index + 1;
                line.Add(new MainStage(stage with { Id = id }, chapter, difficulty, [.. after.OfType<MainStage>()]));
                if (!stage.IsChallenge)
                    before = line[^1];
            }
        }
        return line;
    }
}
