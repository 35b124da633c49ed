namespace VEM.Widgets;

public enum OrderType
{
    Decsending = 0,
    Ascending = 1,
}

/// <summary>Turns the order of a list; its owner turns it and has the new order shown.</summary>
[FromTemplate]
public sealed class OrderButtonView : Component
{
    ButtonWrapper button = null!;

    public Observable<Unit> OnClick => button.OnClick;

    public void Initialize() => button.Initialize();

    public void SetText(OrderType order) => button.UpdateText(order == OrderType.Ascending ? "▲昇順" : "▼降順");
}
