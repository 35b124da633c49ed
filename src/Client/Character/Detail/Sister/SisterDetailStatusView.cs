namespace VEM.Character;

/// <summary>The page of an owned sister: her two skills, the cost of the next step, and the buttons for it.</summary>
[FromTemplate]
public sealed class SisterDetailStatusView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Sister/SisterDetailStatus.prefab";

    // The next two arrays have one element for each skill, in the order of SisterStrengthenType.

    SisterDetailStatusSkillView[] skillViewList = [];
    LevelChooserView[] choosers = [];
    SceneObject noneTextBase = null!;

    /// <summary>The extra ability. Once it is unlocked, it is shown instead of the costs.</summary>
    SisterDetailStatusSkillView ability = null!;

    SceneObject costItemTitleBase = null!;
    SceneObject lockIcon = null!;
    CostListView costs = null!;
    ButtonWrapper resetBtn = null!;
    ButtonWrapper releaseAbilityBtn = null!;
    ButtonWrapper acceptBtn = null!;

    public Observable<(int Skill, LevelButtonType Button)> OnClickLevelBtn =>
        choosers.Select((chooser, skill) => chooser.OnClick.Select(button => (skill, button))).Merge();
    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;
    public Observable<Unit> OnClickReset => resetBtn.OnClick;
    public Observable<Unit> OnClickReleaseAbility => releaseAbilityBtn.OnClick;
    public Observable<Unit> OnClickAccept => acceptBtn.OnClick;

    public void UpdateView(SisterDetailStatusModel model)
    {
        foreach ((int index, SisterDetailStatusSkillModel skill) in model.StatusSkillModelList.Index())
        {
            skillViewList[index].UpdateView(skill);
            choosers[index].UpdateView(model.Choices, index);
        }
        IReadOnlyList<ItemModel> cost = model.TotalCostItemModelList;
        costs.Show(cost);
        costItemTitleBase.SetActive(cost.Count > 0);
        noneTextBase.SetActive(cost.Count == 0 && !model.IsReleasedAbility);
        ability.UpdateView(SisterDetailStatusSkillModel.Of(model.Sister.ExSupportSkillModel));
        ability.Object.SetActive(cost.Count == 0 && model.IsReleasedAbility);
        UpdateButtons(model);
    }

    void UpdateButtons(SisterDetailStatusModel model)
    {
        bool isGrowing = !model.CanReleaseAbility && !model.IsReleasedAbility;
        resetBtn.UpdateActive(isGrowing);
        resetBtn.UpdateInteractable(model.Choices.IsChosen);
        acceptBtn.UpdateActive(isGrowing);
        acceptBtn.UpdateInteractable(model.Choices.IsChosen && !model.IsCostOver);
        lockIcon.SetActive(isGrowing);
        releaseAbilityBtn.UpdateActive(!model.IsReleasedAbility);
        // While one of the sister's skills can still be raised, the button is grey but reacts: it tells the player the condition.
        releaseAbilityBtn.UpdateInteractable(isGrowing || !model.IsCostOver);
        releaseAbilityBtn.SetGrayOut(isGrowing || model.IsCostOver);
    }
}
