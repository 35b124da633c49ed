namespace VEM.Character;

/// <summary>The page on which her level is raised.</summary>
public sealed class CharaDetailStrengthenView : ExpTabView
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailStrengthen.prefab";

    [FromTemplate]
    ButtonWrapper toQuestBtn = null!;

    /// <summary>For a step that has reached a new level.</summary>
    [FromTemplate]
    CharaDetailStrengthenEffect ExecEff = null!;

    [FromTemplate]
    VEMTextLabel reachedText = null!;

    /// <summary>Of HP and attack.</summary>
    [FromTemplate]
    VEMTextLabel[] gains = [];

    public Observable<Unit> OnClickQuest => toQuestBtn.OnClick;

    public void UpdateLimitView(int limit) => lvView.UpdateLimitView(limit);

    /// <summary>Celebrates a new level, and what that has brought.</summary>
    public Task LevelUp(CharaDetailStrengthenModel step)
    {
        StatusModel gain = step.TempStatus.Diff(step.Status);
        reachedText.SetText($"LV{step.Choice.After.Level}");
        gains[0].SetText($"+{gain.Hp}");
        gains[1].SetText($"+{gain.Attack}");
        return ExecEff.PlayAsync();
    }
}
