namespace VEM.SeasonPass;

public sealed class SeasonPassLifetimeScope : ScreenScope<SeasonPassRootModel, SeasonPassRootView, SeasonPassRootPresenter>;

/// <summary>The sub-screens of the season pass, one for each layout.</summary>
public enum SeasonPassSubPresenterType
{
    Top = 0,
    Top2 = 1,
}

public sealed class SeasonPassRootModel : ModelBase
{
    public ReactiveProperty<SeasonPassSubPresenterType> Type { get; } = new(SeasonPassSubPresenterType.Top);

    /// <summary>The season pass that is shown. It is the first one, unless the scene was opened for another.</summary>
    public SeasonPassPresenterElementsModel Pass { get; private set; } = new(1, SeasonPassType.Type1);

    /// <summary>Sets the season pass to show. If its layout is unknown, the first one is used.</summary>
    public void ApplayElement(SeasonPassPresenterElementsModel pass)
    {
        Pass = pass;
        Type.Value = pass.SeasonPassType == SeasonPassType.Type2 ? SeasonPassSubPresenterType.Top2 : SeasonPassSubPresenterType.Top;
    }
}

public sealed class SeasonPassRootView : HostView;

public sealed class SeasonPassRootPresenter(SeasonPassRootModel model, SeasonPassRootView view)
    : RootPresenterBase<SeasonPassRootModel, SeasonPassRootView>(model, view)
{
    protected override Task Setup()
    {
        if (SceneController.CurrentPresenter?.PresenterElementsModel is SeasonPassPresenterElementsModel pass)
            model.ApplayElement(pass);
        return Host(model.Type, view.roots);
    }
}
