namespace VEM.Quest;

public sealed class PopupFinisRewardView : ScrollingPopupView
{
    public enum eType
    {
        AllList = 0,

        /// <summary>What has just been given.</summary>
        GetList = 1,
    }

    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel starCount = null!;

    [FromTemplate]
    PopupStageListView steps = null!;

    [FromTemplate]
    SceneObject celebration = null!;

    public Observable<CustomEventData> OnClickItemIcon => steps.OnClickList;

    public override Task UpdateView(IModel model)
    {
        var track = (PopupFinisRewardModel)model;
        bool isGiven = track.WindowType == eType.GetList;
        titleText.SetText(isGiven ? "累計　獲得報酬" : "累計　獲得一覧");
        starCount.SetText(isGiven ? $"{track.Achieved}<size=32><voffset=0.1em>/</voffset>{track.Goal}</size>" : $"{track.Achieved}");
        celebration.SetActive(isGiven);
        steps.UpdateList(track.Steps);
        FitWindow(steps.List);
        return base.UpdateView(model);
    }
}
