namespace VEM.Character;

public sealed class CharaDetailRootLifetimeScope : ScreenScope<CharaDetailRootModel, CharaRootView, CharaDetailRootPresenter>;

/// <summary>The kinds of detail screens that are scenes of their own.</summary>
public enum StandAloneDetail
{
    Chara,
    Sister,
}

/// <summary>
/// The model of a scene that shows only the details of one character or sister. It is opened from scenes that have no sub-screen for such
/// details.
/// </summary>
public sealed class CharaDetailRootModel : ModelBase, IPreviewHost
{
    public ReactiveProperty<StandAloneDetail> Type { get; } = new();
    public DetailPreview Preview { get; private set; } = new(PreviewSource.Reward);

    public void Take(IPresenterElementsModel? entry)
    {
        (Type.Value, int id) = entry switch
        {
            CharaDetailRootElementsModel chara => (StandAloneDetail.Chara, chara.UnitId),
            SisterDetailRootElementsModel sister => (StandAloneDetail.Sister, sister.SisterUnitId),
            _ => throw new ArgumentException("It names nobody to show.", nameof(entry)),
        };
        Preview = Preview with { Id = id };
    }
}

public sealed class CharaDetailRootPresenter(CharaDetailRootModel model, CharaRootView view)
    : RootPresenterBase<CharaDetailRootModel, CharaRootView>(model, view)
{
    protected override Task Setup()
    {
        model.Take(SceneController.CurrentPresenter?.PresenterElementsModel);
        return Host(model.Type, view.roots);
    }
}
