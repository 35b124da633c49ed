namespace VEM.Story;

public sealed class StoryTopModel : IModel
{
    StoryTopEntity badges = new();

    public void InjectData(StoryTopEntity entity) => badges = entity;

    public bool HasBadge(StoryModeType kind) =>
        kind switch
        {
            StoryModeType.Main => badges.main_story_batch.IsSet(),
            StoryModeType.Event => badges.event_story_batch.IsSet(),
            _ => badges.chara_story_batch.IsSet(),
        };
}

[FromTemplate]
public sealed class StoryTopView : SubViewBase
{
    /// <summary>The buttons for the main story, the events and the characters.</summary>
    ButtonWrapper[] Buttons = null!;

    public Observable<StoryModeType> OnClick => OfEach(button => button.OnClick);
    public Observable<StoryModeType> OnHold => OfEach(button => button.OnHold);
    public Observable<StoryModeType> OnUp => OfEach(button => button.OnUp);

    public override void Initialize() => Array.ForEach(Buttons, button => button.Initialize());

    public void UpdateView(StoryTopModel model)
    {
        foreach (var (index, button) in Buttons.Index())
            button.UpdateBadge(model.HasBadge(StoryModeType.Main + index));
    }

    Observable<StoryModeType> OfEach<T>(Func<ButtonWrapper, Observable<T>> touches) =>
        Buttons.Select((button, index) => touches(button).Select(_ => StoryModeType.Main + index)).Merge();
}

/// <summary>The library's main screen, with a book for each kind of story.</summary>
[SubScreen(StorySubPresenterType.Top, "Assets/Prefabs/View/Story/StoryTop.prefab")]
public sealed class StoryTopPresenter(StoryTopModel model, StoryTopView view, StoryRootModel root, StoryRootView rootView)
    : StorySubPresenter<StoryTopModel, StoryTopView>(model, view, root, rootView)
{
    protected override StoryModeType Mode => StoryModeType.None;

    public override bool IsTopPresenter() => true;

    protected override async Task Setup()
    {
        model.InjectData((await Fetch<StoryTopRepository>(ApiName.StoryTop)).result);
        ShowHeader(TextType.STORY);
        view.UpdateView(model);
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClick, Enter, Se.Go);
        Bind(view.OnHold, kind => Guide.Say(StoryRootModel.BalloonText(kind)));
        Bind(view.OnUp, _ => Guide.Greet());
    }

    protected override async Task AfterOpen()
    {
        await base.AfterOpen();
        Guide.Speak();
    }

    void Enter(StoryModeType kind)
    {
        Guide.Silence();
        Library.Show(kind == StoryModeType.Main ? StoryModeType.MainPartSelect : kind);
    }
}
