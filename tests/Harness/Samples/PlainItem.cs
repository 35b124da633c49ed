using R3;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>A row's model that has nothing but an id.</summary>
public sealed class PlainItem(int id) : IListItemModel
{
    readonly ReactiveProperty<int> own = new(id);

    public ReadOnlyReactiveProperty<int> Id => own;
    public int Type { get; init; }

    public int GetIdValue() => own.Value;

    public void Dispose() => own.Dispose();
}
