namespace VEM.Widgets;

/// <summary>The base for row models whose id never changes.</summary>
public abstract class PlainListItemModel(int id) : ModelBase, IListItemModel
{
    readonly ReactiveProperty<int> id = new(id);

    public ReadOnlyReactiveProperty<int> Id => id;
    public virtual int Type => 0;

    public int GetIdValue() => id.Value;
}
