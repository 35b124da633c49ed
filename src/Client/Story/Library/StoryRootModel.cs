namespace VEM.Story;

/// <summary>What the sub-screens of the library share.</summary>
public sealed class StoryRootModel : ModelBase
{
    /// <summary>A side story has the number of its part with this added.</summary>
    public const int SideStoryId = 1000;

    StoryPresenterElementsModel? start;

    public static Guide Chara { get; } = new(1032001, "zevavo", "この図書館ではさまざまな物語を閲覧できますよ");

    public ReactiveProperty<StorySubPresenterType> Type { get; } = new();
    public int SelectPartNum { get; set; } = 1;
    public bool IsSideStory { get; set; }

    public static string BalloonText(StoryModeType mode) =>
        mode switch
        {
            StoryModeType.Main or StoryModeType.MainPartSelect => "Orvaneたちのかっこいい戦いの物語を観れますよ",
            StoryModeType.Unit => "各Orvaneとの日常を観てみましょう",
            StoryModeType.Event => "過去のイベントストーリーを再度観ることができます",
            _ => Chara.Greeting,
        };

    public void Enter(StoryPresenterElementsModel? way)
    {
        (start, SelectPartNum, IsSideStory) = (way, Math.Max(1, way?.PartNum ?? 0), way?.IsSideStory ?? false);
        Show(way?.StoryMode ?? StoryModeType.None);
    }

    public void Show(StoryModeType mode) =>
        Type.Value = mode switch
        {
            StoryModeType.Main => StorySubPresenterType.Main,
            StoryModeType.MainPartSelect => StorySubPresenterType.MainPartSelect,
            StoryModeType.Event => StorySubPresenterType.Event,
            StoryModeType.Unit => StorySubPresenterType.Unit,
            _ => StorySubPresenterType.Top,
        };

    /// <summary>The way in, for the first list that asks: no later one may open its story again, or claim its victory.</summary>
    public StoryPresenterElementsModel? TakeStart()
    {
        (StoryPresenterElementsModel? taken, start) = (start, null);
        return taken;
    }

    public StoryPresenterElementsModel WayBack(StoryModeType mode, int storyId = -1, int scenarioId = -1) =>
        new(mode, storyId, scenarioId) { PartNum = SelectPartNum, IsSideStory = IsSideStory };
}
