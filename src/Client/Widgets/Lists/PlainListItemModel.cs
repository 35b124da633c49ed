namespace VEM.Widgets;

/// <summary>The base for a row's model whose id never changes.</summary>
public abstract class PlainListItemModel(int id) : IListItemModel
{
    readonly ReactiveProperty<int> id = new(id);

    public ReadOnlyReactiveProperty<int> Id => id;
    public virtual int Type => 0;

    public int GetIdValue() => id.Value;

    public void Dispose()
    {
        id.Dispose();
        GC.SuppressFinalize(this);
    }
}
