namespace VEM.Events;

/// <summary>
/// The sortie screen's panel for a damage challenge: the best total damage, and the reward step that the player has reached, with its
/// neighbours.
/// </summary>
[FromTemplate]
public sealed class TeamTopEnchantQuestView : Component
{
    public const string Template = "Assets/Prefabs/View/Quest/Event/Challenge/SortiePanel.prefab";

    VEMTextLabel totalDamageText = null!;
    EnchantQuestStepListItemView pre = null!;
    EnchantQuestStepListItemView current = null!;
    EnchantQuestStepListItemView next = null!;
    Shape tabImage = null!;
    VEMTextLabel tabText = null!;

    /// <summary>The colours of the tab, by difficulty. The first one is for the easiest stage.</summary>
    [FromTemplate]
    SKColor[] tabColors = [];

    public void UpdateView(EnchantQuestStageDetailEntity stage)
    {
        var steps = DamageSteps.ByDamage(stage.hp_step_data, stage.highest_total_damage);
        totalDamageText.SetText($"{stage.highest_total_damage:#,0}");
        pre.UpdateView(steps.Marks.ElementAtOrDefault(steps.CenterIndex - 1));
        current.UpdateView(steps.Marks.ElementAtOrDefault(steps.CenterIndex));
        // End the line at the last mark that is shown.
        next.UpdateView(steps.Marks.ElementAtOrDefault(steps.CenterIndex + 1) is { } mark ? mark with { StepMaxNum = mark.StepNum } : null);
        if (stage.hp_step_reward_list is [{ class_type: > 0 and int stageClass }, ..])
            tabImage.Color = tabColors[Math.Min(stageClass, tabColors.Length) - 1];
        tabText.SetText(stage is EventStageDetailEntity { battle_ct: > 0 and int limit } ? $"制限時間：{limit}CT" : stage.stage_name);
    }
}
