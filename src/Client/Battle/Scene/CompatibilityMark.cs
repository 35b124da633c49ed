using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Says that an attack will find its target weak or resistant.</summary>
public sealed class CompatibilityMark : Component
{
    [FromTemplate]
    SceneObject weekImage = null!;

    [FromTemplate]
    SceneObject resistImage = null!;

    /// <param name="attacker">Null shows nothing.</param>
    public void Show(ZORBattleNote? attacker, ZORBattleNote target)
    {
        AbilityCompatibility kind = attacker is null
            ? AbilityCompatibility.None
            : ZORBattleUtility.GetAbilityCompatibility(attacker, target);
        weekImage.SetActive(kind == AbilityCompatibility.Week);
        resistImage.SetActive(kind == AbilityCompatibility.Resist);
    }
}
