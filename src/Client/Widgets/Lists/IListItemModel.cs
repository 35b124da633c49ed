namespace VEM.Widgets;

/// <summary>The model of a row in a list.</summary>
public interface IListItemModel : IDisposable
{
    ReadOnlyReactiveProperty<int> Id { get; }

    /// <summary>A number that the screen chooses. It is reported with the row's touches.</summary>
    int Type { get; }
    int GetIdValue();
}
