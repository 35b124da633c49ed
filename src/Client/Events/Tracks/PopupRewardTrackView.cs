namespace VEM.Events;

public sealed class PopupRewardTrackView : ScrollingPopupView
{
    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel headText = null!;

    [FromTemplate]
    VEMTextLabel totalCount = null!;

    [FromTemplate]
    PopupStageListView steps = null!;

    [FromTemplate]
    SceneObject attentionTextRoot = null!;

    [FromTemplate]
    SceneObject celebration = null!;

    public Observable<CustomEventData> OnClickIcon => steps.OnClickList;

    public override Task UpdateView(IModel model)
    {
        var track = (PopupRewardTrackModel)model;
        titleText.SetText(track.Wording.Title);
        headText.SetText(track.Wording.Head);
        totalCount.SetText(track.Goal is { } goal ? $"{track.Count}<size=32><voffset=0.1em>/</voffset>{goal}</size>" : $"{track.Count}");
        attentionTextRoot.SetActive(track.Wording.IsAllPerson);
        celebration.SetActive(track.IsJustGiven);
        steps.UpdateList(track.Steps);
        FitWindow(steps.List);
        return base.UpdateView(model);
    }
}
