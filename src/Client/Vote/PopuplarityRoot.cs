namespace VEM.Vote;

public sealed class PopuplarityScope : ScreenScope<PopuplarityRootModel, PopuplarityRootView, PopuplarityRootPresenter>;

public enum PopuplaritySubPresenterType
{
    Top = 0,
    Result = 1,
}

public sealed class PopuplarityRootModel : ModelBase
{
    public const string CharaFaceNomal = "face1";

    /// <summary>The laughing face, which a character has when she gets votes.</summary>
    public const string CharaFaceVote = "face2";

    public ReactiveProperty<PopuplaritySubPresenterType> Type { get; } = new();

    public void Enter(IPresenterElementsModel? way) =>
        Type.Value = way
            is PopuplarityElementsModel { Phase: not HomePopuplarityIconPhase.Open }
                or PopuplarityPresenterElementsModel { Type: HomePopuplarityIconPhase.Result }
            ? PopuplaritySubPresenterType.Result
            : PopuplaritySubPresenterType.Top;
}

public sealed class PopuplarityRootView : HostView;

/// <summary>The scene of the popularity vote and its result, with a theatre as its background.</summary>
public sealed class PopuplarityRootPresenter(PopuplarityRootModel model, PopuplarityRootView view)
    : RootPresenterBase<PopuplarityRootModel, PopuplarityRootView>(model, view)
{
    protected override async Task Setup()
    {
        string theatre = $"Assets/AssetBundles/Background/Popuplarity{GameManager.Instance.QualityFolderName}/bg.png";
        await Task.WhenAll(BackGroundController.UpdateBackGround_FullPath(theatre), FooterController.Hide());
        model.Enter(SceneController.CurrentPresenter?.PresenterElementsModel);
        await Host(model.Type, view.roots);
    }
}
