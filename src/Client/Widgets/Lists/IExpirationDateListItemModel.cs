namespace VEM.Widgets;

/// <summary>The model of a row that shows how many things expire on a day.</summary>
public interface IExpirationDateListItemModel : IListItemModel
{
    string GetDateTextValue();
    int GetItemCountValue();
}
