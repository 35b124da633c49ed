namespace VEM.Events;

/// <summary>The single pull, and the multiple one between the arrows that change its count.</summary>
public sealed class BoxPullsView : Component
{
    [FromTemplate]
    BoxPullButtonView pullOne = null!;

    [FromTemplate]
    BoxPullButtonView pullMultiple = null!;

    [FromTemplate]
    ButtonWrapper multipleDown = null!;

    [FromTemplate]
    ButtonWrapper multipleUp = null!;

    public Observable<BoxPull> OnClickPull => pullOne.OnClick.Merge(pullMultiple.OnClick);
    public Observable<int> OnClickStep => multipleDown.OnClick.Select(_ => -1).Merge(multipleUp.OnClick.Select(_ => 1));

    public void Show(BoxPulls pulls)
    {
        pullOne.Show(pulls.One, pulls);
        pullMultiple.Show(pulls.Multiple, pulls);
        multipleDown.UpdateInteractable(pulls.HasChoice);
        multipleUp.UpdateInteractable(pulls.HasChoice);
    }
}
