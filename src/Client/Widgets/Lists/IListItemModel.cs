namespace VEM.Widgets;

/// <summary>What a row of a list shows.</summary>
public interface IListItemModel : IDisposable
{
    ReadOnlyReactiveProperty<int> Id { get; }

    /// <summary>The screen's own; the row's touches carry it.</summary>
    int Type { get; }
    int GetIdValue();
}
