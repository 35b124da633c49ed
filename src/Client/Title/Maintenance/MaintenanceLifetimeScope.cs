namespace VEM.Title;

public interface IMaintenanceRootModel : IModel;

/// <summary>Empty: the screen only shows the parameters with which it was opened.</summary>
public sealed class MaintenanceRootModel : IMaintenanceRootModel;

[FromTemplate]
public sealed class MaintenanceLifetimeScope : LifetimeScope
{
    MaintenanceRootView view = null!;

    protected override IPostInitializable CreatePresenter() => new MaintenanceRootPresenter(new MaintenanceRootModel(), view);
}
