namespace VEM.Development;

/// <summary>Lists every scenario, locked or not, and plays the one that is tapped.</summary>
public sealed class StoryDebugView : TestScene
{
    readonly LatestOrder listing = new();

    [FromTemplate]
    ListView chapterList = null!;

    [FromTemplate]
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
