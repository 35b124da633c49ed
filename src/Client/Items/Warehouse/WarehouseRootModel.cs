namespace VEM.Items;

public sealed class WarehouseRootModel : IModel, IDisposable
{
    public ReactiveProperty<WarehouseSubPresenterType> Type { get; } = new(WarehouseSubPresenterType.Top);

    public void Dispose() => Type.Dispose();
}
