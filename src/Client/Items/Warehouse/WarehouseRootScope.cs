namespace VEM.Items;

public sealed class WarehouseRootScope : ScreenScope<WarehouseRootModel, WarehouseRootView, WarehouseRootPresenter>;
