namespace VEM.Missions;

[FromTemplate]
public sealed class LoginBonusLifetimeScope : LifetimeScope
{
    LoginBonusTopView view = null!;

    protected override IPostInitializable CreatePresenter() => new LoginBonusTopPresenter(new LoginBonusTopModel(), view);
}
