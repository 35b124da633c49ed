namespace VEM.Story;

/// <summary>The library's first sub-screen: a book for each kind of story.</summary>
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
