namespace VEM.Character;

/// <summary>The page on which her level is raised.</summary>
public sealed class CharaDetailStrengthenView : ExpTabView
{
    public const string Template = "Assets/Prefabs/View/Chara/Growth/CharaDetailStrengthen.prefab";

    [FromTemplate]
    ButtonWrapper toQuestBtn = null!;

    /// <summary>For a step that has reached a new level.</summary>
    [FromTemplate]
    public CharaDetailStrengthenEffect ExecEff { get; private set; } = null!;

    public Observable<Unit> OnClickQuest => toQuestBtn.OnClick;

    public void UpdateLimitView(int limit) => lvView.UpdateLimitView(limit);
}
