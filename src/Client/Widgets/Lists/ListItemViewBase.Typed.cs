namespace VEM.Widgets;

/// <summary>The base for the rows of a list. A row is reused for other models, and its touches always report the current one.</summary>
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
    /// Draws the model. Set every part of the row, even those that this model doesn't use, because they still show the previous model.
    /// Don't wait for pictures: pass their paths to a <see cref="SpriteView"/> or an icon, which shows them when they are loaded.
    /// </summary>
    protected abstract void Draw(TModel model);
}
