namespace VEM.Character;

/// <param name="sisters">In the order of their places, the empty ones too.</param>
public sealed class PopupSisterSkillDetailModel(IReadOnlyList<SisterModel> sisters) : ReadingPopupModel
{
    /// <summary>The answer that wants the first place filled; the next place's follows.</summary>
    public const int FirstPlace = 10;

    public IReadOnlyList<SisterModel> SisterList => sisters;
}

[FromTemplate]
public sealed class PopupSisterSkillDetailView : ScrollingPopupView
{
    List<PopupSisterSkillDetailViewItem> items = [];

    /// <summary>The empty place that is to be filled.</summary>
    public Observable<int> OnChoose => items.Select((item, place) => item.OnChoose.Select(_ => place)).Merge();

    public override Task UpdateView(IModel model)
    {
        foreach (var (item, sister) in items.Zip(((PopupSisterSkillDetailModel)model).SisterList))
            item.Show(sister);
        return base.UpdateView(model);
    }
}

/// <summary>Shows the skills of a team's sisters side by side, and answers with the place that the player wants to fill.</summary>
public sealed class PopupSisterSkillDetailPresenter()
    : PopupPresenterBase<PopupSisterSkillDetailModel, PopupSisterSkillDetailView>("Assets/Prefabs/Popup/Team/PopupSisterSkillDetail.prefab")
{
    protected override async Task Setup(PopupSisterSkillDetailModel model, PopupSisterSkillDetailView view)
    {
        await view.UpdateView(model);
        On(view.OnChoose, place => Answer(PopupSisterSkillDetailModel.FirstPlace + place), Se.Decide);
    }
}
