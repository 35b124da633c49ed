namespace VEM.Events;

/// <summary>The row of a normal stage, or of the guerrilla boss.</summary>
public sealed class StampedeEventListItemModel(int position, StampedeStageListEntity stage, int eventId) : PlainListItemModel(position)
{
    public StampedeStageListEntity Stage => stage;
    public bool IsUnLock => stage.is_unlock.IsSet();

    /// <summary>The difficulty, from 0 for the easiest stage.</summary>
    public int Grade => stage.stage_no - 1;

    public string BossSpritePath => $"{EventDataModel.AssetPath}CampBoss/quest_panel_bossimg_{stage.boss_unit_illust_id}.png";
    public string StagePanelPath => $"{EventDataModel.AssetPath}PanelBG/quest_panel_stageimg_{stage.stage_panel_file_name}.png";
    public string GuerrillaPanelPath => StampedePictures.Boss(eventId);
    public string CostIconPath => EventItemData.PathOf(stage.cost_item_data.illust_id);
}

/// <summary>The row of a normal stage.</summary>
[FromTemplate]
public sealed class StampedeEventListItemView : EventStageRowView<StampedeEventListItemModel>
{
    static readonly string[] gradeNames = ["初級", "中級", "上級", "超級"];

    /// <summary>The colours of the difficulties, from the easiest.</summary>
    [FromTemplate]
    SKColor[] gradeColors = [];

    Graphic panel = null!;
    VEMTextLabel stageName = null!;
    SpriteView costIconSprite = null!;
    VEMTextLabel costStaminaText = null!;

    protected override void Draw(StampedeEventListItemModel row)
    {
        int grade = Math.Clamp(row.Grade, 0, gradeNames.Length - 1);
        stageName.SetText(gradeNames[grade]);
        panel.Color = gradeColors[grade];
        costStaminaText.SetText($"{row.Stage.cost_item_data.cost_count}");
        costIconSprite.UpdateRender(row.CostIconPath).Forget();
        ShowLock(row.IsUnLock, row.Stage.unlock_condition);
        ShowBoss(row.Stage.boss_name, row.BossSpritePath, row.StagePanelPath, row.Stage.highest_score);
    }
}
