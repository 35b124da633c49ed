namespace VEM.Character;

/// <summary>The buttons with which the levels of one skill are chosen. A held one repeats.</summary>
[FromTemplate]
public sealed class LevelChooserView : Component
{
    /// <summary>By <see cref="LevelButtonType"/>.</summary>
    ButtonWrapper[] levelBtnList = [];

    public Observable<LevelButtonType> OnClick =>
        levelBtnList
            .Select((button, type) => button.OnClick.Merge(button.OnHold.AsUnitObservable()).Select(_ => (LevelButtonType)type))
            .Merge();

    public void UpdateView(SkillLevelChoices choices, int skill)
    {
        foreach ((int type, ButtonWrapper button) in levelBtnList.Index())
            button.UpdateInteractable(choices.CanPress(skill, (LevelButtonType)type));
    }
}
