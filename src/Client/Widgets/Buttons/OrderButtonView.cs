namespace VEM.Widgets;

public enum OrderType
{
    Decsending = 0,
    Ascending = 1,
}

/// <summary>
/// The button that reverses the order of a list. It only reports clicks: its owner reverses the list and then calls <see cref="SetText"/>.
/// </summary>
[FromTemplate]
public sealed class OrderButtonView : Component
{
    ButtonWrapper button = null!;

    public Observable<Unit> OnClick => button.OnClick.WithoutDoubles();

    public void Initialize() => button.Initialize();

    public void SetText(OrderType order) => button.UpdateText(order == OrderType.Ascending ? "▲昇順" : "▼降順");
}
