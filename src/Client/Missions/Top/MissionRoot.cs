namespace VEM.Missions;

public sealed class MissionRootScope : ScreenScope<MissionRootModel, MissionRootView, MissionRootPresenter>;

public enum MissionSubPresenterType
{
    Top = 0,
}

public sealed class MissionRootModel : ModelBase
{
    public ReactiveProperty<MissionSubPresenterType> Type { get; } = new(MissionSubPresenterType.Top);
    public MissionDataModel MissionDataModel { get; } = new();
}

public sealed class MissionRootView : HostView
{
    [FromTemplate]
    public GuideView guide { get; private set; } = null!;
}

/// <summary>The mission screen: its background, its guide and its data. Its only sub-screen lists the missions.</summary>
public sealed class MissionRootPresenter(MissionRootModel model, MissionRootView view)
    : RootPresenterBase<MissionRootModel, MissionRootView>(model, view)
{
    protected override async Task Setup()
    {
        await Task.WhenAll(
            FetchMissions(),
            ScreenMusic.PlayHome(),
            BackGroundController.UpdateBackGround(BackGroundType.Preparation),
            view.guide.Show(MissionGuide.Guide)
        );
        await Host(model.Type, view.roots);
    }

    async Task FetchMissions()
    {
        model.MissionDataModel.InjectData((await Fetch<MissionListRepository>(ApiName.MissionList)).result);
        ShowBars(TextType.MISSION, FooterBtnType.Home);
    }
}
