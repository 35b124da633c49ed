namespace VEM.Vote;

public enum PopuplaritySubPresenterType
{
    Top = 0,
    Result = 1,
}

public sealed class PopuplarityRootModel : IModel, IDisposable
{
    public const string CharaFaceNomal = "face1";

    /// <summary>The laughing face.</summary>
    public const string CharaFaceVote = "face2";

    public ReactiveProperty<PopuplaritySubPresenterType> Type { get; } = new();

    public void Enter(IPresenterElementsModel? way) =>
        Type.Value = way
            is PopuplarityElementsModel { Phase: not HomePopuplarityIconPhase.Open }
                or PopuplarityPresenterElementsModel { Type: HomePopuplarityIconPhase.Result }
            ? PopuplaritySubPresenterType.Result
            : PopuplaritySubPresenterType.Top;

    public void Dispose() => Type.Dispose();
}
