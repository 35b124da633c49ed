using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Shows whether a target is weak or resistant against an attack.</summary>
[FromTemplate]
public sealed class CompatibilityMark : Component
{
    SceneObject weekImage = null!;
    SceneObject resistImage = null!;

    /// <param name="attacker">The attacker; null hides the mark.</param>
    public void Show(ZORBattleNote? attacker, ZORBattleNote target)
    {
        AbilityCompatibility kind = attacker is null
            ? AbilityCompatibility.None
            : ZORBattleUtility.GetAbilityCompatibility(attacker, target);
        weekImage.SetActive(kind == AbilityCompatibility.Week);
        resistImage.SetActive(kind == AbilityCompatibility.Resist);
    }
}
