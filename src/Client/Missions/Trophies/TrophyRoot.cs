namespace VEM.Missions;

public sealed class TrophyLifetimeScope : ScreenScope<TrophyRootModel, TrophyRootView, TrophyRootPresenter>;

public enum TrophySubPresenterType
{
    Top = 0,
}

public sealed class TrophyRootModel : ModelBase
{
    public ReactiveProperty<TrophySubPresenterType> Type { get; } = new(TrophySubPresenterType.Top);

    /// <summary>The parameters with which the screen was opened; null for the player's own shelf.</summary>
    public TrophyPresenterElementsModel? Elements { get; set; }

    /// <summary>The id of the player whose shelf is shown. "0" stands for the player's own.</summary>
    public string OpenId => Elements?.OpenId ?? "0";
}

public sealed class TrophyRootView : HostView;

public sealed class TrophyRootPresenter(TrophyRootModel model, TrophyRootView view)
    : RootPresenterBase<TrophyRootModel, TrophyRootView>(model, view)
{
    protected override async Task Setup()
    {
        model.Elements = SceneController.CurrentPresenter?.PresenterElementsModel as TrophyPresenterElementsModel;
        await Task.WhenAll(BackGroundController.UpdateBackGround(BackGroundType.Story), ScreenMusic.PlayHome());
        await Host(model.Type, view.roots);
    }
}
