namespace VEM.Character;

/// <summary>The read-only page of a sister. The player needn't own her.</summary>
[FromTemplate]
public sealed class RewardSisterDetailStatusView : Component
{
    public const string Template = "Assets/Prefabs/View/Chara/Sister/RewardSisterDetailStatus.prefab";

    SisterDetailStatusSkillView activeSkill = null!;
    SisterDetailStatusSkillView supportSkill = null!;

    public void UpdateView(SisterModel sister)
    {
        activeSkill.UpdateView(SisterDetailStatusSkillModel.Of(sister.ActiveSkillModel));
        supportSkill.UpdateView(SisterDetailStatusSkillModel.Of(sister.SupportSkillModel));
    }
}
