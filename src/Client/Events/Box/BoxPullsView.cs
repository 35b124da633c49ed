namespace VEM.Events;

/// <summary>The button that draws a single prize, and the one that draws several, with arrows that change their number.</summary>
[FromTemplate]
public sealed class BoxPullsView : Component
{
    BoxPullButtonView pullOne = null!;
    BoxPullButtonView pullMultiple = null!;
    ButtonWrapper multipleDown = null!;
    ButtonWrapper multipleUp = null!;

    public Observable<BoxPull> OnClickPull => pullOne.OnClick.Merge(pullMultiple.OnClick);
    public Observable<int> OnClickStep =>
        multipleDown.OnClick.WithoutDoubles().Select(_ => -1).Merge(multipleUp.OnClick.WithoutDoubles().Select(_ => 1));

    public void Show(BoxPulls pulls)
    {
        pullOne.Show(pulls.One, pulls);
        pullMultiple.Show(pulls.Multiple, pulls);
        multipleDown.UpdateInteractable(pulls.HasChoice);
        multipleUp.UpdateInteractable(pulls.HasChoice);
    }
}
