namespace VEM.Story;

/// <summary>The data that the sub-screens of the library share.</summary>
public sealed class StoryRootModel : ModelBase
{
    /// <summary>The number of a side story is the number of its part plus this value.</summary>
    public const int SideStoryId = 1000;

    StoryPresenterElementsModel? start;

    public static Guide Chara { get; } = new(1032001, "ゼヴァヴォ", "この図書館ではさまざまな物語を閲覧できますよ");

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
        start = way;
        SelectPartNum = Math.Max(1, way?.PartNum ?? 0);
        IsSideStory = way?.IsSideStory ?? false;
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

    /// <summary>
    /// Returns the parameters with which the library was opened, and null from the second call on. Otherwise, later lists would open the
    /// same story again, or report the same victory.
    /// </summary>
    public StoryPresenterElementsModel? TakeStart()
    {
        (StoryPresenterElementsModel? taken, start) = (start, null);
        return taken;
    }

    public StoryPresenterElementsModel WayBack(StoryModeType mode, int storyId = -1, int scenarioId = -1) =>
        new(mode, storyId, scenarioId) { PartNum = SelectPartNum, IsSideStory = IsSideStory };
}
