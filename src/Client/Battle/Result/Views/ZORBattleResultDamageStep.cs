namespace VEM.Battle;

/// <summary>The damage level that a challenge has reached, and the next one.</summary>
[FromTemplate]
public sealed class ZORBattleResultDamageStep : Component
{
    SceneObject reachedView = null!;
    SceneObject noStepView = null!;
    VEMTextLabel former = null!;
    VEMTextLabel reached = null!;
    VEMTextLabel next = null!;
    SceneObject newRecordObject = null!;

    public void Initialize(BattleEndHpStepData[] steps, bool isHighScore)
    {
        BattleEndHpStepData? ahead = Array.Find(steps, step => step.is_reach == 0);
        int step = ahead?.step - 1 ?? steps.LastOrDefault()?.step ?? 0;
        reachedView.SetActive(step > 0);
        noStepView.SetActive(step <= 0);
        newRecordObject.SetActive(isHighScore);
        former.SetText($"{step - 1}");
        reached.SetText($"{step}");
        next.SetText(ahead is null ? "COMPLETE" : $"NEXT  STEP {ahead.step}");
    }
}
