namespace VEM.Widgets;

/// <summary>
/// The base for a list's rows. A row is used for one model after the other: its touches tell of the new one at once, and nothing
/// that was loaded for the one before can reach it any more.
/// </summary>
public abstract class ListItemViewBase<TModel> : ListItemViewBase
    where TModel : class, IListItemModel
{
    readonly LatestOrder drawing = new();

    /// <summary>What the row shows; none before it is first used.</summary>
    protected TModel? Model { get; private set; }

    /// <summary>Cancelled when the row goes on to another model. Give it to whatever the row waits for or loads by itself.</summary>
    protected CancellationToken Reused { get; private set; }

    public sealed override void UpdateView(IListItemModel model)
    {
        base.UpdateView(model);
        (Model, Reused) = ((TModel)model, drawing.Begin(Gone));
        Draw(Model);
    }

    /// <summary>
    /// Sets every part of the row, also those that this model lacks. It waits for nothing: a <see cref="SpriteView"/> or an icon is
    /// told its path, and shows the last picture that it was asked for when that has come.
    /// </summary>
    protected abstract void Draw(TModel model);
}
