namespace VEM.Profile;

/// <summary>The root of the profile and of the friends: the room, the home's music, and the sub-screens.</summary>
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
