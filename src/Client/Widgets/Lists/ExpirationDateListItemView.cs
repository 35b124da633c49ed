namespace VEM.Widgets;

/// <summary>A day, and how many things expire on it.</summary>
public sealed class ExpirationDateListItemView : ListItemViewBase
{
    [FromTemplate]
    VEMTextLabel dateText = null!;

    [FromTemplate]
    VEMTextLabel itemCount = null!;

    public override void UpdateView(IListItemModel model)
    {
        var date = (IExpirationDateListItemModel)model;
        dateText.SetText(date.GetDateTextValue());
        itemCount.SetText($"{date.GetItemCountValue()}");
        base.UpdateView(model);
    }
}
