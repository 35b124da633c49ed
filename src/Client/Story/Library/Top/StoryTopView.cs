namespace VEM.Story;

public sealed class StoryTopView : SubViewBase
{
    /// <summary>Main, event, character.</summary>
    [FromTemplate]
    ButtonWrapper[] Buttons = null!;

    public Observable<StoryModeType> OnClick => OfEach(button => button.OnClick);
    public Observable<StoryModeType> OnHold => OfEach(button => button.OnHold);
    public Observable<StoryModeType> OnUp => OfEach(button => button.OnUp);

    public override void Initialize() => Array.ForEach(Buttons, button => button.Initialize());

    public void UpdateView(StoryTopModel model)
    {
        foreach (var (index, button) in Buttons.Index())
            button.UpdateBadge(model.HasBadge(StoryModeType.Main + index));
    }

    Observable<StoryModeType> OfEach<T>(Func<ButtonWrapper, Observable<T>> touches) =>
        Buttons.Select((button, index) => touches(button).Select(_ => StoryModeType.Main + index)).Merge();
}
