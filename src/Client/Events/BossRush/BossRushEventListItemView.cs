namespace VEM.Events;

/// <summary>
/// The row of a boss. The arrays of panels and difficulties begin with the hardest, so the lowest stage uses their last entries.
/// </summary>
[FromTemplate]
public sealed class BossRushEventListItemView : EventStageRowView<BossRushEventSubListItemModel>
{
    Image panelSprite = null!;

    [FromTemplate]
    Sprite[] panelList = [];

    SceneObject[] stageNameList = [];

    /// <summary>The names of the difficulties in an event with damage challenges. The highest stage uses the first of them.</summary>
    SceneObject[] challengeStageNameList = [];

    VEMTextLabel costStaminaText = null!;

    protected override void Draw(BossRushEventSubListItemModel row)
    {
        panelSprite.Sprite = Nearest(panelList, panelList.Length - row.FromLast);
        SceneObject difficulty = row.IsOfChallengeEvent
            ? Nearest(challengeStageNameList, row.ChallengeDifficultyIndex)
            : Nearest(stageNameList, stageNameList.Length - row.FromLast);
        foreach (SceneObject label in stageNameList.Concat(challengeStageNameList))
            label.SetActive(row.IsDisplayDifficulty && label == difficulty);
        costStaminaText.SetText($"{row.CostStamina}");
        ShowLock(row.IsUnLock, row.UnlockCondition);
        ShowBoss(row.Name, row.BossSpritePath, row.StagePanelPath, row.HighestScore);
    }

    static T Nearest<T>(T[] all, int index) => all[Math.Clamp(index, 0, all.Length - 1)];
}
