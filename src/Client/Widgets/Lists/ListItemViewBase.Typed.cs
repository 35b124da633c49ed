namespace VEM.Widgets;

/// <summary>The base for a list's rows. A row is used for one model after the other, and its touches tell of the new one at once.</summary>
public abstract class ListItemViewBase<TModel> : ListItemViewBase
    where TModel : class, IListItemModel
{
    /// <summary>What the row shows; none before it is first used.</summary>
    protected TModel? Model { get; private set; }

    public sealed override void UpdateView(IListItemModel model)
    {
        if (Model != model)
            eventView.ChangeSubject();
        base.UpdateView(model);
        Model = (TModel)model;
        Draw(Model);
    }

    /// <summary>
    /// Sets every part of the row, also those that this model lacks. It waits for nothing: a <see cref="SpriteView"/> or an icon is
    /// told its path, and shows the last picture that it was asked for when that has come.
    /// </summary>
    protected abstract void Draw(TModel model);
}
