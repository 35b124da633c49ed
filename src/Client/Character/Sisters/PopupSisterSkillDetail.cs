namespace VEM.Character;

/// <param name="sisters">The team's sisters by position, including the empty places.</param>
public sealed class PopupSisterSkillDetailModel(IReadOnlyList<SisterModel> sisters) : ReadingPopupModel
{
    /// <summary>
    /// The popup's answer if the player wants to choose a sister for the team's first place. For each further place, the answer is higher
    /// by 1.
    /// </summary>
    public const int FirstPlace = 10;

    public IReadOnlyList<SisterModel> SisterList => sisters;
}

[FromTemplate]
public sealed class PopupSisterSkillDetailView : ScrollingPopupView
{
    List<PopupSisterSkillDetailViewItem> items = [];

    /// <summary>Raised with the index of the empty place that the player wants to fill.</summary>
    public Observable<int> OnChoose => items.Select((item, place) => item.OnChoose.Select(_ => place)).Merge();

    public override Task UpdateView(IModel model)
    {
        foreach (var (item, sister) in items.Zip(((PopupSisterSkillDetailModel)model).SisterList))
            item.Show(sister);
        return base.UpdateView(model);
    }
}

/// <summary>
/// Shows the skills of a team's sisters side by side. If the player taps an empty place, the popup closes, and this place is its answer.
/// </summary>
public sealed class PopupSisterSkillDetailPresenter()
    : PopupPresenterBase<PopupSisterSkillDetailModel, PopupSisterSkillDetailView>("Assets/Prefabs/Popup/Team/PopupSisterSkillDetail.prefab")
{
    protected override async Task Setup(PopupSisterSkillDetailModel model, PopupSisterSkillDetailView view)
    {
        await view.UpdateView(model);
        On(view.OnChoose, place => Answer(PopupSisterSkillDetailModel.FirstPlace + place), Se.Decide);
    }
}
