namespace VEM.Widgets;

/// <summary>A row that shows a day, and how many things expire on it.</summary>
[FromTemplate]
public sealed class ExpirationDateListItemView : ListItemViewBase<IExpirationDateListItemModel>
{
    VEMTextLabel dateText = null!;
    VEMTextLabel itemCount = null!;

    protected override void Draw(IExpirationDateListItemModel date)
    {
        dateText.SetText(date.GetDateTextValue());
        itemCount.SetText($"{date.GetItemCountValue()}");
    }
}
