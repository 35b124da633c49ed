using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The animation of the final blow, with a line of text for each kind of blow.</summary>
public sealed class ZORBattleFinishEffect : TimelinePlayer
{
    [FromTemplate(Optional = true)]
    SceneObject[] finishEffectObjects = [];

    public void SetEffect(DamageAttackType type)
    {
        finishEffectObjects.ElementAtOrDefault((int)type)?.SetActive(true);
        Object.SetActive(true);
        Play();
    }
}
