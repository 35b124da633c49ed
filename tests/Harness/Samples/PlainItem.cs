using R3;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>The model of a row that has only an id.</summary>
public sealed class PlainItem(int id) : IListItemModel
{
    readonly ReactiveProperty<int> own = new(id);

    public ReadOnlyReactiveProperty<int> Id => own;
    public int Type { get; init; }

    public int GetIdValue() => own.Value;

    public void Dispose() => own.Dispose();
}
