namespace VEM.Home;

[FromTemplate]
public sealed class PopupQuestionnaireView : PopupViewBase
{
    readonly Subject<CustomEventQuestionnaireData> onEvent = new();

    ScrollArea scroll = null!;

    /// <summary>The templates of the rows, by <see cref="QuestionnaireContentType"/>.</summary>
    [FromTemplate]
    Template[] contents = null!;

    /// <summary>Raised when the player changes an answer, or taps the button that sends them.</summary>
    public Observable<CustomEventQuestionnaireData> OnEvent => onEvent.TakeUntil(Gone);

    public override async Task UpdateView(IModel model)
    {
        foreach (IPopupQuestionnaireListItemModel row in ((PopupQuestionnaireModel)model).ContentList)
        {
            var view = contents[(int)row.ContentType].Instantiate<PopupQuestionnaireListItemViewBase>(scroll.Content);
            view.Initialize(row);
            view.OnEvent.Subscribe(onEvent.OnNext);
        }
        await base.UpdateView(model);
        // Scroll to the top only in the next frame, when the heights of the rows are known.
        await Clock.NextFrame(Gone);
        scroll.VerticalPosition = 1;
    }
}
