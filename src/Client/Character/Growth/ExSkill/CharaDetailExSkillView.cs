namespace VEM.Character;

/// <summary>The page on which a character's EX skills are raised.</summary>
[FromTemplate]
public sealed class CharaDetailExSkillView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailExSkill.prefab";

    CharaDetailExSkillItemView[] skillItemViews = [];
    LevelChooserView[] choosers = [];
    CostListView costs = null!;
    SceneObject costItemTitleBase = null!;
    SceneObject noneTextBase = null!;
    SceneObject completeTextBase = null!;
    ButtonWrapper toQuestBtn = null!;
    ButtonWrapper resetBtn = null!;
    ButtonWrapper acceptBtn = null!;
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
