namespace VEM.Missions;

public sealed class LoginBonusLifetimeScope : LifetimeScope
{
    [FromTemplate]
    LoginBonusTopView view = null!;

    protected override IPostInitializable CreatePresenter() => new LoginBonusTopPresenter(new LoginBonusTopModel(), view);
}
