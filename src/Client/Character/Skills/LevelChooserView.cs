namespace VEM.Character;

/// <summary>The buttons that choose the level of one skill. Holding a button repeats its effect.</summary>
[FromTemplate]
public sealed class LevelChooserView : Component
{
    /// <summary>One button for each <see cref="LevelButtonType"/>.</summary>
    ButtonWrapper[] levelBtnList = [];

    public Observable<LevelButtonType> OnClick =>
        levelBtnList.Select((button, type) => button.OnStep.Select(_ => (LevelButtonType)type)).Merge();

    public void UpdateView(SkillLevelChoices choices, int skill)
    {
        foreach ((int type, ButtonWrapper button) in levelBtnList.Index())
            button.UpdateInteractable(choices.CanPress(skill, (LevelButtonType)type));
    }
}
