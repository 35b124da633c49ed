namespace VEM.Widgets;

/// <summary>The base for the rows of a list. A row is reused for other models, and its touches always report the present one.</summary>
public abstract class ListItemViewBase<TModel> : ListItemViewBase
    where TModel : class, IListItemModel
{
    /// <summary>The model that the row shows; null before its first use.</summary>
    protected TModel? Model { get; private set; }

    public sealed override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        Model = (TModel)model;
        Draw(Model);
    }

    /// <summary>
    /// Sets every part of the row, also those that this model doesn't use. It must not wait: a <see cref="SpriteView"/> or an icon gets a
    /// path, and shows the latest picture when that has loaded.
    /// </summary>
    protected abstract void Draw(TModel model);
}
