namespace VEM.Widgets;

/// <summary>A day, and how many things expire on it.</summary>
public sealed class ExpirationDateListItemView : ListItemViewBase<IExpirationDateListItemModel>
{
    [FromTemplate]
    VEMTextLabel dateText = null!;

    [FromTemplate]
    VEMTextLabel itemCount = null!;

    protected override void Draw(IExpirationDateListItemModel date)
    {
        dateText.SetText(date.GetDateTextValue());
        itemCount.SetText($"{date.GetItemCountValue()}");
    }
}
