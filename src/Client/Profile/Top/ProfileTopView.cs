namespace VEM.Profile;

[FromTemplate]
public sealed class ProfileTopView : SubViewBase, IView
{
    ButtonWrapper charaChangeButton = null!;
    ButtonWrapper commentButton = null!;

    [FromTemplate]
    public ProfileSheetView Sheet { get; private set; } = null!;

    public Observable<Unit> OnClickComment => commentButton.OnClick;
    public Observable<Unit> OnClickChangeChara =>
        charaChangeButton.OnClick.Merge(Sheet.profileCharaInfoView.OnClickFavoriteIconView.AsUnitObservable());

    public override void Initialize()
    {
        Sheet.Initialize();
    }
}
