namespace VEM.Profile;

/// <summary>The model of a scene with two sub-screens: its main one, and the detail of a lent character.</summary>
public abstract class RentalHostModel<TType>(TType top, TType detail, PreviewSource source) : ModelBase, IRentalHost
    where TType : struct, Enum
{
    public ReactiveProperty<TType> Type { get; } = new(top);
    public DetailPreview Preview { get; private set; } = new(source);

    public void ShowRentalChara(string openId)
    {
        Preview = Preview with { OpenId = openId, Back = () => Type.Value = top };
        Type.Value = detail;
    }
}

public sealed class RentalHostView : HostView;

/// <summary>
/// The root of the profile scene and of the friends scene. It sets the background and the music, and shows the sub-screens.
/// </summary>
public abstract class RentalHostPresenter<TType>(RentalHostModel<TType> model, RentalHostView view)
    : RootPresenterBase<RentalHostModel<TType>, RentalHostView>(model, view)
    where TType : struct, Enum
{
    protected override async Task Setup()
    {
        await Task.WhenAll(ScreenMusic.PlayHome(), BackGroundController.UpdateBackGround(BackGroundType.Preparation));
        await Host(model.Type, view.roots);
    }
}
