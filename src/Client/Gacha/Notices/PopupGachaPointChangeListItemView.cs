/*
 * Draws one conversion as a list row: the model carries the change, and Draw splits it into the
 * side given up and the side received, each with picture, count and name.
 */
namespace VEM.Gacha;

public sealed class PopupGachaPointChangeSubListItemModel(GachaChangeExtraItemModel change) : PlainListItemModel(0)
{
    public GachaChangeExtraItemModel Change => change;
}

[FromTemplate]
public sealed class PopupGachaPointChangeListItemView : ListItemViewBase<PopupGachaPointChangeSubListItemModel>
{
    GachaTokenView given = null!;
    GachaTokenView received = null!;

    protected override void Draw(PopupGachaPointChangeSubListItemModel row)
    {
        var (from, to) = row.Change;
        given.Show(from.IllustId, from.Count, from.Name);
        received.Show(to.IllustId, to.Count, to.Name);
    }
}
