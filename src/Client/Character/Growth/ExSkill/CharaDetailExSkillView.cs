namespace VEM.Character;

/// <summary>The page on which her EX skills are raised.</summary>
public sealed class CharaDetailExSkillView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailExSkill.prefab";

    [FromTemplate]
    CharaDetailExSkillItemView[] skillItemViews = [];

    [FromTemplate]
    LevelChooserView[] choosers = [];

    [FromTemplate]
    CostListView costs = null!;

    [FromTemplate]
    SceneObject costItemTitleBase = null!;

    [FromTemplate]
    SceneObject noneTextBase = null!;

    [FromTemplate]
    SceneObject completeTextBase = null!;

    [FromTemplate]
    ButtonWrapper toQuestBtn = null!;

    [FromTemplate]
    ButtonWrapper resetBtn = null!;

    [FromTemplate]
    ButtonWrapper acceptBtn = null!;

    [FromTemplate]
    ButtonWrapper skillDetailBtn = null!;

    public Observable<Unit> OnClickQuest => toQuestBtn.OnClick;
    public Observable<Unit> OnClickReset => resetBtn.OnClick;
    public Observable<Unit> OnClickAccept => acceptBtn.OnClick;
    public Observable<Unit> OnClickSkillDetail => skillDetailBtn.OnClick;
    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;

    public Observable<(int Skill, LevelButtonType Button)> OnClickLevelBtn =>
        choosers.Select((chooser, slot) => chooser.OnClick.Select(button => (slot, button))).Merge();

    public void UpdateView(CharaDetailExSkillModel tab)
    {
        foreach ((int slot, SkillModel skill) in tab.SkillModels.Index())
        {
            skillItemViews[slot].UpdateView(skill, slot);
            choosers[slot].UpdateView(tab.Choices, slot);
        }
        bool isChosen = tab.Choices.IsChosen;
        costs.Show(tab.TotalCostItemModels);
        costItemTitleBase.SetActive(isChosen);
        noneTextBase.SetActive(!isChosen && !tab.IsComplete);
        completeTextBase.SetActive(tab.IsComplete);
        foreach (ButtonWrapper button in new[] { toQuestBtn, resetBtn, acceptBtn })
            button.Object.SetActive(!tab.IsComplete);
        resetBtn.UpdateInteractable(isChosen);
        acceptBtn.UpdateInteractable(isChosen && !tab.Choices.IsCostOver);
    }
}
