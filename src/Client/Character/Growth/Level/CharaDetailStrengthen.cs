namespace VEM.Character;

/// <summary>The experience stones that the player has chosen. Those that give most come first.</summary>
public sealed class CharaDetailStrengthenModel(UnitLvStrengthenEntity data, UnitModel unit) : ExpTabModel(ChoiceOf(data), unit)
{
    public override StatusModel TempStatus
    {
        get
        {
            LvGrowthEntity[] reached = data.lv_list[..Choice.Reached.Length];
            return Status.Add(new StatusModel { Hp = reached.Sum(row => row.diff_hp), Attack = reached.Sum(row => row.diff_attack) });
        }
    }

    public override void SetUseCountsAuto() => Choice.SetUseCountsAuto();

    static ExpPreview ChoiceOf(UnitLvStrengthenEntity data) =>
        new(
            new ExpStanding(data.lv, data.max_lv, data.total_exp, data.current_exp, data.max_exp),
            [.. data.lv_list.Select(row => new ExpLevel(row.lv, row.start_total_exp, row.next_lv_exp))],
            [.. data.mtrl_list.OrderByDescending(item => item.eff_value).Select(item => MaterialModel.Of(item))]
        );
}

/// <summary>The page on which a character's level is raised.</summary>
[FromTemplate]
public sealed class CharaDetailStrengthenView : ExpTabView
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailStrengthen.prefab";

    ButtonWrapper toQuestBtn = null!;

    /// <summary>The effect that is played if the materials led to a new level.</summary>
    CharaDetailStrengthenEffect ExecEff = null!;

    VEMTextLabel reachedLevelText = null!;

    /// <summary>The gains in HP and attack.</summary>
    VEMTextLabel[] gains = [];

    public Observable<Unit> OnClickQuest => toQuestBtn.OnClick;

    public void UpdateLimitView(int limit) => lvView.UpdateLimitView(limit);

    /// <summary>Celebrates a new level, and shows what it has brought.</summary>
    public Task LevelUp(CharaDetailStrengthenModel step)
    {
        StatusModel gain = step.TempStatus.Diff(step.Status);
        reachedLevelText.SetText($"LV{step.Choice.After.Level}");
        gains[0].SetText($"+{gain.Hp}");
        gains[1].SetText($"+{gain.Attack}");
        return ExecEff.PlayAsync();
    }
}
