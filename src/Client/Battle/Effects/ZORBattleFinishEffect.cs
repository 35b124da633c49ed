using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The picture of the last blow, with a line for each kind of blow that it may have been.</summary>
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
