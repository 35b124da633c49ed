namespace VEM.Title;

public interface IMaintenanceRootModel : IModel;

/// <summary>The screen knows nothing but what it was opened with.</summary>
public sealed class MaintenanceRootModel : IMaintenanceRootModel;

[FromTemplate]
public sealed class MaintenanceLifetimeScope : LifetimeScope
{
    MaintenanceRootView view = null!;

    protected override IPostInitializable CreatePresenter() => new MaintenanceRootPresenter(new MaintenanceRootModel(), view);
}
