/*
 * Draws one floor of the list from its row model, and passes touches on the enemy and the field
 * effects on as the floor they belong to. Draw sets the pictures, texts and flags, then leaves the
 * choice between enemy, rank mark and clear mark to DrawStampAndEnemy. How brightly the row is lit
 * isn't decided here: FinisSelectEffect works that out in each frame from the floor number that
 * Draw hands it.
 */
namespace VEM.Quest;

/// <summary>The row of a tower's floor: its number, its enemy, the mark for its best result, and its field effects.</summary>
[FromTemplate]
public sealed class FinisQuestListItemView : ListItemViewBase<FinisQuestSubListItemModel>
{
    SpriteView storey = null!;
    SpriteView litStorey = null!;
    VEMTextLabel floorNum = null!;
    CommonIconView enemyIconView = null!;
    CanvasGroup enemyRoot = null!;
    Image rateIcon = null!;

    /// <summary>The mark of a cleared floor in a tower without ranks. It replaces the enemy.</summary>
    Image clearIcon = null!;

    SceneObject closeFloorRoot = null!;
    SceneObject attackFloor = null!;
    SceneObject upperBossFrame = null!;
    FinisSelectEffect effect = null!;
    Image effectGlow = null!;
    FieldEffectIconView[] fieldEffectIconList = [];
    ButtonWrapper infoButton = null!;
    ButtonWrapper fieldEffectButton = null!;

    public SKColor Glow { get; set; }
    public SKColor ExtraGlow { get; set; }

    /// <summary>The tint of the enemy on a locked floor.</summary>
    public SKColor Shadow { get; set; }

    /// <summary>
    /// Model is read at the touch, not when someone subscribes, so a row that has been redrawn for
    /// another floor reports the new one.
    /// </summary>
    public Observable<FinisQuestStageListEntity> OnClickDetailBtn => infoButton.OnClick.Select(_ => Model!.Floor);
    public Observable<FinisQuestStageListEntity> OnClickFieldEffect => fieldEffectButton.OnClick.Select(_ => Model!.Floor);

    protected override void Draw(FinisQuestSubListItemModel row)
    {
        TowerLook look = row.Look;
        storey.UpdateRender(look.PictureOf(row.IsOpen ? TowerLook.Storey.Open : TowerLook.Storey.Locked), keepActive: true).Forget();
        // The lit picture lies one step above the plain one: an open floor goes from Open to
        // Chosen, a locked floor from Locked to Open.
        litStorey.UpdateRender(look.PictureOf(row.IsOpen ? TowerLook.Storey.Chosen : TowerLook.Storey.Open), keepActive: true).Forget();
        floorNum.SetText($"{row.Floor.stage_no}<size=60%>F</size>");
        effect.Floor = row.Floor.stage_no;
        effectGlow.Color = look.Tower == eFinisGateType.Extra ? ExtraGlow : Glow;
        closeFloorRoot.SetActive(!row.IsOpen);
        attackFloor.SetActive(row.Floor.is_defeat_attack.IsSet());
        upperBossFrame.SetActive(row.IsUpperFloor && row.IsOpen);
        fieldEffectButton.Object.SetActive(fieldEffectIconList.ShowEffects(row.Floor));
        DrawStampAndEnemy(row);
    }

    void DrawStampAndEnemy(FinisQuestSubListItemModel row)
    {
        bool isDone = row.Stamp > 0 && !row.Look.Tower.HasRanks();
        // Both marks get the same picture, and the next two lines show one of them at most. In a
        // tower with ranks, a highest_rank of 103 gives stamp 3 on rateIcon, and the enemy stays.
        // In any other tower, a cleared floor gives stamp 4 on clearIcon.
        rateIcon.Sprite = clearIcon.Sprite = Object.GetInParents<QuestCommonResourceSettings>()?.GetTowerRankImage(row.Stamp);
        rateIcon.Object.SetActive(row.Stamp > 0 && !isDone);
        clearIcon.Object.SetActive(isDone);
        enemyRoot.Object.SetActive(!isDone && row.EnemyEntity is not null);
        enemyRoot.Tint = row.IsOpen ? SKColors.White : Shadow;
        if (row.EnemyEntity is { } enemy)
            enemyIconView.UpdateEnemy(enemy).Forget();
    }
}
