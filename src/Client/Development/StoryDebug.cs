using VEM.Novel;

namespace VEM.Development;

/// <summary>All scenarios of the game, in three groups: the main story, those of characters, and the others.</summary>
public static class StoryDebugModel
{
    const string Folder = "Assets/AssetBundles/Adventure/";
    const string Ending = ".chapter.asset";

    public static IReadOnlyList<string> Shelves { get; } = ["メインシナリオ", "キャラシナリオ", "その他"];

    /// <summary>
    /// Returns the keys of all chapters, such as <c>MainScenario/MainScenario0000</c>. The master chapter is left out: it has no folder,
    /// and no scenarios.
    /// </summary>
    public static IEnumerable<string> Chapters() => TestScene.NamesIn(Folder, Ending).Where(chapter => chapter.Contains('/'));

    public static async Task<List<(string Chapter, string Label)>> ScenariosOn(int shelf, CancellationToken stop)
    {
        List<(string, string)> scenarios = [];
        foreach (string chapter in Chapters().Where(chapter => ShelfOf(chapter) == shelf))
        {
            using IDisposableAsset<string>? text = await AssetWrapper<string>.Load(Folder + chapter + Ending, stop);
            ChapterFile file = ChapterReader.Read(chapter, text?.Value ?? "", AdventureView.Commands());
            scenarios.AddRange(file.Scenarios.Keys.Select(label => (chapter, label)));
        }
        return scenarios;
    }

    static int ShelfOf(string chapter) =>
        chapter.StartsWith("MainScenario/") ? 0
        : chapter.StartsWith("ImportChara/") ? 1
        : 2;
}

/// <summary>Lists every scenario, even locked ones, and plays the one that is tapped.</summary>
[FromTemplate]
public sealed class StoryDebugView : TestScene
{
    readonly LatestOperation listing = new();

    ListView chapterList = null!;
    ListView scenarioList = null!;

    List<(string Chapter, string Label)> scenarios = [];

    protected override void Start()
    {
        chapterList.Show(RowsOf(StoryDebugModel.Shelves), fromTop: true);
        chapterList.OnClick.Subscribe(touch => UpdateScenarioList(touch.Id).Forget());
        scenarioList.OnClick.Subscribe(touch => Read(scenarios[touch.Id].Chapter, scenarios[touch.Id].Label).Forget());
        UpdateScenarioList(shelf: 0).Forget();
    }

    async Task UpdateScenarioList(int shelf)
    {
        CancellationToken stop = listing.Begin(Gone);
        var found = await StoryDebugModel.ScenariosOn(shelf, stop);
        stop.ThrowIfCancellationRequested();
        scenarios = found;
        scenarioList.Show(RowsOf(scenarios.Select(scenario => scenario.Label)), fromTop: true);
    }

    static ListModel RowsOf(IEnumerable<string> texts) => ListModel.OfClickable(texts.Select((text, i) => new DropdownOption(i, text)));
}
