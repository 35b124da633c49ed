namespace VEM.Items;

public sealed class WarehouseRootScope : ScreenScope<WarehouseRootModel, WarehouseRootView, WarehouseRootPresenter>;

public sealed class WarehouseRootModel : ModelBase
{
    public ReactiveProperty<WarehouseSubPresenterType> Type { get; } = new(WarehouseSubPresenterType.Top);
}

public sealed class WarehouseRootView : HostView;

/// <summary>The warehouse scene: its background, its music and its only sub-screen.</summary>
public sealed class WarehouseRootPresenter(WarehouseRootModel model, WarehouseRootView view)
    : RootPresenterBase<WarehouseRootModel, WarehouseRootView>(model, view)
{
    const string Room = "bg_warehouse";

    protected override async Task Setup()
    {
        await Task.WhenAll(ScreenMusic.PlayHome(), BackGroundController.UpdateBackGround(Room));
        await Host(model.Type, view.roots);
    }
}
