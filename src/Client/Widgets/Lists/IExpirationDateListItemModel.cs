namespace VEM.Widgets;

/// <summary>How many things expire on one day.</summary>
public interface IExpirationDateListItemModel : IListItemModel
{
    string GetDateTextValue();
    int GetItemCountValue();
}
